import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { OrderSetupRecord } from '@zor/common/domain/types/order';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { useRef } from 'react';

import { goBack, navigate } from '../../navigation/navigate';
import type { StackRoutes } from '../../navigation/routes';
import {
  commitOrderSetup,
  recordOfWizard,
  selectStoreAndFetchDataForChosenStore,
} from './confirmOrderSetup';
import { OrderErrorModal } from './header/OrderErrorModal';
import { OrderSetupFrame } from './sheet/OrderSetupFrame';
import { OrderSetupSheet } from './sheet/OrderSetupSheet';
import { useStoreOpenTime } from './useStoreOpenTime';
import { OrderSetupWizard } from './wizard/OrderSetupWizard';
import type { OrderSetupWizardState } from './wizard/wizardState';

/** Where the customer chooses restaurant, order type, time and address. */
export function OrderSetupContainer() {
  const store = useAppStore();
  const { params } = useRoute<RouteProp<StackRoutes, 'OrderSetup'>>();
  const isDeliveryOn = useFeatureIsOn(FeatureFlags.IN_APP_DELIVERY);
  const selectedStore = useAppSelector((state) => state.store.selectedStore);
  useStoreOpenTime();

  // A second tap on the closing screen would close the one behind it too.
  const isConfirmed = useRef(false);
  const handleOrderConfirmation = (record: OrderSetupRecord) => {
    if (isConfirmed.current) return;
    isConfirmed.current = true;
    commitOrderSetup(store, record);
    goBack();
    navigate(params?.confirmNavigatesTo ?? 'Menu');
  };
  const submitWizard = (state: OrderSetupWizardState) => {
    const record = recordOfWizard(state);
    if (!record || !state.ChosenStore) return;
    selectStoreAndFetchDataForChosenStore(store, record.orderCollectionType, state.ChosenStore);
    handleOrderConfirmation(record);
  };

  return (
    <>
      <OrderErrorModal />
      {isDeliveryOn && <OrderSetupWizard onSubmit={submitWizard} onCloseModal={goBack} />}
      {!isDeliveryOn && !selectedStore && <OrderSetupFrame />}
      {!isDeliveryOn && selectedStore && (
        <OrderSetupSheet
          key={selectedStore.id}
          store={selectedStore}
          onOrderConfirmClick={handleOrderConfirmation}
        />
      )}
    </>
  );
}
