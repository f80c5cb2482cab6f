import { useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { LookAroundPreview } from '@zor/common/ui/map/LookAroundPreview';
import { useEffect } from 'react';

import { WizardStoreDetails } from '../../restaurants';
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
        <LookAroundPreview latitude={Number(store.latitude)} longitude={Number(store.longitude)} />
      }
      handleOrderFromRestaurant={() => onNext({})}
      onChangeRestaurantClick={onBack}
    />
  );
}
