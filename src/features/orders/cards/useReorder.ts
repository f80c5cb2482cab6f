import { useNavigation, useRoute } from '@react-navigation/native';
import { useAppStore } from '@zor/common/data/store/hooks';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';

import { navigate } from '../../../navigation/navigate';
import { usePageQuestion } from '../../../navigation/usePageQuestion';
import { addToCart, keepForOrderSetup, trackAdding, trackReorder } from './reorder';

interface ReorderReport {
  /** What the order cost, for the report. */
  total: number;
  reportsAdding?: boolean;
}

/** Orders the same again. A cart that holds something else is asked about first. */
export function useReorder(
  placed: CheckoutResponse,
  { total, reportsAdding = false }: ReorderReport,
) {
  const store = useAppStore();
  const navigation = useNavigation();
  const { name: source } = useRoute();
  const isDeliveryOn = useFeatureIsOn(FeatureFlags.IN_APP_DELIVERY);
  const [isAbandonModalVisible, setAbandonModalVisible] = usePageQuestion();

  const reorder = () => {
    // A second tap while the next screen opens would add everything twice.
    if (!navigation.isFocused()) return;
    const state = store.getState();
    trackReorder(placed, total);
    if (state.cart.items.length > 0) {
      setAbandonModalVisible(true);
    } else if (state.menu.menuStructure && state.store.selectedStore) {
      addToCart(store, placed, source);
      if (reportsAdding) trackAdding();
      navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
    } else {
      keepForOrderSetup(store, placed);
      if (isDeliveryOn) navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
      else navigate('Restaurants', {});
    }
  };

  return { reorder, isAbandonModalVisible, setAbandonModalVisible };
}
