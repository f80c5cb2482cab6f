/*
 * Takes an order from payment token to placed order. The token route issues a token and notes it
 * on the order; checkout then settles the pickup time, quotes again, compares the result with what
 * the client wants to pay, and stores the order with a `placement`. A refusal along the way comes
 * before the order is replaced or the number moves on, so the customer can correct the order and
 * try again. The placement is what makes later changes to the order impossible.
 */
import type { FastifyInstance } from 'fastify';
import { DateTime } from 'luxon';
import { membersAndGuests } from '../http/access';
import { ownAddress } from '../http/address';
import { refuse } from '../http/errors';
import { body, fields, filledText, number, text } from '../http/schema';
import { placedOrder, spend } from '../rules/placedOrders';
import { zoneOf } from '../rules/openingHours';
import { quoteOrder } from '../rules/quote';
import type { Order, Placement, Quote, World } from '../world';
import { isoIn } from '../clock';
import { memberById, restaurantById } from '../state';
import { openOrder } from './orders';

interface Checkout {
  /** On the restaurant's clock. */
  clientPickUpTime?: string;
  /**
   * Either part may be missing: a total of zero needs no card.
   */
  payment: {
    braintree?: { nonce: string; amount: string; storeCard?: boolean; paymentToken: string };
    zorDollar?: { amount: number };
  };
}

const checkoutBody = body(
  {
    payment: fields(
      {},
      {
        braintree: fields({ nonce: filledText, amount: text, paymentToken: text }),
        zorDollar: fields({ amount: number }),
      },
    ),
  },
  { clientPickUpTime: text },
);

/**
 * Compares the fresh quote with what the client sent. The first mismatch ends the checkout, so the
 * order of the checks decides which message the customer sees.
 */
function checkPayment({ answer }: Quote, { payment }: Checkout, tokens: string[]): void {
  const { basket, errors, zorDollars } = answer;
  const { braintree, zorDollar } = payment;
  if (errors.length > 0) refuse(400, { message: errors[0].errorDescription });
  if (basket.storeInvalidProducts.length > 0) {
    refuse(400, { message: 'This restaurant cannot sell everything in your order.' });
  }
  // Compared as text with two decimals: a total of 12.5 needs "12.50", and "12.5" is refused.
  // Without a card payment there must be nothing left to pay.
  const isRightAmount = braintree
    ? braintree.amount === basket.total.toFixed(2)
    : basket.total <= 0;
  if (!isRightAmount) refuse(400, { message: 'The price has changed. Please check your order.' });
  // The token must be one that the token route noted on this very order.
  if (braintree && !tokens.includes(braintree.paymentToken)) {
    refuse(400, { message: 'This payment belongs to another order. Please try again.' });
  }
  // Missing and null both count as 0, so an order without ZOR dollars need not mention them.
  if ((zorDollars.applied ?? 0) !== (zorDollar?.amount ?? 0)) {
    refuse(400, { message: 'The ZOR dollars have changed. Please check your order.' });
  }
  if (braintree?.nonce.includes('declined')) {
    refuse(400, { heading: 'PAYMENT DECLINED', message: 'Please try another card.' });
  }
}

function paidWith({ answer }: Quote): Placement['payment'] {
  const { total, discountAmount } = answer.basket;
  // Parts of 0 are dropped. If none remain, the discount covered everything: a total of 0 with a
  // discount of 8 is listed as COUPON 8.
  const payment = [
    { type: 'BRAINTREE', amount: total },
    { type: 'ZORDOLLAR', amount: answer.zorDollars.applied ?? 0 },
  ].filter(({ amount }) => amount > 0);
  return payment.length > 0 ? payment : [{ type: 'COUPON', amount: discountAmount }];
}

