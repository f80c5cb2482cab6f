import { DateTime } from 'luxon';

import {
  atClockTime,
  clockOf,
  dateOf,
  formatTime,
  toOffsetText,
  toZone,
  weekdayOf,
} from './zonedTime';

describe('zoned time', () => {
  it.each([
    // Midnight must read "00:00", never "24:00": these texts are compared.
    ['2024-05-05T14:00:00Z', 'Australia/Sydney', '2024-05-06 00:00 Monday', '12:00 am'],
    ['2024-05-05T14:00:00Z', 'America/Los_Angeles', '2024-05-05 07:00 Sunday', '7:00 am'],
    ['2024-01-01T02:05:00Z', 'Australia/Adelaide', '2024-01-01 12:35 Monday', '12:35 pm'],
    ['2024-07-04T02:05:00Z', 'America/New_York', '2024-07-03 22:05 Wednesday', '10:05 pm'],
  ])('shows %s on the clock of %s', (instant, zone, clock, label) => {
    const time = toZone(instant, zone);
    expect(`${dateOf(time)} ${clockOf(time)} ${weekdayOf(time)}`).toBe(clock);
    expect(formatTime(time, 'h:mm a')).toBe(label);
  });

  it.each(['Australia/Sydney', 'Australia/Lord_Howe', 'America/New_York'])(
    'reads the clock of %s like the library of the back end, also while clocks change',
    (zone) => {
      const days = ['2026-03-08', '2026-04-05', '2026-10-04', '2026-11-01'];
      const hours = days.flatMap((day) =>
        Array.from({ length: 72 }, (_, hour) => Date.parse(day) + (hour - 48) * 3_600_000),
      );
      expect(hours.map((time) => toOffsetText(toZone(time, zone).plusDays(1)))).toEqual(
        hours.map((time) =>
          DateTime.fromMillis(time, { zone })
            .plus({ days: 1 })
            .toISO({ suppressMilliseconds: true }),
        ),
      );
    },
  );

  it('takes the offset of the date itself across a daylight-saving change', () => {
    const before = atClockTime('2024-04-06', '12:30', 'Australia/Sydney');
    const after = atClockTime('2024-04-07', '12:30', 'Australia/Sydney');
    expect(toOffsetText(before)).toBe('2024-04-06T12:30:00+11:00');
    expect(toOffsetText(after)).toBe('2024-04-07T12:30:00+10:00');
    expect(after.toMillis() - before.toMillis()).toBe(25 * 3_600_000);
  });

  it.each([
    ['2024-05-06T12:00:00', '2024-05-06T17:00:00.000Z'],
    ['2024-05-06', '2024-05-06T05:00:00.000Z'],
    ['2024-05-06T12:00:00.1239999Z', '2024-05-06T12:00:00.123Z'],
    ['2024-05-06T12:00-0330', '2024-05-06T15:30:00.000Z'],
    ['2024-02-30', null],
    ['2024-05-06T25:00', null],
    ['2024-05-06Tundefined', null],
    ['', null],
    [undefined!, null],
    [NaN, null],
  ])('reads %s in Chicago as %s', (input, instant) => {
    const time = toZone(input, 'America/Chicago');
    expect(new Date(time.toMillis()).toJSON()).toBe(instant);
    expect(time.isValid).toBe(instant !== null);
  });

  it('gives no time in a zone that the platform does not know', () => {
    const time = toZone(Date.now(), 'Atlantic/Atlantis').plusDays(1);
    expect([time.isValid, dateOf(time)]).toEqual([false, 'Invalid DateTime']);
  });

  it.each([
    // On 6 October 2024 the clocks of Sydney skip 02:00 to 03:00, on 7 April they show it twice.
    ['2024-10-05', '02:30', 1, '2024-10-06T03:30:00+11:00'],
    ['2024-10-05', '12:00', 1, '2024-10-06T12:00:00+11:00'],
    ['2024-04-06', '02:30', 1, '2024-04-07T02:30:00+11:00'],
    ['2024-04-08', '02:30', -1, '2024-04-07T02:30:00+10:00'],
    ['2024-01-31', '12:00', 30, '2024-03-01T12:00:00+11:00'],
  ])('keeps the time of day: %s %s and %i days', (date, clock, days, expected) => {
    const sydney = 'Australia/Sydney';
    expect(toOffsetText(atClockTime(date, clock, sydney).plusDays(days))).toBe(expected);
  });

  it('takes the time of a doubled hour that is still ahead', () => {
    const read = (now: string) => {
      jest.useFakeTimers({ now: Date.parse(now) });
      return toOffsetText(atClockTime('2024-04-07', '02:30', 'Australia/Sydney'));
    };
    expect(read('2024-04-07T02:10:00+11:00')).toBe('2024-04-07T02:30:00+11:00');
    expect(read('2024-04-07T02:50:00+11:00')).toBe('2024-04-07T02:30:00+10:00');
    expect(read('2024-04-07T02:10:00+10:00')).toBe('2024-04-07T02:30:00+10:00');
    jest.useRealTimers();
  });
});
