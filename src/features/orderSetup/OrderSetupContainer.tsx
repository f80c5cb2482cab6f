/*
 * Chooses which order set-up the customer sees and carries the confirmed result into the store and
 * on to the next screen. With delivery switched on, the wizard collects everything; otherwise the
 * sheet serves the selected restaurant, or a bare frame stands in while none is selected. Both
 * forms end in handleOrderConfirmation, which acts once in the life of the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { OrderSetupRecord } from '@zor/common/domain/types/order';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { monitoring } from '@zor/common/platform/monitoring';
import { useRef } from 'react';

import { goBack, navigate } from '../../navigation/navigate';
import type { StackRoutes } from '../../navigation/routes';
import { commitOrderSetup, deliverySetupOf } from './commitOrderSetup';
import { OrderErrorModal } from './header/OrderErrorModal';
import { OrderSetupFrame } from './sheet/OrderSetupFrame';
import { OrderSetupSheet } from './sheet/OrderSetupSheet';
import { useStoreOpenTime } from './useStoreOpenTime';
import { OrderSetupWizard } from './wizard/OrderSetupWizard';

/** Where the customer chooses restaurant, order type, time and address. */
export function OrderSetupContainer() {
  const store = useAppStore();
  const { params } = useRoute<RouteProp<StackRoutes, 'OrderSetup'>>();
  const isDeliveryOn = useFeatureIsOn(FeatureFlags.IN_APP_DELIVERY);
  const selectedStore = useAppSelector((state) => state.store.selectedStore);
  useStoreOpenTime();

  // A second tap on the closing screen would close the one behind it too.
  const isConfirmed = useRef(false);
  const handleOrderConfirmation = (restaurant: StoreRecord, record: OrderSetupRecord) => {
    // A ref changes at once, without waiting for a render, so a second tap in the same frame
    // already sees it.
    if (isConfirmed.current) return;
    isConfirmed.current = true;
    commitOrderSetup(store, restaurant, record);
    // This screen is closed before the next one is opened, so it doesn't stay in the stack under
    // the target. Without a confirmNavigatesTo parameter the target is Menu.
    goBack();
    navigate(params?.confirmNavigatesTo ?? 'Menu');
  };
  const confirmWizard = (restaurant?: StoreRecord, record?: OrderSetupRecord) => {
    // A delivery record is always built, but PickupDetails and ChosenStore can be absent.
    // Returning here leaves isConfirmed false, so a later, complete submit still works.
    if (!record || !restaurant) return;
    const { name } = restaurant;
    monitoring.addAction('Call setStore from the OrderSetup container', { store: name });
    handleOrderConfirmation(restaurant, record);
  };

  return (
    <>
      <OrderErrorModal />
      {isDeliveryOn && (
        <OrderSetupWizard
          onSubmitDelivery={(state) => confirmWizard(state.ChosenStore, deliverySetupOf(state))}
          onSubmitPickup={(state) => confirmWizard(state.ChosenStore, state.PickupDetails)}
          onCloseModal={goBack}
        />
      )}
      {!isDeliveryOn && !selectedStore && <OrderSetupFrame />}
      {!isDeliveryOn && selectedStore && (
        <OrderSetupSheet
          key={selectedStore.id}
          store={selectedStore}
          onOrderConfirmClick={(record) => handleOrderConfirmation(selectedStore, record)}
        />
      )}
    </>
  );
}
