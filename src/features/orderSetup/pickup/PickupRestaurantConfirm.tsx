import { LookAroundPreview } from '@zor/common/ui/map/LookAroundPreview';

import { WizardStoreDetails } from '../../restaurants';
import type { StepProps } from '../wizard/stepProps';

export function PickupRestaurantConfirm({ state, onNext, onBack }: StepProps) {
  const { ChosenStore: store } = state;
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
