/** Epoch milliseconds, an ISO text (without an offset: the clock of the zone asked for), or a date. */
export type TimeInput = number | string | Date | ZonedTime;

/** The zone's name, such as "Australia/Sydney". None means the device's zone. */
export type ZoneName = string | null | undefined;

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Minutes from UTC, east positive. Asking the platform is slow, so its answers are kept. */
const createOffsetOf = (zone: string) => {
  let format: Intl.DateTimeFormat;
  try {
    format = new Intl.DateTimeFormat('en-US', {
      timeZone: zone,
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
    });
  } catch {
    // The platform does not know the zone.
    return () => NaN;
  }

  const answers = new Map([[NaN, NaN]]);
  const ask = (minute: number) => {
    let offset = answers.get(minute);
    if (offset === undefined) {
      const [month, day, year, hour, min] = format.format(minute).match(/\d+/g)!.map(Number);
      const clock = new Date(minute);
      clock.setUTCFullYear(year, month - 1, day);
      // Some platforms write midnight as 24.
      offset = (clock.setUTCHours(hour % 24, min) - minute) / MINUTE;
      answers.set(minute, offset);
    }
    return offset;
  };

  return (millis: number) => {
    const day = Math.floor(millis / DAY) * DAY;
    const offset = ask(day);
    // Only a day on which the clocks change needs a closer look.
    return offset === ask(day + DAY) ? offset : ask(Math.floor(millis / MINUTE) * MINUTE);
  };
};

const zones = new Map<string, (millis: number) => number>();

const offsetAt = (millis: number, zone: ZoneName) => {
  if (!zone) return -new Date(millis).getTimezoneOffset();
  let offsetOf = zones.get(zone);
  if (!offsetOf) zones.set(zone, (offsetOf = createOffsetOf(zone)));
  return offsetOf(millis);
};

/**
 * The instant at which the zone's clock shows that time, written as if it were UTC. Of a doubled
 * hour it takes the one with the expected offset; a time that the clock skips moves on by the gap.
 */
const instantOf = (clock: number, expectedOffset: number, zone: ZoneName) => {
  const instant = clock - expectedOffset * MINUTE;
  const offset = offsetAt(instant, zone);
  if (offset === expectedOffset) return instant;
  return clock - Math.min(offset, offsetAt(clock - offset * MINUTE, zone)) * MINUTE;
};

/** A point in time that knows its zone. It never changes. */
export class ZonedTime {
  /** Minutes from UTC, east positive. */
  readonly offset: number;
  /** What the zone's clock shows, in epoch milliseconds as if it were UTC. */
  readonly clock: number;

  constructor(
    millis: number,
    private readonly zone: ZoneName,
  ) {
    this.offset = offsetAt(millis, zone);
    this.clock = millis + this.offset * MINUTE;
  }

  get isValid() {
    return !Number.isNaN(this.clock);
  }

  toMillis() {
    return this.clock - this.offset * MINUTE;
  }

  /** Lets times be compared with `<` and `>`. */
  valueOf() {
    return this.toMillis();
  }

  set({ hour, minute }: { hour: number; minute: number }) {
    return this.atClock(new Date(this.clock).setUTCHours(hour, minute));
  }

  /** The same time of day, also across a daylight-saving change. */
  plusDays(days: number) {
    return this.atClock(this.clock + days * DAY);
  }

  private atClock(clock: number) {
    return new ZonedTime(instantOf(clock, this.offset, this.zone), this.zone);
  }
}

const isoText =
  /^(\d{4}-\d\d-\d\d)(?:T(\d\d:\d\d)(?:(:\d\d)(?:[.,](\d+))?)?(Z|([+-]\d\d)(?::?(\d\d))?)?)?$/i;

