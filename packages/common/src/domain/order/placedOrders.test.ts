/*
 * Checks which placed orders count as history, what a rating request is filled with and when a
 * tracking link has run out. The clock is stopped and the times in the records are mostly offsets
 * from it in seconds, so each case sits exactly on one side of a limit.
 */
import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import type { BasketItem, CheckoutResponse, PlacedOrder } from '../types/order';
import {
  getRatingOrder,
  isOlderThanActiveOrderThreshold,
  isTrackingUrlExpired,
} from './placedOrders';

const now = Date.UTC(2024, 4, 1, 2);
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();

/**
 * The cast lets each case give just the fields that matter to it.
 */
const placed = (order: Partial<PlacedOrder>) =>
  ({ order, store: { id: '12', name: 'George St' } }) as CheckoutResponse;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * Its presence is what makes an order a delivery; the URL plays no part in these cases.
 */
const delivery = { trackingUrl: '' };
const progress = (orderProgressCode: 'INPROGRESS' | 'READY') =>
  ({ orderProgressCode }) as PlacedOrder['orderProgressStatus'];

// An end in the present second has passed, and a missing end counts as passed. For a delivery the
// progress can outweigh the rest: the failed one is kept active by INPROGRESS, while READY does
// not keep the delivered one once its end is over.
it.each<[string, Partial<PlacedOrder>, boolean]>([
  ['pickup that ends this second', { activeOrderUntil: at(0) }, true],
  ['pickup that ends in a second', { activeOrderUntil: at(1) }, false],
  ['pickup without an end', {}, true],
  [
    'failed delivery under way',
    { delivery, orderFinalisationStatus: 'FAILED', orderProgressStatus: progress('INPROGRESS') },
    false,
  ],
  [
    'delivered order after its end',
    {
      delivery,
      orderFinalisationStatus: 'DELIVERED',
      activeOrderUntil: at(-1),
      orderProgressStatus: progress('READY'),
    },
    true,
  ],
  [
    'delivered order before its end',
    { delivery, orderFinalisationStatus: 'DELIVERED', activeOrderUntil: at(60) },
    false,
  ],
])('judges whether a %s is history', (_, order, isHistory) => {
  expect(isOlderThanActiveOrderThreshold(placed(order))).toBe(isHistory);
});

it('asks a guest about the latest order and its dearest product', () => {
  const menu = ConvertMenuStructure(sampleMenu());
  // Both cost 8, and the tie goes to the first line.
  const basketItems = [
    { id: 2002, name: 'Burrito', price: 8 },
    { id: 2504, name: 'Cola', price: 8 },
  ] as BasketItem[];
  const basket = { basketItems, total: 16 } as PlacedOrder['basket'];
  // The second order is the later one although its clock reads earlier: 08:00 at +08:00 is
  // midnight UTC, 09:00 at +10:00 is 23:00 UTC the day before.
  const orders = [
    placed({ orderId: 'old', pickupTime: '2024-05-01T09:00:00+10:00', basket }),
    placed({ orderId: 'new', pickupTime: '2024-05-01T08:00:00+08:00', basket }),
  ];
  expect(getRatingOrder(false, [], [], orders, menu)).toMatchObject({
    orderId: 'new',
    cartSize: 2,
    numberOfOtherProducts: 1,
    highestPriceProduct: { productId: 2002 },
    productImage: '/images/burrito.svg',
  });
  // Guest orders are ignored for a signed-in customer, who has no others here.
  expect(getRatingOrder(true, [], [], orders)).toEqual({ numberOfOtherProducts: 0 });
  expect(getRatingOrder(true, [], orders, [])).toMatchObject({ orderId: 'old' });
});

it('counts a missing end of tracking as passed', () => {
  const expired = (trackingUrlExpiresAt?: string) =>
    isTrackingUrlExpired({ delivery: { trackingUrlExpiresAt } });
  expect([undefined, at(-1), at(1)].map(expired)).toEqual([true, true, false]);
  expect(isTrackingUrlExpired({})).toBe(true);
});
