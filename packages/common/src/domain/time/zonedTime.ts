import { DateTime } from 'luxon';

/** A point in time that knows its zone: its fields (`hour`, `minute` …) are that zone's clock. */
export type ZonedTime = DateTime;

/** Epoch milliseconds, an ISO text (without an offset: the clock of the zone asked for), or a date. */
export type TimeInput = number | string | Date | ZonedTime;

/** The zone's name, such as "Australia/Sydney". None means the device's zone. */
export type ZoneName = string | null | undefined;

// Fixed, so that weekdays and months read the same on every device.
const locale = 'en-US';

export const toZone = (time: TimeInput, zone?: ZoneName): ZonedTime => {
  const options = { zone: zone || 'local', locale };
  if (typeof time === 'number') return DateTime.fromMillis(time, options);
  if (typeof time === 'string') return DateTime.fromISO(time, options);
  if (time instanceof Date) return DateTime.fromJSDate(time, options);
  // An answer may lack a time that its type promises.
  if (!time) return DateTime.invalid('absent');
  return time.setZone(options.zone).setLocale(locale);
};

export const nowInZone = (zone?: ZoneName) => toZone(Date.now(), zone);

/** The instant at which the zone's clock shows that date ("YYYY-MM-DD") and time ("HH:mm"). */
export const atClockTime = (date: string, clock: string, zone?: ZoneName) =>
  toZone(`${date}T${clock}`, zone);

/** Luxon's pattern letters; am and pm come out in lower case. */
export const formatTime = (time: ZonedTime, pattern: string) =>
  time.toFormat(pattern).replace(/[AP]M\b/, (marker) => marker.toLowerCase());

/** "HH:mm" on the 0 to 23 hour clock: such texts compare like the times they stand for. */
export const clockOf = (time: ZonedTime) => time.toFormat('HH:mm');

/** "YYYY-MM-DD" */
export const dateOf = (time: ZonedTime) => time.toFormat('yyyy-MM-dd');

/** English, with a capital: "Monday" */
export const weekdayOf = (time: ZonedTime) => time.toFormat('cccc');

/** ISO 8601 with seconds and the zone's offset: "2024-05-01T12:30:00+10:00" */
export const toOffsetText = (time: ZonedTime) => time.toFormat("yyyy-MM-dd'T'HH:mm:ssZZ");

/** From one time to the other in whole minutes, truncated towards zero. */
export const minutesBetween = (from: TimeInput, to: TimeInput) =>
  Math.trunc((toZone(to).toMillis() - toZone(from).toMillis()) / 60_000);

export const isRealDate = (text: string, pattern: 'dd/MM/yyyy' | 'MM/dd/yyyy') =>
  DateTime.fromFormat(text, pattern, { locale }).isValid;
