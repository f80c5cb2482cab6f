import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import type { Reward } from '../types/loyalty';
import type { BasketItem, CheckoutResponse, OrderResponse, PlacedOrder } from '../types/order';
import {
  activeRewardsList,
  getRatingOrder,
  isOlderThanActiveOrderThreshold,
  isTrackingUrlExpired,
  hasReplacedCoupon,
  needToSyncCoupons,
  showOrderError,
} from './placedOrders';

const now = Date.UTC(2024, 4, 1, 2);
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();

const placed = (order: Partial<PlacedOrder>) =>
  ({ order, store: { id: '12', name: 'George St' } }) as CheckoutResponse;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const delivery = { trackingUrl: '' };
const progress = (orderProgressCode: 'INPROGRESS' | 'READY') =>
  ({ orderProgressCode }) as PlacedOrder['orderProgressStatus'];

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
  const basketItems = [
    { id: 2002, name: 'Burrito', price: 8 },
    { id: 2504, name: 'Cola', price: 8 },
  ] as BasketItem[];
  const basket = { basketItems, total: 16 } as PlacedOrder['basket'];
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
  expect(getRatingOrder(true, [], [], orders)).toEqual({ numberOfOtherProducts: 0 });
  expect(getRatingOrder(true, [], orders, [])).toMatchObject({ orderId: 'old' });
});

it('lists rewards with the errors of their coupons', () => {
  const reward = (name: string, userCouponCode: string) => ({ name, userCouponCode }) as Reward;
  const rewards = [reward('$5 OFF', 'A'), reward('LOYALTY COFFEE', 'B'), reward('$9 OFF', 'C')];
  const coupons = [
    { code: 'A', couponType: 'DISCOUNT', errors: [{ errorDescription: 'Expired' }] },
    { code: 'C', couponType: 'DISCOUNT', errors: [] },
  ];
  expect(activeRewardsList(rewards, coupons)).toEqual([
    { ...rewards[0], errorMessage: 'Expired' },
    rewards[2],
  ]);
});

it.each<[string[], boolean, boolean]>([
  [['FREE_ITEM_BY_SECTION_ID'], false, false],
  [['FREE_ITEM_BY_SECTION_ID'], true, true],
  [['DISCOUNT'], true, false],
  [['DISCOUNT'], false, true],
])('compares coupons %p with a chosen reward (%p)', (types, hasReward, isOutOfStep) => {
  const coupons = types.map((couponType) => ({ code: 'A', couponType }));
  const order = { basket: { coupons } } as OrderResponse;
  expect(needToSyncCoupons(order, hasReward ? ({} as Reward) : null)).toBe(isOutOfStep);
});

it('notices the coupon of a reward that another one has replaced', () => {
  const order = {
    basket: { coupons: [{ code: 'A', couponType: 'DISCOUNT' }] },
  } as OrderResponse;
  const reward = (userCouponCode: string) => ({ userCouponCode }) as Reward;
  expect(hasReplacedCoupon(order, reward('B'))).toBe(true);
  expect(hasReplacedCoupon(order, reward('A'))).toBe(false);
  expect(hasReplacedCoupon(order, null)).toBe(false);
});

it.each<[number | undefined, boolean, boolean]>([
  [500, true, false],
  [422, true, true],
  [422, false, false],
  [404, false, true],
  [400, false, true],
  [undefined, false, false],
])('shows the order error %p (forced: %p): %p', (status, isForced, isShown) => {
  expect(showOrderError(status, isForced)).toBe(isShown);
});

it('counts a missing end of tracking as passed', () => {
  const expired = (trackingUrlExpiresAt?: string) =>
    isTrackingUrlExpired({ delivery: { trackingUrlExpiresAt } });
  expect([undefined, at(-1), at(1)].map(expired)).toEqual([true, true, false]);
  expect(isTrackingUrlExpired({})).toBe(true);
});
