import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { StoreAddress } from '@zor/common/ui/restaurant/StoreAddress';
import { StoreHead } from '@zor/common/ui/restaurant/StoreHead';
import { StoreStatus } from '@zor/common/ui/restaurant/StoreStatus';

import { storeCardStyles } from './storeCardStyles';

export interface WizardStoreCardProps {
  store: StoreRecord;
  onPress: () => void;
  showAddress: boolean;
}

export function WizardStoreCard({ store, onPress, showAddress }: WizardStoreCardProps) {
  return (
    <PressableOpacity onPress={onPress} style={storeCardStyles.card}>
      <StoreHead store={store} showDistanceText />
      {showAddress && <StoreAddress {...store} />}
      <StoreStatus {...openStatusOf(store)} />
    </PressableOpacity>
  );
}
