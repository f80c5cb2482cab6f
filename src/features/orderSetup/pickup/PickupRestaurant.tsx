import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getRegion } from '@zor/common/domain/region';
import { useEffect } from 'react';

import { WizardRestaurants } from '../../restaurants';
import type { StepProps } from '../wizard/stepProps';

/** The finder, nearest restaurants first when the customer has shared a position. */
export function PickupRestaurant({ onNext }: StepProps) {
  const dispatch = useAppDispatch();
  const { locationPermissionGranted, location } = useAppSelector((state) => state.user);
  const hasStores = useAppSelector((state) => state.store.stores.length > 0);
  useEffect(() => {
    if (!hasStores || !locationPermissionGranted || !location) return;
    dispatch(storeActions.sortStoresByDistance({ ...location, version: getRegion() }));
  }, [dispatch, hasStores, locationPermissionGranted, location]);
  return <WizardRestaurants handleSetStore={(ChosenStore) => onNext({ ChosenStore })} />;
}
