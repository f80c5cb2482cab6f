/*
 * Checks the request made from a cart: the sequence of its lines and their meal ids, the refusal
 * of a broken cart, the options that drop out, and the moment when an as-soon-as-possible time
 * expires. The lines come from a sample cart built on the sample menu.
 */
import { sampleCart } from '../../../../../test/sampleCart';
import { sampleMenu } from '../../../../../test/sampleMenu';
import { ConvertMenuStructure } from '../menu/convertMenu';
import type { CartItemModel } from '../types/cart';
import type { Reward } from '../types/loyalty';
import {
  buildOrderPayload,
  generateCreateOrderItemPayload,
  isOrderTimeAsapExpired,
} from './orderPayload';

const cart = sampleCart(ConvertMenuStructure(sampleMenu()));

it('sends a meal right after its main line, all under one meal id', () => {
  // Three cart lines make five basket lines, since the customised line and the tacos each bring a
  // meal add-on.
  const basket = generateCreateOrderItemPayload([cart.customised, cart.plain, cart.tacos]);
  expect(basket.map(({ id }) => id)).toEqual([2002, 2301, 2504, 2202, 2301]);

  const [main, meal, plain, tacos, tacoMeal] = basket;
  expect(new Set([main, meal, ...meal.parts!].map(({ vuviGUID }) => vuviGUID)).size).toBe(1);
  // Two meal ids and the undefined of the plain line make three, which shows that the two meals do
  // not share an id.
  expect(new Set([main, plain, tacos].map(({ vuviGUID }) => vuviGUID)).size).toBe(3);
  expect(tacoMeal.vuviGUID).toBe(tacos.parts![0].vuviGUID);
  expect(plain).not.toHaveProperty('vuviGUID');
  expect(main).toMatchObject({
    addModifiers: [501, 602],
    extraModifiers: [505, 601],
    removeModifiers: [521],
  });
});

it('orders nothing rather than a part of the cart', () => {
  // The null throws while it is mapped, and the good line before it is dropped as well.
  expect(generateCreateOrderItemPayload([cart.plain, null as unknown as CartItemModel])).toEqual(
    [],
  );
});

it('leaves out what the order does not have', () => {
  const order = {
    storeId: 12,
    zone: 'Australia/Perth',
    collectionType: 'PICKUP' as const,
    pickUpTime: Date.UTC(2024, 4, 1, 4, 30),
    cartItems: [cart.plain],
  };
  // 04:30 UTC is 12:30 in Perth, and the text carries that zone's offset.
  expect(
    buildOrderPayload({
      ...order,
      activeReward: { userCouponCode: 'ANN-5OFF' } as Reward,
      redeemDollars: 5,
      tableNumber: '7',
    }),
  ).toMatchObject({
    pickUpTime: '2024-05-01T12:30:00+08:00',
    coupons: [{ code: 'ANN-5OFF' }],
    zorDollars: { amount: 5 },
    tableNumber: '7',
  });

  // Empty text and 0 count as absent. The time is the exception: 0 is written as the epoch, on the
  // default zone's clock as no zone is given. toEqual passes over keys whose value is undefined,
  // so delivery and posMenuId may be present without a value.
  const bare = buildOrderPayload({
    ...order,
    zone: undefined,
    pickUpTime: 0,
    activeReward: { userCouponCode: '' } as Reward,
    redeemDollars: 0,
    tableNumber: '',
  });
  expect(bare).toEqual({
    storeId: 12,
    collectionType: 'PICKUP',
    pickUpTime: '1970-01-01T10:00:00+10:00',
    basketItems: [expect.any(Object)],
  });
});

it('lets an as-soon-as-possible time expire less than three minutes ahead', () => {
  jest.useFakeTimers({ now: 1_000_000_000 });
  const isExpired = (seconds: number, isAsap = true) =>
    isOrderTimeAsapExpired(1_000_000_000 + seconds * 1000, isAsap);
  // Exactly 180 seconds is still in time; a moment already gone by counts as expired.
  expect([-60, 179, 180].map((seconds) => isExpired(seconds))).toEqual([true, true, false]);
  expect(isExpired(0, false)).toBe(false);
  expect(isOrderTimeAsapExpired(null, true)).toBe(false);
  jest.useRealTimers();
});
