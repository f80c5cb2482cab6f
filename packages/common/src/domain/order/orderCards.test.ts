/*
 * Checks that placed orders come out as cards in the right sequence, with the restaurant's clock
 * and day on each, while the clock is stopped.
 */
import type { CheckoutResponse } from '../types/order';
import { mapCheckoutResponseToOrderCardProps } from './orderCards';

/**
 * Noon in Sydney, at +11:00, so 02:05Z is 1:05pm on the same day.
 */
const now = Date.UTC(2024, 2, 5, 1);
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const placed = (orderNumber: string, pickupTime: string) =>
  ({
    order: { orderNumber, pickupTime, basket: { basketItems: [{ name: 'Burrito' }], total: 9 } },
    store: { name: 'George St', timezoneInfo: { storeTimeZone: 'Australia/Sydney' } },
  }) as CheckoutResponse;

it("lists the newest order first, with times on the restaurant's clock", () => {
  const cards = mapCheckoutResponseToOrderCardProps([
    placed('1', '2024-03-05T02:05:00Z'),
    placed('2', '2023-12-24T08:00:00+11:00'),
    placed('3', '2024-03-05T02:05:00Z'),
  ]);
  // Orders 1 and 3 tie on pickup time. The sort keeps them as given and the reversal then puts 3
  // first.
  expect(cards.map((card) => [card.orderNo, card.pickupTime, card.pickupDate])).toEqual([
    ['3', '1:05pm', 'Today 05 March'],
    ['1', '1:05pm', 'Today 05 March'],
    ['2', '8:00am', '24 December 2023'],
  ]);
  expect(cards[0]).toMatchObject({ productName: 'Burrito', numOfOtherItems: 0, price: 9 });
});
