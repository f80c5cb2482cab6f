import { MenuActions } from '@zor/common/data/menu/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType, getMenuChannelId } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { FlyingBurrito } from '@zor/common/ui/loading/FlyingBurrito';
import { useCallback, useEffect } from 'react';

import { Divider } from '../Divider';
import type { OrderSetupFormData } from '../form/formData';
import { OrderSetupSheetContent } from '../form/OrderSetupSheetContent';
import { startChoices } from '../form/startChoices';
import { useFormOffer } from '../form/useFormOffer';
import { useOrderSetupForm } from '../form/useOrderSetupForm';
import { OrderSetupFrame } from './OrderSetupFrame';

interface OrderSetupSheetProps {
  store: StoreRecord;
  onOrderConfirmClick: (data: OrderSetupFormData) => void;
}

/** Sets up a pickup or a table at the selected restaurant. */
export function OrderSetupSheet({ store, onOrderConfirmClick }: OrderSetupSheetProps) {
  const appStore = useAppStore();
  const { menuStructure, loading, error } = useAppSelector((state) => state.menu);
  const { offer, areTimesLoading, timesError, reloadTimes } = useFormOffer(store, menuStructure);
  const form = useOrderSetupForm(offer, startChoices(appStore.getState()), onOrderConfirmClick);
  const { data } = form;

  const storeId = store.id;
  const channelId = getMenuChannelId(CollectionType.PICK_UP);
  const loadMenu = useCallback(
    () => appStore.dispatch(MenuActions.getMenuStructure({ storeId, channelId })),
    [appStore, storeId, channelId],
  );
  useEffect(() => {
    const { menu } = appStore.getState();
    if (!menu.menuStructure && !menu.loading) loadMenu();
  }, [appStore, loadMenu]);

  const failure = error ?? timesError;
  const isLoading = loading || areTimesLoading;
  const isTable = form.orderCollectionType === CollectionType.TABLE_SERVICE;
  return (
    <OrderSetupFrame
      footer={
        !isTable && (
          <PrimaryBlackButton
            border
            applySafeArea
            testId="OrderSetupConfirmButtonWrapper"
            buttonName={t('OrderManagement:confirmButton')}
            disable={!data || !!failure}
            loading={isLoading}
            onClick={() => data && onOrderConfirmClick(data)}
          />
        )
      }
    >
      <Divider />
      {!loading && areTimesLoading && <FlyingBurrito />}
      {!isLoading && failure && (
        <ErrorView message={failure.message} onTryAgain={error ? loadMenu : reloadTimes} />
      )}
      {!isLoading && !failure && <OrderSetupSheetContent form={form} />}
    </OrderSetupFrame>
  );
}
