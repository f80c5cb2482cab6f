/*
 * Shows one restaurant of a delivery search as a card with its opening status, its delivery terms
 * and a button to select it. The card holds no state and reports the tap without an argument, so
 * the caller has to bind the result it belongs to.
 */
import type { DeliveringRestaurant } from '@zor/common/data/delivery/api';
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import { t } from '@zor/common/texts';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { StoreDeliveryInfo, StoreHead, StoreStatus } from '@zor/common/ui/restaurant';
import { View } from 'react-native';

import { OrderSetupWizardStyles as styles } from '../wizard/orderSetupWizardStyles';

export interface DeliveryStoreDetailsProps {
  searchResult: DeliveringRestaurant;
  onSelectStore: () => void;
}

export function DeliveryStoreDetails({ searchResult, onSelectStore }: DeliveryStoreDetailsProps) {
  const { store } = searchResult;
  // The opening status is worked out anew on each render and is not kept, so it is as old as the
  // last render.
  return (
    <View style={styles.card}>
      <StoreHead store={store} />
      <StoreStatus {...openStatusOf(store)} />
      <StoreDeliveryInfo searchResult={searchResult} basicInfo={false} />
      <SecondaryButton
        buttonName={t('OrderManagement:selectRestaurant').toUpperCase()}
        onClick={onSelectStore}
      />
    </View>
  );
}
