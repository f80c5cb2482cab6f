import { DateTime } from 'luxon';
import type { Order, World } from '../world';
import type { OrderRequest, RequestedLine } from '../rules/order';
import { addressNear, isOnMap } from '../rules/places';
import { quoteOrder } from '../rules/quote';
import { zoneOf } from '../rules/openingHours';
import { isoIn } from '../clock';

type Sample = [
  daysAgo: number,
  restaurantIndex: number,
  collectionType: OrderRequest['collectionType'],
  basketItems: RequestedLine[],
];

const line = (id: number, details: Partial<RequestedLine> = {}): RequestedLine => ({
  id,
  quantity: 1,
  ...details,
});

const meal = (id: number, parts: number[], details: Partial<RequestedLine> = {}) =>
  line(id, { ...details, parts: parts.map((part) => line(part, details)) });

const burritoMeal = (id: number, vuviGUID: string) => [
  line(id, { vuviGUID, addModifiers: [501], removeModifiers: [521] }),
  meal(2301, [4001, 4004], { vuviGUID }),
];

const SAMPLES: Sample[] = [
  [0, 0, 'PICKUP', [line(2002, { addModifiers: [501] }), line(2401), line(2502)]],
  [1, 0, 'PICKUP', burritoMeal(2001, 'sample-1')],
  [3, 0, 'TABLE', [line(2022), line(2461), line(2503)]],
  [6, 1, 'PICKUP', [line(2041), line(2431)]],
  [9, 0, 'DELIVERY', [meal(2102, [4072, 4079, 4080])]],
  [14, 0, 'PICKUP', [meal(2202, [4038, 4046]), line(2504)]],
  [21, 1, 'PICKUP', [line(2033), line(2411)]],
  [30, 0, 'PICKUP', burritoMeal(2004, 'sample-2')],
  [41, 0, 'DELIVERY', [line(2024), line(2021), line(2452), line(2463)]],
  [55, 3, 'PICKUP', [line(2005), line(2505)]],
  [70, 0, 'PICKUP', [meal(2221, [4099, 4101, 4097]), line(2001)]],
  [96, 0, 'TABLE', [line(2423), line(2432), line(2501, { quantity: 2 })]],
  [120, 1, 'PICKUP', [line(2008), line(2451)]],
];

/** The courier of this delivery gave no link to follow it. */
const WITHOUT_LINK = 8;

/** Ann's orders: one in the kitchen, twelve eaten. */
export function sampleOrders(world: World): Order[] {
  const now = world.clock.now();
  return SAMPLES.map(([daysAgo, restaurantIndex, collectionType, basketItems], index): Order => {
    const restaurant = world.restaurants.filter(isOnMap)[restaurantIndex];
    const zone = zoneOf(restaurant);
    const isRunning = daysAgo === 0;
    const minute = DateTime.fromMillis(now, { zone }).startOf('minute');
    const pickUp = isRunning
      ? minute.plus({ minutes: 20 })
      : minute.minus({ days: daysAgo }).set({ hour: 12, minute: (index * 15) % 60 });
    const pickUpTime = isoIn(zone, pickUp.toMillis());
    const at = DateTime.fromISO(pickUpTime).minus({ minutes: 25 }).toMillis();
    const id = `o-sample-${index}`;
    const request: OrderRequest = {
      storeId: restaurant.id,
      collectionType,
      pickUpTime,
      basketItems,
      clientPlatformType: 'web',
      ...(collectionType === 'TABLE' && { tableNumber: '7' }),
      ...(collectionType === 'DELIVERY' && {
        delivery: { dropoffAddress: addressNear(restaurant, world.region) },
      }),
    };
    const quote = quoteOrder(world, restaurant, request, undefined, id, pickUpTime);
    return {
      id,
      memberId: 1,
      changedAt: at,
      request,
      quote,
      paymentTokens: [],
      placement: {
        number: String(4700 - index),
        at,
        kitchenTime: 0,
        outcome: 'ok',
        payment: [{ type: 'BRAINTREE', amount: quote.answer.basket.total }],
        earned: quote.earned,
        spent: { dollars: 0, rewards: [], freeCups: 0 },
        settled: true,
        trackingUrlExpiresAt:
          index === WITHOUT_LINK
            ? ''
            : isoIn(zone, DateTime.fromISO(pickUpTime).toMillis() + 600_000),
        held: isRunning
          ? {
              orderProgressCode: 'INPROGRESS',
              orderFinalisationStatus: 'INPROGRESS',
              orderFulfilmentStatus: 'Sent to kitchen',
            }
          : {
              orderProgressCode: 'COMPLETED',
              orderFinalisationStatus: collectionType === 'DELIVERY' ? 'DELIVERED' : 'COMPLETED',
              orderFulfilmentStatus: 'Finalised',
            },
      },
    };
  });
}
