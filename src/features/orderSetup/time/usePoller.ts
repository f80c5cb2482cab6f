import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { ORDER_TIME_TIMER_DELAY } from '@zor/common/domain/restaurant/constants';
import { appState } from '@zor/common/platform/appState';
import { useCallback, useEffect } from 'react';

/**
 * Keeps a restaurant's order times fresh while the app is in front; without an id it rests. Gives the
 * way to ask for them at once.
 */
export function usePoller(storeId: number | undefined, basketValue: number) {
  const dispatch = useAppDispatch();
  const ask = useCallback(() => {
    if (storeId === undefined) return;
    dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId, basketValue }));
  }, [dispatch, storeId, basketValue]);

  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const start = () => {
      clearInterval(timer);
      ask();
      timer = setInterval(ask, ORDER_TIME_TIMER_DELAY);
    };
    start();
    const unsubscribe = appState.subscribe((state) => {
      if (state === 'active') start();
      else clearInterval(timer);
    });
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [ask]);

  return ask;
}
