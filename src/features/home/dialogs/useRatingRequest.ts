import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { createRatingOrder } from '@zor/common/domain/order/placedOrders';
import { engagement } from '@zor/common/platform/engagement';
import { useCallback, useEffect, useState } from 'react';

import { forgetRatingRequest, loadRatingRequest, saveRatingRequest } from './ratingRequest';

/** Finds the order that is to be rated, now or once it is listed; the returned function ends it. */
export function useRatingRequest() {
  const dispatch = useAppDispatch();
  const [orderId, setOrderId] = useState<string>();
  const guestOrders = useAppSelector((state) => state.guest.orders);
  const { recentOrders, currentOrders } = useAppSelector((state) => state.order);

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
      if (feedType !== 'rating' || !id) return;
      engagement.logInAppMessageImpression(message);
      void saveRatingRequest(id);
      ask(id);
    });
  }, [ask]);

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
    setOrderId(undefined);
    void forgetRatingRequest();
  }, [dispatch]);
}
