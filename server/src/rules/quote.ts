/*
 * Prices an order from its requested lines to the final answer with basket, loyalty and errors.
 * The steps build on each other: the basket value sets the time, the time sets the products and
 * surcharges, and the discount decides how much is left for dollars to pay. Problems that the
 * customer can mend, such as a refused coupon, are listed in the answer, while an impossible time
 * or a delivery without an address is refused outright. The quote also carries what is earned and
 * whether a free cup is used, for when the order is placed.
 */
import { DateTime } from 'luxon';
import type { Member, Order, Quote, World } from '../world';
import { refuse } from '../http/errors';
import { priceLines } from './lines';
import {
  afterEarning,
  coffeeCard,
  CONVERSION_DOLLARS,
  CONVERSION_POINTS,
  earnedBy,
} from './loyalty';
import { priceList } from './priceList';
import { sum, toCents } from './money';
import { zoneOf, type Restaurant } from './openingHours';
import type { OrderRequest } from './order';
import { deliveryFee, isOnMap, kilometresBetween, positionOf } from './places';
import { asapTime, preparationMinutes } from './timeSlots';
import { totals } from './totals';
import { isoIn } from '../clock';

const MIN_DELIVERY = 15;
const MAX_DAYS_AHEAD = 7;
const FREE_COFFEE = 'FREE-COFFEE';
/**
 * Accepted whenever the member has a free cup. It takes nothing off by itself; the discount comes
 * from the free coffee that is applied automatically.
 */
export const MY_COFFEE = 'MY-COFFEE';

interface CouponAnswer {
  code: string;
  couponType: string;
  errors: { errorDescription: string }[];
}

function applyCoupons(
  request: OrderRequest,
  member: Member | undefined,
  basket: number,
  coffees: number[],
) {
  // A code sent twice counts once, otherwise its discount would be taken twice.
  const sent = [...new Set((request.coupons ?? []).map((coupon) => coupon.code))];
  // A free cup is used without being asked for, as soon as the basket holds a hot drink.
  const getsCoffee = member !== undefined && member.freeCups > 0 && coffees.length > 0;
  // The cheapest hot drink is the free one: prices of 4.50 and 5.20 give 4.50 off.
  let discount = getsCoffee ? Math.min(...coffees) : 0;

  // FREE-COFFEE is dropped from the sent codes when it applies, because it is added again below
  // and would be listed twice.
  const coupons = sent
    .filter((code) => !(code === FREE_COFFEE && getsCoffee))
    .map((code): CouponAnswer => {
      const reward = member?.rewards.find((entry) => entry.code === code);
      const isCoffee = code === MY_COFFEE && member !== undefined && member.freeCups > 0;
      // An undefined refusal means accepted. A guest has no rewards, so each code that a guest
      // sends is refused.
      const refusal = isCoffee
        ? undefined
        : reward
          ? reward.refusal
          : 'This reward is not available.';
      if (refusal === undefined && reward) {
        // A fixed amount comes before a percentage. Percentages are taken from the full basket
        // value, not from what other rewards leave: 20 percent of 30.00 is 6.00.
        discount += reward.dollarsOff ?? toCents((basket * (reward.percentOff ?? 0)) / 100);
      }
      const errors = refusal === undefined ? [] : [{ errorDescription: refusal }];
      return { code, couponType: 'DISCOUNT', errors };
    });
  if (getsCoffee) {
    coupons.push({ code: FREE_COFFEE, couponType: 'FREE_ITEM_BY_SECTION_ID', errors: [] });
  }
  // The discount may exceed the basket here; applyDollars copes with a negative rest.
  return { coupons, discount: toCents(discount), usesFreeCup: getsCoffee };
}

function applyDollars(asked: number, member: Member | undefined, leftToPay: number) {
  if (asked <= 0 || !member) return { applied: null, errors: [] };
  // Asking for more than the balance is refused as a whole, not reduced to what the member has.
  if (asked > member.dollars) {
    const errorDescription = 'You do not have that many ZOR dollars.';
    return { applied: null, errors: [{ errorDescription }] };
  }
  // Dollars pay at most what is left: 20 asked with 12.50 to pay applies 12.50. When nothing is
  // left, the result is null, not 0.
  return { applied: toCents(Math.min(asked, Math.max(0, leftToPay))) || null, errors: [] };
}

function pickUpTime(world: World, restaurant: Restaurant, wanted: string, basket: number): string {
  const now = world.clock.now();
  // The basket value goes into the preparation time, so a different order can have a different
  // earliest time.
  const asap = asapTime(restaurant, now, preparationMinutes(world.settings.prepMinutes, basket));
  if (!asap) {
    return refuse(400, {
      heading: 'ORDER NOT POSSIBLE',
      message: 'This restaurant is not taking orders.',
      title: 'TimeNotAvailable',
    });
  }
  const time = DateTime.fromISO(wanted);
  // Has to come before the comparisons, since an invalid time compares as NaN and would pass both
  // of them.
  if (!time.isValid) return refuse(400, { message: 'The pickup time is not a time.' });
  // A time that is too early is moved, not refused, and written in the restaurant's own zone.
  if (time < asap) return isoIn(zoneOf(restaurant), asap.toMillis());
  // The limit is seven times 24 hours from now, not the end of the seventh day.
  if (time.toMillis() > now + MAX_DAYS_AHEAD * 86_400_000) {
    return refuse(400, {
      heading: 'ORDER NOT POSSIBLE',
      message: 'Please choose an earlier time.',
      title: 'TimeNotAvailable',
    });
  }
  return wanted;
}

