/*
 * Answers questions about orders already placed: whether one is active or history, whether it was
 * paid back, how to sort them and what a rating should ask about. Times arrive as text and are
 * compared as instants. For a rating, the latest order is chosen, its basket is mapped to cart
 * lines, and the dearest line is looked up in the menu for its picture. Records of uncertain shape
 * have to pass isPlacedOrder first, since the other functions read the order and its basket
 * directly.
 */
import { findMenuNode } from '../menu/menuNode';
import { toZone } from '../time/zonedTime';
import type { CartItemModel } from '../types/cart';
import type { DeliveryDetails } from '../types/delivery';
import type { MenuStructure } from '../types/menu';
import type { CheckoutResponse, RatingOrder } from '../types/order';
import { basketMapper } from './basketMapper';
import { OrderFinalisationStatusType, OrderProgressEnum, SortingType } from './constants';

/** Names of the channels by the `channelId` of a placed order. */
export const ChannelIdMap = ['App', 'Web'];

/**
 * With one of these a delivery stays active until its activeOrderUntil. With any other status its
 * progress alone can keep it active.
 */
const activeDeliveryStatuses: string[] = [
  OrderFinalisationStatusType.COMPLETED,
  OrderFinalisationStatusType.CREATED,
  OrderFinalisationStatusType.RECEIVED,
  OrderFinalisationStatusType.DELIVERED,
  OrderFinalisationStatusType.AWAITING_PICKUP,
];
/**
 * Keeps a delivery active whatever its status and end time. The type admits undefined so that a
 * missing progress code can be looked up.
 */
const deliveryUnderWay: (string | undefined)[] = [
  OrderProgressEnum.RECEIVEDATSITE,
  OrderProgressEnum.INPROGRESS,
];

const toMillis = (time: string) => toZone(time).toMillis();
const toSeconds = (millis: number) => Math.floor(millis / 1000);

/**
 * Compares whole seconds: an end at 12:00:00.900 is no longer ahead at 12:00:00.100. A missing
 * time is not ahead either.
 */
const isAhead = (time?: string) => !!time && toSeconds(toMillis(time)) > toSeconds(Date.now());

/** True for an order that belongs to the history, false for one whose progress is still shown. */
export const isOlderThanActiveOrderThreshold = (placed?: CheckoutResponse | null) => {
  if (!placed) return false;
  const { activeOrderUntil, delivery, orderFinalisationStatus, orderProgressStatus } = placed.order;
  // Without a delivery the end time alone decides, so an order that has none is history at once.
  if (!delivery) return !isAhead(activeOrderUntil);
  const isActive =
    activeDeliveryStatuses.includes(orderFinalisationStatus) && isAhead(activeOrderUntil);
  // Both tests must fail before a delivery is history: a FAILED one that is INPROGRESS is still
  // shown.
  return !isActive && !deliveryUnderWay.includes(orderProgressStatus?.orderProgressCode);
};

const endsWithoutFood: (string | undefined)[] = [
  OrderFinalisationStatusType.FAILED,
  OrderFinalisationStatusType.ABANDONED,
];

/** Whether the order came to nothing, and its payment was given back. */
export const isPaidBack = (order: { orderFinalisationStatus?: OrderFinalisationStatusType }) =>
  endsWithoutFood.includes(order.orderFinalisationStatus);

/** Whether a record, perhaps half filled or from an older version, has what lists and cards need. */
export const isPlacedOrder = (record: unknown): record is CheckoutResponse => {
  // Object() turns null and undefined into an empty object, so the destructuring cannot throw on
  // them.
  const { order, store } = Object(record) as Partial<CheckoutResponse>;
  const isTimed = typeof order?.pickupTime === 'string' && toZone(order.pickupTime).isValid;
  // An empty basket passes; it is the list that has to be there.
  return isTimed && !!store && Array.isArray(order?.basket?.basketItems);
};

export const sortOrderByTime = (orders: CheckoutResponse[], direction: SortingType) => {
  const sign = direction === SortingType.ASC ? 1 : -1;
  // Sorts a copy, because sort works in place and the array belongs to the caller. Orders with
  // equal times keep their given sequence in both directions.
  return [...orders].sort(
    (a, b) => sign * (toMillis(a.order.pickupTime) - toMillis(b.order.pickupTime)),
  );
};

/**
 * A later line must cost strictly more to win: of two lines at 8 the first is kept. No lines give
 * undefined.
 */
export const getHighestPriceProductFromCart = (lines: CartItemModel[]): CartItemModel | undefined =>
  lines.reduce<CartItemModel | undefined>(
    (highest, line) => (highest && highest.price >= line.price ? highest : line),
    undefined,
  );

export const createRatingOrder = (
  placed?: CheckoutResponse | null,
  menu?: MenuStructure | null,
): RatingOrder => {
  if (!placed) return { numberOfOtherProducts: 0 };
  const { order, store, orderCollectionType } = placed;
  const { basketItems, total } = order.basket;
  const highestPriceProduct = getHighestPriceProductFromCart(basketMapper(basketItems));
  // An empty basket gives 0 other products, no dearest product and no picture.
  return {
    cartSize: basketItems.length,
    cartAmount: total,
    orderId: order.orderId,
    orderNumber: order.orderNumber,
    storeName: store.name,
    storeId: store.id,
    orderType: orderCollectionType,
    numberOfOtherProducts: Math.max(basketItems.length - 1, 0),
    highestPriceProduct,
    productImage:
      highestPriceProduct && findMenuNode(menu, highestPriceProduct.productId)?.imageTopDownUrl,
  };
};

export const getRatingOrder = (
  isSignedIn: boolean,
  currentOrders: CheckoutResponse[],
  recentOrders: CheckoutResponse[],
  guestOrders: CheckoutResponse[],
  menu?: MenuStructure | null,
): RatingOrder => {
  // The lists of a signed-in customer are not sorted here, so their sequence matters: the first
  // current order is taken, or the first recent one if there is no current order. Guest orders may
  // come in any sequence.
  const [latest] = isSignedIn
    ? [...currentOrders, ...recentOrders]
    : sortOrderByTime(guestOrders, SortingType.DESC);
  return createRatingOrder(latest, menu);
};

export const isTrackingUrlExpired = (
  order?: { delivery?: Pick<DeliveryDetails, 'trackingUrlExpiresAt'> } | null,
) => {
  const expiry = order?.delivery?.trackingUrlExpiresAt;
  // Compared to the millisecond, and at the very moment of expiry the link still counts as valid.
  return !expiry || Date.now() > toMillis(expiry);
};
