/*
 * Provides one complete store record for the samples, with opening hours that cover the unusual
 * kinds of day.
 */
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

/**
 * Each pair becomes one period, and no pairs give an empty list, as on Tuesday. Monday's two pairs
 * leave a break from 11:00 to 12:00.
 */
const day = (dayOfWeek: string, ...periods: [string, string][]) => ({
  dayOfWeek,
  timePeriods: periods.map(([openTime, endTime]) => ({ openTime, endTime })),
});

/**
 * Wednesday runs from 00:00 to 23:59, the case of a whole day.
 */
export const sampleStore: StoreRecord = {
  id: 12,
  name: 'Springfield Central Station',
  address1: '10 Main Street',
  address2: 'Shop 4',
  city: 'Springfield',
  postCode: '2000',
  state: 'NSW',
  phone: '',
  fax: '',
  email: '',
  trafficVolume: '',
  disableStoreOrder: false,
  formattedStoreName: 'springfield-central-station',
  timeZoneInfo: { storeTimeZone: 'Australia/Sydney' },
  distanceText: '2.4 km away',
  tradingHours: [
    day('Monday', ['07:00', '11:00'], ['12:00', '21:30']),
    day('Tuesday'),
    day('Wednesday', ['00:00', '23:59']),
    day('Thursday', ['07:00', '21:30']),
    day('Friday', ['07:00', '23:30']),
    day('Saturday', ['08:00', '23:30']),
    day('Sunday', ['08:00', '21:00']),
  ],
  tags: ['breakfast', 'pickup', 'drive thru', 'wheelchair accessible', 'playground'].map((tag) => ({
    tag,
  })),
};
