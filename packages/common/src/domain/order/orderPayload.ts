/*
 * Builds the request that creates an order from the cart and the chosen set-up. Each cart line
 * becomes a basket line with its parts nested inside, and a meal add-on becomes a second line
 * right behind it, tied to the first by a random id. If any line throws on the way, the whole list
 * comes out empty. The payload then adds the pickup time with its offset and those options that
 * have a value. A separate check tells when an as-soon-as-possible time has come too close to
 * keep.
 */
import { getIdsFromModifier } from '../cart/cartItemTraits';
import {
  minutesBetween,
  type TimeInput,
  toOffsetText,
  toZone,
  type ZoneName,
} from '../time/zonedTime';
import type { CartItemModel } from '../types/cart';
import type { Reward } from '../types/loyalty';
import type { BasketItemPayload, OrderPayload } from '../types/order';
import { DEFAULT_TIMEZONE } from './constants';

const ASAP_LEAD_MINUTES = 3;

/**
 * Positive while the time lies ahead, negative once it has passed.
 */
export const getOrderTimeDifferenceWithCurrentTime = (time: TimeInput, now = Date.now()) =>
  minutesBetween(now, time);

/**
 * Scheduled and missing times never expire here. With 179 seconds left the result is true, with
 * 180 it is false.
 */
export const isOrderTimeAsapExpired = (
  orderTime: number | null | undefined,
  isAsap: boolean,
  now?: number,
) =>
  isAsap &&
  !!orderTime &&
  getOrderTimeDifferenceWithCurrentTime(orderTime, now) < ASAP_LEAD_MINUTES;

// Only links the lines of one request, so any random numbers will do.
const randomMealId = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () =>
    Math.floor(Math.random() * 16).toString(16),
  );

/**
 * Serves main lines, meal add-ons and parts alike. Fillings are sent in the same lists as
 * modifiers, behind them. Without a meal id the key is left out altogether.
 */
export const generateBasketItemForOrderPayload = (
  line: CartItemModel,
  mealId?: string,
): BasketItemPayload => ({
  id: line.productId,
  name: line.name,
  ...(mealId && { vuviGUID: mealId }),
  quantity: line.quantity,
  menuFlowId: line.menuFlowId,
  removeModifiers: getIdsFromModifier(line.removeModifier),
  addModifiers: [...getIdsFromModifier(line.addModifier), ...getIdsFromModifier(line.addFilling)],
  extraModifiers: [
    ...getIdsFromModifier(line.extraModifier),
    ...getIdsFromModifier(line.extraFilling),
  ],
  ...(line.upsellSource && { upsellSource: line.upsellSource }),
});

/**
 * Parts get the meal id of their line, and are mapped one level deep.
 */
const lineWithParts = (line: CartItemModel, mealId?: string): BasketItemPayload => ({
  ...generateBasketItemForOrderPayload(line, mealId),
  ...(line.parts && {
    parts: line.parts.map((part) => generateBasketItemForOrderPayload(part, mealId)),
  }),
});

/** A line and its meal add-on follow each other and share a meal id. */
const basketItemsOf = (line: CartItemModel): BasketItemPayload[] => {
  if (!line.vuviItem) return [lineWithParts(line)];
  // Drawn once for both lines; a second draw would break the link between them.
  const mealId = randomMealId();
  return [lineWithParts(line, mealId), lineWithParts(line.vuviItem, mealId)];
};

/** Empty when any line is malformed: a part of a cart is never ordered. */
export const generateCreateOrderItemPayload = (cartItems: CartItemModel[]): BasketItemPayload[] => {
  try {
    return cartItems.flatMap(basketItemsOf);
  } catch {
    // Lines already mapped are thrown away too. An empty cart gives the same result.
    return [];
  }
};

export interface OrderPayloadInput extends Pick<
  OrderPayload,
  'storeId' | 'collectionType' | 'delivery' | 'posMenuId'
> {
  /**
   * An empty zone falls back on DEFAULT_TIMEZONE.
   */
  zone: ZoneName;
  /** Epoch milliseconds; 0 stands for no time. */
  pickUpTime: number;
  cartItems: CartItemModel[];
  /**
   * Only its coupon code is sent; with an empty code no coupons are.
   */
  activeReward?: Reward | null;
  redeemDollars?: number | null;
  tableNumber?: string | null;
}

/**
 * Spreading a falsy value adds no key, which is how the coupon, the table number and the dollars
 * drop out when they are empty or 0.
 */
export const buildOrderPayload = ({
  storeId,
  collectionType,
  delivery,
  posMenuId,
  zone,
  pickUpTime,
  cartItems,
  activeReward,
  redeemDollars,
  tableNumber,
}: OrderPayloadInput): OrderPayload => ({
  storeId,
  collectionType,
  // With the courier's tip.
  delivery,
  posMenuId,
  pickUpTime: toOffsetText(toZone(pickUpTime, zone || DEFAULT_TIMEZONE)),
  basketItems: generateCreateOrderItemPayload(cartItems),
  ...(activeReward?.userCouponCode && { coupons: [{ code: activeReward.userCouponCode }] }),
  ...(tableNumber && { tableNumber }),
  ...(redeemDollars && { zorDollars: { amount: redeemDollars } }),
});
