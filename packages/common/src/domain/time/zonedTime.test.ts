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

  it('takes the offset of the date itself across a daylight-saving change', () => {
    const before = atClockTime('2024-04-06', '12:30', 'Australia/Sydney');
    const after = atClockTime('2024-04-07', '12:30', 'Australia/Sydney');
    expect(toOffsetText(before)).toBe('2024-04-06T12:30:00+11:00');
    expect(toOffsetText(after)).toBe('2024-04-07T12:30:00+10:00');
    expect(after.toMillis() - before.toMillis()).toBe(25 * 3_600_000);
  });

  it('reads a text without an offset as the clock of the zone', () => {
    expect(toZone('2024-05-06T12:00:00', 'America/Chicago').toMillis()).toBe(
      Date.parse('2024-05-06T17:00:00Z'),
    );
  });
});
