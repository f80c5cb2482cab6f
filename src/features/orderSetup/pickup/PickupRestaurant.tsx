import { storeActions } from '@zor/common/data/restaurant/slice';
import { useAppDispatch, useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { getRegion } from '@zor/common/domain/region';
import { LookAroundPreviewComponent } from '@zor/common/ui/map/LookAroundPreviewComponent';
import { useEffect } from 'react';

import { WizardRestaurants, WizardStoreDetails } from '../../restaurants';
import type { StepProps } from '../wizard/stepProps';

export function PickupRestaurantConfirm({ state, onNext, onBack }: StepProps) {
  const { ChosenStore: store } = state;
  const { dispatch, getState } = useAppStore();
  useEffect(
    () => () => {
      // What the finder had to say ends with the choice of the restaurant.
      if (!getState().store.error) dispatch(userActions.setMessageToast(null));
    },
    [dispatch, getState],
  );
  if (!store) return null;
  return (
    <WizardStoreDetails
      store={store}
      mapPreview={
        <LookAroundPreviewComponent
          latitude={Number(store.latitude)}
          longitude={Number(store.longitude)}
        />
      }
      handleOrderFromRestaurant={() => onNext({})}
      onChangeRestaurantClick={onBack}
    />
  );
}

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
