/*
 * Renders the store components and compares the texts they show. Most cases flatten the output
 * into a list of strings, which checks wording and order together and fails on any extra text. The
 * trading hours are instead searched row by row under a fixed clock.
 */
import { render, screen, within } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { OpenClosed, ServicesList, StoreAddress, StoreDeliveryInfo, StoreTradingHours } from '.';
import { getServiceIconUrl } from './serviceIcons';

/**
 * Walks the rendered tree depth first, so the strings come in reading order.
 */
const textsOf = (element: ReactElement) => {
  const found: string[] = [];
  // Takes a string, a list of nodes or a single node. An element without children has null there,
  // which matches no branch and ends the walk.
  const collect = (node: unknown): void => {
    if (typeof node === 'string') found.push(node);
    else if (Array.isArray(node)) node.forEach(collect);
    else if (node && typeof node === 'object') collect((node as { children: unknown }).children);
  };
  collect(render(element).toJSON());
  return found;
};
const period = (openTime: string, endTime: string) => ({ openTime, endTime });

// The first case sets `open` and `closingSoon` together and pins down that closing soon wins.
it.each([
  [{ open: true, closingSoon: true, openingSoon: false }, 'Closing soon'],
  [{ open: true, closingSoon: false, openingSoon: false }, 'Open'],
  [{ open: false, closingSoon: false, openingSoon: true }, 'Opens soon'],
  [{ open: false, closingSoon: false, openingSoon: false }, 'Closed'],
])('names the state %j', (state, label) => {
  expect(textsOf(<OpenClosed {...state} />)).toEqual([label]);
});

// The two leading tags are given late and in reverse, so the result proves both the move and their
// own order; the other two keep theirs.
it('lists drive thru and pickup first', () => {
  const tags = ['table service', 'pickup', 'playground', 'drive thru'].map((tag) => ({ tag }));
  expect(textsOf(<ServicesList tags={tags} />)).toEqual([
    'drive thru',
    'pickup',
    'table service',
    'playground',
  ]);
  // Icons are found whatever the letter case, but spelling counts: a space inside the word finds
  // none.
  expect(getServiceIconUrl('PICKUP')).toBeTruthy();
  expect(getServiceIconUrl('pick up')).toBeUndefined();
});

it('shows today as the restaurant is now, and any day without hours as closed', () => {
  // Months count from zero, so 2 is March. The clock must be set before rendering, since today is
  // read then; 6:50 lies shortly before Monday's first period.
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 6, 50) }); // a Monday
  render(
    <StoreTradingHours
      tradinghours={[
        { dayOfWeek: 'Monday', timePeriods: [period('07:00', '11:00'), period('12:00', '21:30')] },
        { dayOfWeek: 'Tuesday', timePeriods: [] },
        { dayOfWeek: 'Wednesday', timePeriods: [period('00:00', '23:59')] },
      ]}
      isStoreOpen={false}
      isStoreClosingSoon={false}
      isStoreOpeningSoon
    />,
  );
  // The label is matched in full, so the `TradingHour-TimePeriod` texts aren't caught and the
  // three results are the three days in order.
  const [monday, tuesday, wednesday] = screen.getAllByLabelText('TradingHour');
  for (const text of ['7:00am - 11:00am', '12:00pm - 9:30pm', 'Opens soon']) {
    expect(within(monday).getByText(text)).toBeTruthy();
  }
  // Tuesday is closed for want of periods, although the store as a whole is passed as opening
  // soon.
  expect(within(tuesday).getByText('Closed')).toBeTruthy();
  expect(within(wednesday).getByText('Open 24 Hours')).toBeTruthy();
  // Wednesday has hours and isn't today, so it gets no badge.
  expect(within(wednesday).queryByLabelText('TradingHour-OpenClosed')).toBeNull();
  jest.useRealTimers();
});

// The second case has empty strings for all but the street and must end without a comma or stray
// space.
it.each([
  [
    { address1: '1 High St', address2: 'Unit 2', city: 'Perth', state: 'WA', postCode: '6000' },
    '1 High St Unit 2, Perth WA 6000',
  ],
  [{ address1: '1 High St', address2: '', city: '', state: '', postCode: '' }, '1 High St'],
])('writes the address on one line: %#', (address, line) => {
  expect(textsOf(<StoreAddress {...address} />)).toEqual([line]);
});

// The cases cover a whole fee padded to two decimals, a missing fee shown as zero, and the basic
// form, where 4.5 stays unpadded and the bullet has spaces around it.
it.each([
  [{ id: 1, deliveryFee: 3 }, false, ['$3.00 Delivery fee']],
  [{ id: 1 }, false, ['$0.00 Delivery fee']],
  [
    { id: 1, deliveryFee: 4.5, deliveryDuration: { min: 20, max: 35 }, distance: '2 km' },
    true,
    ['20 - 35 mins', ' • ', '$4.5 Delivery fee', '2 km'],
  ],
])('tells what a delivery costs: %j', (searchResult, basicInfo, texts) => {
  expect(textsOf(<StoreDeliveryInfo searchResult={searchResult} basicInfo={basicInfo} />)).toEqual(
    texts,
  );
});
