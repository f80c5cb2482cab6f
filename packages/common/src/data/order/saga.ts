import { call, put, select } from 'typed-redux-saga';
import { basketMapper } from '../../domain/order/basketMapper';
import { DEFAULT_TIMEZONE } from '../../domain/order/constants';
import { moveOrderTime } from '../../domain/order/moveOrderTime';
import { getNextAvailableTime, isOrderTimeAvailable } from '../../domain/order/orderTime';
import type { OrderResponse } from '../../domain/types/order';
import { RuntimeConfig } from '../../platform/config';
import { getVersionAndPlatformData } from '../../platform/config/versionAndPlatform';
import { AnalyticsAction } from '../analytics/slice';
import { braintreeActions } from '../braintree/slice';
import { cartActions } from '../cart/slice';
import { isMethodStored } from '../checkout/isMethodStored';
import { CheckoutAction } from '../checkout/slice';
import { buildErrorRecord } from '../error/buildErrorResponse';
import { reportFailure } from '../error/reportFailure';
import { guestActions } from '../guest/slice';
import { HttpStatus } from '../http/httpStatus';
import { loyaltyActions } from '../loyalty/slice';
import { asapTimeOf, backEndTime, orderTimeSlotsSelector } from '../restaurant/selectors';
import { storeActions } from '../restaurant/slice';
import type { RootState } from '../store/rootReducer';
import { watchLatest } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import * as api from './api';
import { largeOrderTimeSelector, selectIsDelivery } from './selectors';
import { orderActions } from './slice';
import { placedOrderWatchers } from './placedOrdersSaga';

const selectOrder = stateSelector(StateEnum.order);
const selectMenu = stateSelector(StateEnum.menu);

/** The back end's answer, or none when the order was given up or replaced in the meantime. */
function* priceOrder(request: () => Promise<OrderResponse>, orderId?: string) {
  const isAwaited = ({ order }: RootState) =>
    orderId
      ? order.updateOrderLoading && order.getOrderResponse?.orderId === orderId
      : order.getOrderLoading;
  try {
    const answer = yield* call(request);
    return (yield* select(isAwaited)) ? answer : undefined;
  } catch (failure) {
    if (yield* select(isAwaited)) throw failure;
    return undefined;
  }
}

/**
 * The priced basket replaces the cart, and the order's time that on the screen, unless the customer has
 * changed something since: that is still to be sent.
 */
function* takeOverAnswer({ basket }: OrderResponse) {
  const { order, store } = yield* select((root: RootState) => root);
  if (order.shouldUpdateOrder) return;
  if (store.selectedStore && (yield* select(largeOrderTimeSelector))) {
    // The order times in the store may be too old to tell whether a smaller order would be in time.
    const { id: storeId } = store.selectedStore;
    yield* put(storeActions.setStoreOrderTimeslotsAndOffset({ storeId, basketValue: 0 }));
  } else if (order.readyTime) {
    yield* put(orderActions.setIgnoreTimeChange(false));
    yield* put(orderActions.updateOrderTime(order.readyTime));
    yield* put(AnalyticsAction.updateOrderTime(order.readyTime));
  } else {
    yield* keepOrderTimeAvailable();
  }
  const { menuStructure } = yield* select(selectMenu);
  yield* put(
    cartActions.updateCart({
      items: basketMapper(
        basket.basketItems,
        menuStructure,
        basket.tagLookup,
        basket.storeInvalidProducts,
      ),
      totalPrice: Math.max(basket.total, 0),
    }),
  );
}

/** Moves the order to a time that the restaurant still offers. */
function* keepOrderTimeAvailable() {
  const { orderTime } = yield* select(selectOrder);
  const { menuStructure } = yield* select(selectMenu);
  const slots = yield* select(orderTimeSlotsSelector);
  const zone = menuStructure?.store.timeZoneInfo?.storeTimeZone ?? DEFAULT_TIMEZONE;
  if (!isOrderTimeAvailable(orderTime, slots.storeOrderTimes, zone)) {
    const time = getNextAvailableTime(orderTime, slots.storeOrderTimes, zone, backEndTime(slots));
    yield* put(orderActions.updateOrderTime(time));
    yield* put(AnalyticsAction.updateOrderTime(time));
  }
}