/** The time that the customer saw when paying: while it moves on by minutes, no update is sent. */
function agreedTime(world: World, order: Order, zone: string, sent?: string): string {
  const { pickUpTime } = order.quote.answer;
  // A missing or empty time falls back to the one in the stored quote. The zone is what gives a
  // time without an offset its meaning.
  const time = DateTime.fromISO(sent || pickUpTime, { zone });
  if (!time.isValid) refuse(400, { message: 'The pickup time is not a time.' });
  // Rounded down, so 12:30 is still accepted at 12:30:45. When the clock shows 1:30 twice and the
  // first has passed, the search below finds the second.
  const now = DateTime.fromMillis(world.clock.now()).startOf('minute');
  // The clients send what the clock shows, and in one night it shows an hour twice.
  const ahead = time.getPossibleOffsets().find((possible) => possible >= now);
  if (!ahead) {
    return refuse(400, { message: 'The pickup time has passed. Please choose another one.' });
  }
  return isoIn(zone, ahead.toMillis());
}

export function paymentTokenRoute(app: FastifyInstance, world: World): void {
  app.get<{ Params: { id: string } }>(
    '/orders/:id/accesstoken',
    membersAndGuests,
    async ({ params, member }) => {
      const order = world.orders.get(params.id);
      if (!order) return refuse(404, { message: 'This order is unknown.' });
      const card = member?.hasSavedCard ? 'visa' : 'none';
      // A configured token is used as it is. Otherwise the number counts the tokens of this order,
      // so a second request gets 2, also after the order was changed in between.
      const clientToken =
        world.settings.clientToken ??
        `standin.${order.id}.${order.paymentTokens.length + 1}.${card}`;
      // Without this, checkout would refuse the payment. The array is the one that `saveOrder`
      // passes on to the changed order.
      order.paymentTokens.push(clientToken);
      return { clientToken, paymentTokenTimestamp: isoIn('UTC', world.clock.now()) };
    },
  );
}

/** The checkout itself, on the fully qualified host. */
export function checkoutRoute(app: FastifyInstance, world: World): void {
  app.post<{ Params: { id: string }; Body: Checkout }>(
    '/orders/:id/async-checkout',
    { ...membersAndGuests, ...checkoutBody },
    async (request) => {
      // Nothing is awaited from here to the storing of the order, so two checkouts of one order
      // cannot interleave: the second finds the placement and gets a 421.
      const order = openOrder(world, request.params.id);
      // The member comes from the order, not from the request: a guest order earns and spends for
      // nobody, even when a member pays for it.
      const member = memberById(world, order.memberId);
      if (member !== undefined && member !== request.member) {
        return refuse(404, { message: 'This order is unknown.' });
      }
      // Not null, because `saveOrder` accepts no order without a known restaurant.
      const restaurant = restaurantById(world, order.request.storeId)!;
      const time = agreedTime(world, order, zoneOf(restaurant), request.body.clientPickUpTime);
      // Balances, rewards and stock can have changed since the last answer.
      const quote = quoteOrder(world, restaurant, order.request, member, order.id, time);
      checkPayment(quote, request.body, order.paymentTokens);

      // Reached once all checks have passed, so `spend` is not called for a refused payment.
      const placement: Placement = {
        number: String(world.nextOrderNumber),
        at: world.clock.now(),
        kitchenTime: world.clock.kitchenTime(),
        outcome: world.settings.orderOutcome,
        payment: paidWith(quote),
        earned: quote.earned,
        spent: member ? spend(member, quote) : { dollars: 0, rewards: [], freeCups: 0 },
        settled: false,
      };
      // Runs up to 9999 and starts again at 1000, so a number can come back; the id is what
      // identifies an order.
      world.nextOrderNumber = world.nextOrderNumber < 9999 ? world.nextOrderNumber + 1 : 1000;
      const placed = { ...order, quote, placement };
      world.orders.set(order.id, placed);
      const card = request.body.payment.braintree;
      if (member && card) {
        // Each card payment by a member overwrites the choice, whereas `hasSavedCard` stays true
        // once it has been set.
        member.storeCard = card.storeCard === true;
        member.hasSavedCard ||= member.storeCard;
      }
      return placedOrder(world, placed, ownAddress(request));
    },
  );
}