function surchargesAt(restaurant: Restaurant, time: string, basket: number) {
  const seconds = DateTime.fromISO(time).toSeconds();
  // Start and finish are in seconds since 1970, and both ends are included. The pickup time
  // counts, not the time of ordering, and several surcharges can apply together, each on the plain
  // basket value.
  return restaurant.surcharges
    .filter((entry) => entry.startDateTimeTs <= seconds && seconds <= entry.finishDateTimeTs)
    .map(({ surchargeDescription, surchargePercentage }) => ({
      name: surchargeDescription,
      surchargePercentage,
      amount: toCents((basket * surchargePercentage) / 100),
    }));
}

function deliveryOf(world: World, restaurant: Restaurant, request: OrderRequest, id: string) {
  if (request.collectionType !== 'DELIVERY') return undefined;
  if (!request.delivery) return refuse(400, { message: 'A delivery needs an address.' });
  const { dropoffAddress } = request.delivery;
  const position = positionOf(dropoffAddress, world.restaurants, world.region);
  // The quote id and fee replace whatever the request contained. If either position is unknown,
  // the distance counts as 0, which gives the base fee of 4.99.
  return {
    ...request.delivery,
    quoteId: `q-${id}`,
    fee: deliveryFee(position && isOnMap(restaurant) ? kilometresBetween(restaurant, position) : 0),
    tip: request.delivery.tip ?? 0,
  };
}

/** Prices a whole order as the given member, or a guest, would pay it now. */
export function quoteOrder(
  world: World,
  restaurant: Restaurant,
  request: OrderRequest,
  member: Member | undefined,
  orderId: string,
  /** Given when the customer pays: the time was settled before and must not move any more. */
  agreedTime?: string,
): Quote {
  // Without a time, the products of all the restaurant's sections can be priced.
  const priceFor = (time?: string) => {
    const { unsellable } = world.settings;
    const priced = priceLines(request.basketItems, priceList(restaurant, time), unsellable);
    return { priced, basketValue: sum(priced.lines.map((line) => line.price)) };
  };
  // The size of the order decides about its time, and the time about what is sold then.
  const time =
    agreedTime ?? pickUpTime(world, restaurant, request.pickUpTime, priceFor().basketValue);
  // Priced again because the chosen time may rule out products of other sections, so this basket
  // value can be lower than the one used to find the time.
  const { priced, basketValue } = priceFor(time);
  const delivery = deliveryOf(world, restaurant, request, orderId);
  // Deliveries carry a fee but no surcharges.
  const surcharges = delivery ? [] : surchargesAt(restaurant, time, basketValue);
  const surchargeTotal = sum(surcharges.map((surcharge) => surcharge.amount));

  const { coupons, discount, usesFreeCup } = applyCoupons(
    request,
    member,
    basketValue,
    priced.hotDrinks,
  );
  // The tip is not included, so dollars cannot be used to pay it.
  const leftToPay = basketValue + (delivery?.fee ?? 0) + surchargeTotal - discount;
  const zorDollars = applyDollars(request.zorDollars?.amount ?? 0, member, leftToPay);
  const dollars = zorDollars.applied ?? 0;

  // Guests are reckoned with empty balances, which shows them what the order would earn.
  const balances = member ?? { points: 0, dollars: 0, stamps: 0, freeCups: 0 };
  const earned = earnedBy(basketValue, discount, dollars, priced.hotDrinks.length);
  // Worked out before the spent dollars are taken off; the answer subtracts them in the balance
  // after checkout.
  const after = afterEarning(balances, earned);

  // A delivery below the minimum is still priced in full and only marked with an error, so the
  // customer can see the basket and add to it.
  const answer = {
    orderId,
    pickUpTime: time,
    errors:
      delivery && basketValue < MIN_DELIVERY
        ? [{ error: 'MIN_ORDER', errorDescription: `Delivery orders start at $${MIN_DELIVERY}.` }]
        : [],
    zorDollars,
    ...(delivery && { delivery }),
    loyalty: {
      cardNumber: member?.cardNumber,
      accruedPoints: earned.points,
      convertedDollars: after.converted,
      loyaltyRewardAmount: CONVERSION_DOLLARS,
      loyaltyRewardConversionLimit: CONVERSION_POINTS,
      actualPointsBalance: balances.points,
      actualDollarsBalance: balances.dollars,
      afterCheckoutPointsBalance: member ? after.points : 0,
      afterCheckoutDollarsBalance: member ? toCents(after.dollars - dollars) : 0,
      totalBonusPoints: earned.bonusPoints,
      totalBonusDollars: 0,
    },
    basket: {
      basketItems: priced.lines,
      storeInvalidProducts: priced.invalid,
      tagLookup: priced.tagLookup,
      coupons,
      surcharges,
      ...totals(world.region, {
        basketValue,
        deliveryFee: delivery?.fee ?? 0,
        surcharges: surchargeTotal,
        discount,
        dollars,
        tip: delivery?.tip ?? 0,
      }),
      ...(member && { coffeeLoyalty: coffeeCard(member, priced.hotDrinks.length) }),
    },
  };
  return { answer, earned, usesFreeCup };
}

export const isDelivery = (order: Order): boolean => order.request.collectionType === 'DELIVERY';
