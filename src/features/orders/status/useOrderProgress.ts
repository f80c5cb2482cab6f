import { useNavigationState, useRoute } from '@react-navigation/native';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { CheckoutResponse, OrderStatusResponse } from '@zor/common/domain/types/order';
import { useCallback, useEffect, useReducer } from 'react';

import { pageInFrontOf } from '../../../navigation/pageInFront';
import { useIsAppActive } from '../../../navigation/useIsAppActive';
import { useInterval } from '../../../navigation/useInterval';
import { followStatus, unknownProgress } from './orderProgress';

/** Whether the customer sees the screen. */
function useIsWatched() {
  const { key } = useRoute();
  const isInFront = useNavigationState((state) => pageInFrontOf(state)?.key === key);
  return useIsAppActive() && isInFront;
}

/** What the order itself tells, for want of a newer answer. */
const statusOf = ({ order, orderCollectionType }: CheckoutResponse) => {
  const { orderProgressStatus } = order;
  const status = orderProgressStatus && { ...order, orderProgressStatus, orderCollectionType };
  return status satisfies OrderStatusResponse | undefined;
};

/** Asks how far the order has come until there is nothing more to come. */
export function useOrderProgress(placed: CheckoutResponse) {
  const { orderId } = placed.order;
  const { dispatch, getState } = useAppStore();
  const isWatched = useIsWatched();
  const { orderStatus: answer, placedOrdersError } = useAppSelector((state) => state.order);
  const [progress, follow] = useReducer(followStatus, unknownProgress);
  const isFinished = progress.pollDelay === null;
  const hasFailed = !!placedOrdersError;

  const latest = String(answer?.orderId) === orderId ? answer : null;
  const substitute = hasFailed && !progress.status ? statusOf(placed) : undefined;
  const status = latest ?? substitute;
  useEffect(() => {
    if (status) follow(status);
  }, [status]);

  const ask = useCallback(() => {
    // A new question drops the answer to the one before: a slow back end would never get through.
    if (getState().order.askedStatusId !== orderId) {
      dispatch(orderActions.getOrderStatus({ orderId }));
    }
  }, [dispatch, getState, orderId]);

  useEffect(() => {
    if (isWatched && !isFinished) ask();
  }, [isWatched, isFinished, ask]);
  useInterval(ask, isWatched ? progress.pollDelay : null);

  return { ...progress, hasFailed };
}
