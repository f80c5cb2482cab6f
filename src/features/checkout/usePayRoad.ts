import { useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';

import { isOrderInStep } from './cart/orderState';
import type { PayRoad, PayRoadCart } from './payRoad';
import { sendOrderAgain } from './sendOrderAgain';

/** From a press on the pay button to the placed order. */
export function usePayRoad({ isDeliveryCheckout, showDeliveryCheckout }: PayRoadCart): PayRoad {
  const store = useAppStore();
  const orderNow = () => {
    const state = store.getState();
    const isDelivery = state.order.orderCollectionType === CollectionType.DELIVERY;
    // The total of an order that lacks the latest changes must not be paid.
    if (!isOrderInStep(state)) sendOrderAgain(store);
    else if (isDelivery && !isDeliveryCheckout) showDeliveryCheckout();
  };
  return { orderNow, isCheckingLastPayment: false };
}
