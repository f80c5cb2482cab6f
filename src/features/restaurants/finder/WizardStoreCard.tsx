/*
 * Renders one restaurant as a card that can be pressed anywhere and reports the press through
 * `onPress`. The head is asked to show the distance itself, the address appears on request, and
 * the opening status is worked out anew at each render.
 */
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { StoreAddress } from '@zor/common/ui/restaurant/StoreAddress';
import { StoreHead } from '@zor/common/ui/restaurant/StoreHead';
import { StoreStatus } from '@zor/common/ui/restaurant/StoreStatus';

import { storeCardStyles } from './storeCardStyles';
import type { WizardStoreCardProps } from './wizardStoreCardProps';

export function WizardStoreCard({ store, onPress, showAddress }: WizardStoreCardProps) {
  return (
    <PressableOpacity onPress={onPress} style={storeCardStyles.card}>
      <StoreHead store={store} showDistanceText />
      {showAddress && <StoreAddress {...store} />}
      <StoreStatus {...openStatusOf(store)} />
    </PressableOpacity>
  );
}