/** Epoch milliseconds; NaN for a text that is no ISO date or time, or a date that does not exist. */
const readIsoText = (text: string, zone: ZoneName) => {
  const [, date, clock = '00:00', seconds = ':00', fraction = '', offset, hours, minutes = '00'] =
    isoText.exec(text) ?? [];
  // Some platforms read 30 February as 1 March.
  if (!new Date(date).toJSON()?.startsWith(date)) return NaN;
  const time = `${date}T${clock}${seconds}.${fraction.slice(0, 3).padEnd(3, '0')}`;
  if (offset) return Date.parse(time + (hours ? `${hours}:${minutes}` : 'Z'));
  const now = Date.now();
  const read = (near: number) => instantOf(Date.parse(`${time}Z`), offsetAt(near, zone), zone);
  // Of a doubled hour, the time that is still ahead.
  const instant = read(now);
  return instant < now ? read(now + DAY) : instant;
};

export const toZone = (time: TimeInput, zone?: ZoneName) =>
  new ZonedTime(
    // An answer may lack a time that its type promises.
    typeof time === 'string' ? readIsoText(time, zone) : new Date(Number(time ?? NaN)).getTime(),
    zone,
  );

export const nowInZone = (zone?: ZoneName) => toZone(Date.now(), zone);

/** The instant at which the zone's clock shows that date ("YYYY-MM-DD") and time ("HH:mm"). */
export const atClockTime = (date: string, clock: string, zone?: ZoneName) =>
  toZone(`${date}T${clock}`, zone);

// Not the platform's names, so that they read the same on every device.
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

const pad = (value: number, length = 2) => String(value).padStart(length, '0');
const hour12 = (clock: Date) => clock.getUTCHours() % 12 || 12;

/** What the letters of a pattern stand for. */
const fields: Record<string, ((clock: Date, offset: number) => string | number) | undefined> = {
  yyyy: (clock) => pad(clock.getUTCFullYear(), 4),
  MMMM: (clock) => months[clock.getUTCMonth()],
  MMM: (clock) => months[clock.getUTCMonth()].slice(0, 3),
  MM: (clock) => pad(clock.getUTCMonth() + 1),
  dd: (clock) => pad(clock.getUTCDate()),
  d: (clock) => clock.getUTCDate(),
  cccc: (clock) => weekdays[clock.getUTCDay()],
  ccc: (clock) => weekdays[clock.getUTCDay()].slice(0, 3),
  HH: (clock) => pad(clock.getUTCHours()),
  hh: (clock) => pad(hour12(clock)),
  h: hour12,
  mm: (clock) => pad(clock.getUTCMinutes()),
  ss: (clock) => pad(clock.getUTCSeconds()),
  a: (clock) => (clock.getUTCHours() < 12 ? 'am' : 'pm'),
  ZZ: (_, offset) => {
    const minutes = Math.abs(offset);
    return `${offset < 0 ? '-' : '+'}${pad(Math.floor(minutes / 60))}:${pad(minutes % 60)}`;
  },
};

/** Other letters, and all between single quotes, stay as they are. */
export const formatTime = (time: ZonedTime, pattern: string) => {
  if (!time.isValid) return 'Invalid DateTime';
  const clock = new Date(time.clock);
  return pattern.replace(/'(.*?)'|([a-z])\2*/gi, (letters, quoted?: string) =>
    String(quoted ?? fields[letters]?.(clock, time.offset) ?? letters),
  );
};

/** "HH:mm" on the 0 to 23 hour clock: such texts compare like the times they stand for. */
export const clockOf = (time: ZonedTime) => formatTime(time, 'HH:mm');

/** "YYYY-MM-DD" */
export const dateOf = (time: ZonedTime) => formatTime(time, 'yyyy-MM-dd');

/** English, with a capital: "Monday" */
export const weekdayOf = (time: ZonedTime) => formatTime(time, 'cccc');

/** ISO 8601 with seconds and the zone's offset: "2024-05-01T12:30:00+10:00" */
export const toOffsetText = (time: ZonedTime) => formatTime(time, "yyyy-MM-dd'T'HH:mm:ssZZ");

/** From one time to the other in whole minutes, truncated towards zero. */
export const minutesBetween = (from: TimeInput, to: TimeInput) =>
  Math.trunc((toZone(to).toMillis() - toZone(from).toMillis()) / MINUTE);
