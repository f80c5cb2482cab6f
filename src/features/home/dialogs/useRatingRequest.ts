/*
 * Carries a question about an order from an in-app message to the rating dialog, across restarts
 * if needed. An id comes from storage or from a new message, goes into local state, and is then
 * looked up in the order lists of the store. Two stored keys, a flag and the id, hold the request
 * until the returned function clears both them and the state.
 */
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { createRatingOrder } from '@zor/common/domain/order/placedOrders';
import { engagement } from '@zor/common/platform/engagement';
import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInAsyncStorage,
} from '@zor/common/platform/storage';
import { useCallback, useEffect, useState } from 'react';

const SHOWN_KEY = 'showRatingModal';
const ORDER_KEY = 'showRatingForOrder';

/** Keeps the question for the next start: its order may not be listed yet. */
async function saveRatingRequest(orderId: string) {
  await saveValueInAsyncStorage(SHOWN_KEY, 'true');
  await saveValueInAsyncStorage(ORDER_KEY, JSON.stringify(orderId));
}

/**
 * The flag is turned off first: from then on loadRatingRequest stops at it, even if the id is
 * still stored.
 */
async function forgetRatingRequest() {
  await saveValueInAsyncStorage(SHOWN_KEY, 'false');
  await deleteValueFromAsyncStorage(ORDER_KEY);
}

/** The order that the customer still has to be asked about. */
async function loadRatingRequest(): Promise<string | undefined> {
  if ((await getValueFromAsyncStorage(SHOWN_KEY)) !== 'true') return undefined;
  try {
    // Text that does not parse ends in the catch, and a parsed value other than a string counts as
    // no request.
    const orderId: unknown = JSON.parse((await getValueFromAsyncStorage(ORDER_KEY)) ?? '');
    return typeof orderId === 'string' && orderId ? orderId : undefined;
  } catch {
    return undefined;
  }
}

/** Finds the order that is to be rated, now or once it is listed; the returned function ends it. */
export function useRatingRequest() {
  const dispatch = useAppDispatch();
  const [orderId, setOrderId] = useState<string>();
  const guestOrders = useAppSelector((state) => state.guest.orders);
  const { recentOrders, currentOrders } = useAppSelector((state) => state.order);

  // Has to keep its identity between renders, because the effect below would otherwise read
  // storage and subscribe again.
  const ask = useCallback(
    (id: string) => {
      dispatch(AnalyticsAction.setShowRatingModal(true));
      setOrderId(id);
    },
    [dispatch],
  );

  useEffect(() => {
    void loadRatingRequest().then((id) => id && ask(id));
    return engagement.subscribeToInAppMessages((message) => {
      const { feed_type: feedType, order_id: id } = message.extras;
      // Other messages pass by without an impression or a stored request.
      if (feedType !== 'rating' || !id) return;
      engagement.logInAppMessageImpression(message);
      void saveRatingRequest(id);
      ask(id);
    });
  }, [ask]);

  // Runs again whenever one of the lists changes, so an id known before the orders are loaded is
  // matched later.
  useEffect(() => {
    if (!orderId) return;
    const placed = [...guestOrders, ...recentOrders, ...currentOrders].find(
      ({ order }) => order.orderId === orderId,
    );
    if (placed) dispatch(orderActions.updateRatedOrderAll(createRatingOrder(placed)));
  }, [dispatch, orderId, guestOrders, recentOrders, currentOrders]);

  return useCallback(() => {
    dispatch(AnalyticsAction.setShowRatingModal(false));
    dispatch(orderActions.updateRatedOrderAll(null));
    // Without this, the next change of an order list would put the rated order back into the
    // store.
    setOrderId(undefined);
    void forgetRatingRequest();
  }, [dispatch]);
}
