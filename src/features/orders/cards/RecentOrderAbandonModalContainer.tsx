import { useNavigation } from '@react-navigation/native';
import { abandonOrder } from '@zor/common/data/order/abandonOrder';
import { useAppStore } from '@zor/common/data/store/hooks';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';

import { navigate } from '../../../navigation/navigate';
import { RecentOrderAbandonModal } from './RecentOrderAbandonModal';
import { addToCart, keepForOrderSetup, trackAdding } from './reorder';

interface RecentOrderAbandonModalContainerProps {
  /** The order that is wanted again. */
  orderDetail: CheckoutResponse;
  isVisible: boolean;
  setAbandonModalVisible: (isVisible: boolean) => void;
}

/** Time for the dialog to close before the order set-up opens over the screen. */
const DIALOG_CLOSING_MS = 500;

/** Asks what becomes of the cart when an order is wanted again. */
export function RecentOrderAbandonModalContainer({
  orderDetail,
  isVisible,
  setAbandonModalVisible,
}: RecentOrderAbandonModalContainerProps) {
  const store = useAppStore();
  const navigation = useNavigation();
  const isDeliveryOn = useFeatureIsOn(FeatureFlags.IN_APP_DELIVERY);
  const isCoffeeLoyaltyOn = useFeatureIsOn(FeatureFlags.COFFEE_LOYALTY);
  const openOrderSetup = () => navigate('OrderSetup', { confirmNavigatesTo: 'Order' });

  const keepCart = () => {
    // A second tap would add everything twice.
    if (!navigation.isFocused()) return;
    setAbandonModalVisible(false);
    if (store.getState().store.selectedStore) {
      trackAdding();
      addToCart(store, orderDetail);
      if (isDeliveryOn) navigate('Order');
      else openOrderSetup();
    } else {
      keepForOrderSetup(store, orderDetail);
      if (isDeliveryOn) setTimeout(openOrderSetup, DIALOG_CLOSING_MS);
      else navigate('Restaurants', {});
    }
  };

  return (
    <RecentOrderAbandonModal
      isVisible={isVisible}
      setAbandonModalVisible={setAbandonModalVisible}
      keepCart={keepCart}
      abandonOrder={() => {
        abandonOrder(store, isCoffeeLoyaltyOn);
        keepCart();
      }}
    />
  );
}
