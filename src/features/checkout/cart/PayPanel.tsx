import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';

import { OrderButton } from '../OrderButton';
import type { PayRoad } from '../payRoad';
import { hasInvalidProducts } from './orderAlerts';
import { orderErrorSelector } from './orderState';

export interface PayPanelProps {
  payRoad: PayRoad;
  isBusy: boolean;
  isDeliveryCheckout: boolean;
  /** Asked at each press. */
  isReadyToPay: () => boolean;
}

/** Gives the pay buttons what they show of the order. */
export function PayPanel({ payRoad, isBusy, isDeliveryCheckout, isReadyToPay }: PayPanelProps) {
  const { dispatch, getState } = useAppStore();
  const isSavePayment = useAppSelector((state) => state.checkout.isSavePayment);
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { getOrderResponse: order, orderCollectionType } = useAppSelector((state) => state.order);
  const orderError = useAppSelector(orderErrorSelector);

  const toggleSavePayment = () => {
    const orderId = getState().order.getOrderResponse?.orderId;
    if (orderId) {
      dispatch(CheckoutAction.getClientToken({ orderId, storePaymentMethod: !isSavePayment }));
    }
    dispatch(CheckoutAction.toggleSavePayment());
  };

  return (
    <OrderButton
      getOrderLoading={isBusy}
      isLoggedIn={isSignedIn}
      previousPayMethod={isSavePayment ? payRoad.previousPayMethod : undefined}
      isSavePayment={isSavePayment}
      onSavePaymentMethod={toggleSavePayment}
      orderError={orderError}
      basketError={!!order?.errors?.length}
      hasOrderInvalidProducts={hasInvalidProducts(order)}
      total={order?.basket.total ?? 0}
      isDelivery={orderCollectionType === CollectionType.DELIVERY}
      isDeliveryCheckout={isDeliveryCheckout}
      orderNow={(isExistingPayMethod) => {
        if (isReadyToPay()) payRoad.orderNow(isExistingPayMethod);
      }}
    />
  );
}
