import { backEndTime } from '@zor/common/data/restaurant/selectors';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import { useEffect } from 'react';

/** Keeps up whether the selected restaurant is open: its order times are asked for every minute. */
export function useStoreOpenTime() {
  const dispatch = useAppDispatch();
  const store = useAppSelector((state) => state.store.selectedStore);
  const orderTimes = useAppSelector((state) => state.store.storeOrderTimeSlots);
  useEffect(() => {
    if (store)
      dispatch(storeActions.setStoreOpenTime(openStatusOf(store, backEndTime(orderTimes))));
  }, [dispatch, store, orderTimes]);
}
