/*
 * Handles orders before and after checkout. Creating and changing both end in `saveOrder`, which
 * quotes the request and stores request and quote together under the order's id. Checkout adds a
 * `placement`, and that divides the routes: `openOrder` guards what may still change, while
 * `placed` admits what has been paid. The remaining routes read placed orders, rate them, or hand
 * guest orders to a member. Everything lives in `world.orders`.
 */
import type { FastifyInstance } from 'fastify';
import { memberOf, membersAndGuests, membersOnly } from '../http/access';
import { ownAddress } from '../http/address';
import { refuse } from '../http/errors';
import { body, fields, filledText, number, text } from '../http/schema';
import type { OrderRequest } from '../rules/order';
import { book, isPlaced, orderStatus, placedOrder, type PlacedOrder } from '../rules/placedOrders';
import { quoteOrder } from '../rules/quote';
import { checkSetup } from '../rules/setup';
import { newId, restaurantById } from '../state';
import type { Member, Order, World } from '../world';

/**
 * One hour in milliseconds, measured from the last change.
 */
const OPEN_FOR = 3_600_000;

const ids = { type: 'array', items: { type: 'integer' } };
/**
 * Query values arrive as text, so digits are checked by pattern: "-1" and "1.5" do not match.
 */
const wholeNumber = { ...text, pattern: '^\\d+$' };
const quantity = { type: 'integer', minimum: 1, maximum: 99 };
const modifiers = { addModifiers: ids, extraModifiers: ids, removeModifiers: ids };
/**
 * `parts` is added through `more` on the outer line alone, so parts cannot have parts of their
 * own.
 */
const line = (more = {}) =>
  fields({ id: { type: 'integer' }, quantity }, { ...modifiers, ...more });

const nullable = (schema: object) => ({ anyOf: [{ type: 'null' }, schema] });

const orderBody = body(
  {
    storeId: { type: 'integer' },
    collectionType: { enum: ['PICKUP', 'TABLE', 'DRIVETHRU', 'DELIVERY'] },
    pickUpTime: filledText,
    basketItems: {
      type: 'array',
      minItems: 1,
      items: line({ parts: nullable({ type: 'array', items: line() }) }),
    },
  },
  {
    coupons: nullable({ type: 'array', items: fields({ code: text }) }),
    zorDollars: nullable(fields({ amount: number })),
    delivery: nullable(fields({}, { tip: { type: 'number', minimum: 0 } })),
  },
);

/** An order that can still change: neither too old nor paid. */
export function openOrder(world: World, id: string): Order {
  const order = world.orders.get(id);
  // Age matters just for orders without a placement, and exactly one hour still counts as open. A
  // placed order passes here at any age and gets the 421 below.
  if (!order || (!order.placement && world.clock.now() - order.changedAt > OPEN_FOR)) {
    return refuse(404, { message: 'This order is unknown.' });
  }
  if (order.placement) {
    return refuse(421, { message: 'The checkout of this order has already begun.' });
  }
  return order;
}

/**
 * Nothing is stored until the restaurant, the setup and the quote have gone through, so a refused
 * change leaves the earlier order as it was. Success replaces the whole record and restarts the
 * hour: changed at minute 50, an order stays open until minute 110.
 */
function saveOrder(
  world: World,
  id: string,
  request: OrderRequest,
  member: Member | undefined,
  paymentTokens: string[],
) {
  const restaurant =
    restaurantById(world, request.storeId) ??
    refuse(400, { message: 'This restaurant is unknown.' });
  checkSetup(world, restaurant, request);
  const quote = quoteOrder(world, restaurant, request, member, id);
  const changedAt = world.clock.now();
  world.orders.set(id, { id, memberId: member?.id, changedAt, request, quote, paymentTokens });
  return quote.answer;
}

export function orderRoutes(app: FastifyInstance, world: World): void {
  app.post<{ Body: OrderRequest }>(
    '/orders',
    { ...membersAndGuests, ...orderBody },
    async (request) => saveOrder(world, newId('o'), request.body, request.member, []),
  );

  app.patch<{ Body: OrderRequest; Params: { id: string } }>(
    '/orders/:id',
    { ...membersAndGuests, ...orderBody },
    async (request) => {
      // The tokens are carried over to the new record, so a payment form opened before the change
      // still passes the token check at checkout.
      const { id, paymentTokens } = openOrder(world, request.params.id);
      return saveOrder(world, id, request.body, request.member, paymentTokens);
    },
  );
}

