import restaurants from '../seed/restaurants.json';
import type { Restaurant } from './openingHours';
import { timeSlots } from './timeSlots';

const slotsOf = (name: string, now: string, basketValue = 0) => {
  const restaurant = restaurants.AU.find((entry) => entry.name === name) as Restaurant;
  const { asapTime, orderTimes } = timeSlots(restaurant, Date.parse(now), 15, basketValue);
  return { asapTime, days: orderTimes, first: orderTimes[0]?.timeSlots.slice(0, 3) };
};

// 1 March 2027 is a Monday.
it.each([
  [
    'open: now and the preparation',
    'George St',
    '2027-03-01T12:02:40+11:00',
    0,
    '2027-03-01T12:17',
  ],
  ['large orders take longer', 'George St', '2027-03-01T12:02:40+11:00', 105, '2027-03-01T12:27'],
  ['before opening', 'Collins Lane', '2027-03-01T05:50:00+11:00', 0, '2027-03-01T06:15'],
  ['a closed Monday', 'Newcastle', '2027-03-01T12:00:00+11:00', 0, '2027-03-02T11:15'],
  ['between two periods', 'Newcastle', '2027-03-02T13:50:00+11:00', 0, '2027-03-02T17:15'],
  ['past midnight', 'Newtown', '2027-03-05T23:50:00+11:00', 0, '2027-03-06T00:05'],
  ['another zone', 'Murray St', '2027-03-01T12:00:00+11:00', 0, '2027-03-01T09:15'],
])('%s', (_, name, now, basketValue, expected) => {
  const { asapTime, days } = slotsOf(name, now, basketValue);
  expect(asapTime).toBe(expected);
  expect(`${days[0].date}T${days[0].timeSlots[0]}`).toBe(expected);
});

it('lists quarters of an hour within opening hours and no closed day', () => {
  const { days, first } = slotsOf('Newcastle', '2027-03-02T12:00:00+11:00');
  expect(first).toEqual(['12:15', '12:30', '12:45']);
  expect(days[0].timeSlots).toContain('14:00');
  expect(days[0].timeSlots).not.toContain('14:15');
  expect(days.map(({ date }) => date)).toEqual([
    '2027-03-02',
    '2027-03-03',
    '2027-03-04',
    '2027-03-05',
    '2027-03-06',
    '2027-03-07',
  ]);
});

it('offers nothing in the hour that the clocks skip', () => {
  const { first } = slotsOf('George St', '2027-10-03T01:20:00+10:00');
  expect(first).toEqual(['01:35', '01:45', '03:00']);
});

it.each(['Townsville', 'Alice Springs'])('%s takes no orders', (name) => {
  expect(slotsOf(name, '2027-03-01T12:00:00+11:00')).toEqual({ days: [] });
});
