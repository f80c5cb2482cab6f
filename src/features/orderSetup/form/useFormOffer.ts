import { useIsFocused } from '@react-navigation/native';
import { basketValueSelector } from '@zor/common/data/order/selectors';
import { orderTimeSlotsOf } from '@zor/common/data/restaurant/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { useMemo } from 'react';

import { usePoller } from '../time/usePoller';
import { offerOf } from './formOffer';

/** What a restaurant offers, kept fresh while the screen is in front. */
export function useFormOffer(store: StoreRecord, menu?: MenuStructure) {
  const isFocused = useIsFocused();
  const basketValue = useAppSelector(basketValueSelector);
  const allSlots = useAppSelector((state) => state.store.storeOrderTimeSlots);
  const reloadTimes = usePoller(isFocused ? store.id : undefined, basketValue);

  const offer = useMemo(
    () => offerOf(store, orderTimeSlotsOf(allSlots, store.id), menu),
    [store, allSlots, menu],
  );
  const { storeId, storeOrderTimesLoading, storeOrderTimeSlotsError } = allSlots;
  const areTimesMissing = storeId !== store.id;
  const hasFailed = !storeOrderTimesLoading && !!storeOrderTimeSlotsError;
  return {
    offer,
    areTimesLoading: areTimesMissing && !hasFailed,
    reloadTimes,
    timesError: areTimesMissing && hasFailed ? storeOrderTimeSlotsError : undefined,
  };
}