export function* handleCreateOrder({ payload }: ReturnType<typeof orderActions.createOrder>) {
  try {
    const order = yield* priceOrder(() =>
      api.createOrder({ ...payload, ...getVersionAndPlatformData() }),
    );
    if (!order) return;
    const { orderId, basket, loyalty } = order;
    const storePaymentMethod = yield* select(isMethodStored);

    yield* put(CheckoutAction.resetPayment());
    yield* put(orderActions.setOrderResponse(order));
    yield* put(loyaltyActions.setUserCoffeeLoyalty(basket.coffeeLoyalty));
    yield* put(CheckoutAction.getClientToken({ orderId, storePaymentMethod }));
    yield* put(AnalyticsAction.setBasketId(orderId));
    yield* put(AnalyticsAction.setOrderLoyaltyPoints(loyalty));
    yield* put(
      AnalyticsAction.setTotals({
        totalAfterDiscount: basket.total,
        totalBeforeDiscount: basket.totalBeforeDiscount,
      }),
    );
    yield* put(guestActions.setGuestOrderLoyaltyPoints({ ...loyalty, orderId }));
    yield* put(braintreeActions.clearPaymentPayload());
    yield* takeOverAnswer(order);
  } catch (failure) {
    yield* reportFailure(failure, orderActions.getOrderError);
  }
}

export function* handleUpdateOrderById({
  payload: { orderId, orderPayload, orderTimeUpdated },
}: ReturnType<typeof orderActions.updateOrderById>) {
  try {
    const request = { orderId, orderPayload, ...getVersionAndPlatformData() };
    const orderResponse = yield* priceOrder(() => api.updateOrderById(request), orderId);
    if (!orderResponse) return;
    const { basket, loyalty } = orderResponse;

    yield* put(CheckoutAction.resetPayment());
    yield* put(orderActions.setOrderResponse(orderResponse));
    yield* put(orderActions.updateOrderByIdSuccess({ orderResponse, orderTimeUpdated }));
    yield* put(loyaltyActions.setUserCoffeeLoyalty(basket.coffeeLoyalty));
    yield* takeOverAnswer(orderResponse);
    if (!RuntimeConfig.accessToken) {
      yield* put(guestActions.setGuestOrderLoyaltyPoints({ ...loyalty, orderId }));
      yield* put(AnalyticsAction.setOrderLoyaltyPoints(loyalty));
    }
  } catch (failure) {
    if (buildErrorRecord(failure).statusCode === HttpStatus.NotFound) {
      // The back end has lost it: it is made anew, without a word.
      yield* put(orderActions.setShouldUpdateOrder(true));
      yield* put(orderActions.clearOrderResponse());
    } else {
      yield* reportFailure(failure, orderActions.getOrderError);
    }
  }
}

export function* handleSetupOrderCollectionType({
  payload,
}: ReturnType<typeof orderActions.setupOrderCollectionType>) {
  yield* put(AnalyticsAction.setupOrderCollectionType(payload));
}

export function* handleSetupOrder({ payload }: ReturnType<typeof orderActions.setupOrder>) {
  yield* put(AnalyticsAction.setupOrder(payload));
}

/** A set-up for as soon as possible can be confirmed before the restaurant's times are known. */
export function* fillInOrderTime() {
  const { order, store } = yield* select((root: RootState) => root);
  const isTimeMissing = order.userConfirmedOrderSetup && order.orderASAP && !order.orderTime;
  if (!isTimeMissing || selectIsDelivery({ order })) return;
  const slots = orderTimeSlotsSelector({ store });
  const setup = { ...order, restaurant: store.selectedStore };
  const moved = moveOrderTime(setup, asapTimeOf(slots), backEndTime(slots));
  if (!moved || moved.isTold) return;
  yield* put(orderActions.updateOrderTime(moved.orderTime));
  yield* put(orderActions.updateOrderInitialTime(moved.orderTime));
}

export const watchCreateOrder = watchLatest(orderActions.createOrder, handleCreateOrder);
export const watchSetupOrderCollectionType = watchLatest(
  orderActions.setupOrderCollectionType,
  handleSetupOrderCollectionType,
);
export const watchSetupOrder = watchLatest(orderActions.setupOrder, handleSetupOrder);
export const watchOrderTimes = watchLatest(
  storeActions.setStoreOrderTimeslotsAndOffsetSuccess,
  fillInOrderTime,
);
export const watchUpdateOrderById = watchLatest(
  orderActions.updateOrderById,
  handleUpdateOrderById,
);

export const orderWatchers = [
  watchCreateOrder,
  watchSetupOrderCollectionType,
  watchSetupOrder,
  watchOrderTimes,
  watchUpdateOrderById,
  ...placedOrderWatchers,
];