export function placedOrderRoutes(app: FastifyInstance, world: World): void {
  const placed = (id: string): PlacedOrder => {
    const order = world.orders.get(id);
    return order && isPlaced(order) ? order : refuse(404, { message: 'This order is unknown.' });
  };

  app.get<{ Querystring: { offset?: string; limit?: string } }>(
    '/orders',
    {
      ...membersOnly,
      schema: {
        querystring: fields({}, { offset: wholeNumber, limit: wholeNumber }),
      },
    },
    async (request) => {
      // Given values are still text, hence `Number` below: "10" + "10" would otherwise make
      // "1010".
      const { offset = 0, limit = 10 } = request.query;
      const { id } = memberOf(request);
      return [...world.orders.values()]
        .filter(isPlaced)
        .filter((order) => order.memberId === id)
        .sort((a, b) => b.placement.at - a.placement.at)
        .slice(Number(offset), Number(offset) + Number(limit))
        .map((order) => placedOrder(world, order, ownAddress(request)));
    },
  );

  app.get<{ Params: { id: string } }>('/orders/:id', membersAndGuests, async (request) => {
    const order = placed(request.params.id);
    // An order that belongs to someone else gets the same answer as an unknown id. One without a
    // member is shown to whoever asks for it by id.
    if (order.memberId !== undefined && order.memberId !== request.member?.id) {
      refuse(404, { message: 'This order is unknown.' });
    }
    return placedOrder(world, order, ownAddress(request));
  });

  app.get<{ Params: { id: string } }>('/orders/:id/status', async (request) =>
    orderStatus(world, placed(request.params.id), ownAddress(request)),
  );

  app.post<{ Body: { ordersWithLoyalty?: string[]; ordersToAssign?: string[] } }>(
    '/orders/addtoaccount',
    {
      ...membersOnly,
      ...body(
        {},
        {
          ordersWithLoyalty: { type: 'array', items: text },
          ordersToAssign: { type: 'array', items: text },
        },
      ),
    },
    async (request) => {
      const member = memberOf(request);
      // Takes over guest orders and returns the ids that it took; unknown, unplaced or owned ones
      // are skipped without an error. The owner is set inside the filter, so an id listed twice is
      // taken once.
      const adopt = (orderIds: string[] = []) =>
        orderIds.filter((id) => {
          const order = world.orders.get(id);
          if (!order?.placement || order.memberId !== undefined) return false;
          order.memberId = member.id;
          return true;
        });
      // Runs first, so an id in both lists counts as a loyalty order.
      const loyaltyAwardedOrders = adopt(request.body.ordersWithLoyalty);
      const assignedOrders = adopt(request.body.ordersToAssign);
      for (const id of loyaltyAwardedOrders) {
        // Books at once just what is already settled with outcome "ok". An unsettled order is left
        // for its own settling, or its earnings would be booked twice.
        const placement = placed(id).placement;
        // An order on its way to the kitchen is booked there, like any other.
        if (placement.settled && placement.outcome === 'ok') book(member, placement.earned);
      }
      // Marked as settled without a call to `book`: the member gets these orders, but this route
      // adds no earnings for them.
      for (const id of assignedOrders) placed(id).placement.settled = true;
      return { assignedOrders, loyaltyAwardedOrders };
    },
  );

  app.post<{ Params: { id: string }; Body: { rating: number } }>(
    '/orders/:id/rating',
    { ...membersOnly, ...body({ rating: { type: 'integer', minimum: 1, maximum: 5 } }) },
    async (request) => {
      const order = placed(request.params.id);
      // Guest orders have no `memberId` and are refused too, until a member has adopted them.
      if (order.memberId !== memberOf(request).id) {
        refuse(404, { message: 'This order is unknown.' });
      }
      // Keeps the whole body and replaces an earlier rating.
      order.placement.rating = request.body;
      return {};
    },
  );
}
