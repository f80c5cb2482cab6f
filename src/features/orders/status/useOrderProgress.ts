import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useCallback, useEffect, useReducer } from 'react';

import { useInterval } from '../../../navigation/useInterval';
import { followStatus, unknownProgress } from './orderProgress';
import { useIsWatched } from './useIsWatched';

/** Asks how far the order has come until there is nothing more to come. */
export function useOrderProgress(orderId: string) {
  const { dispatch, getState } = useAppStore();
  const isWatched = useIsWatched();
  const answer = useAppSelector((state) => state.order.orderStatus);
  const [progress, follow] = useReducer(followStatus, unknownProgress);
  const isFinished = progress.pollDelay === null;

  useEffect(() => {
    if (answer && String(answer.orderId) === orderId) follow(answer);
  }, [answer, orderId]);

  const ask = useCallback(() => {
    // A new question drops the answer to the one before: a slow back end would never get through.
    if (!getState().order.getOrderLoading) dispatch(orderActions.getOrderStatus({ orderId }));
  }, [dispatch, getState, orderId]);

  useEffect(() => {
    if (isWatched && !isFinished) ask();
  }, [isWatched, isFinished, ask]);
  useInterval(ask, isWatched ? progress.pollDelay : null);

  return progress;
}
