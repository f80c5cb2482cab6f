import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import { useEffect } from 'react';

/** Works out whether the selected restaurant is open, each time another one is selected. */
export function useStoreOpenTime() {
  const dispatch = useAppDispatch();
  const store = useAppSelector((state) => state.store.selectedStore);
  useEffect(() => {
    if (store) dispatch(storeActions.setStoreOpenTime(openStatusOf(store)));
  }, [dispatch, store]);
}
