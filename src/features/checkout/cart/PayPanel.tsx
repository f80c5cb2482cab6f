/*
 * Collects what OrderButton needs from three sources: the login and order state in the store, the
 * payment flow, and the caller's props. It holds no state itself. A press comes back through
 * orderNow, which asks the caller first and then hands over to the payment flow.
 */
import { isOrderInStep, orderErrorSelector } from '@zor/common/data/order/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';

import type { PayFlow } from '../payFlow';
import { OrderButton } from '../payment/buttons/OrderButton';
import { hasInvalidProducts } from './orderAlerts';

interface PayPanelProps {
  payFlow: PayFlow;
  isBusy: boolean;
  isDeliveryCheckout: boolean;
  /** Asked at each press. */
  isReadyToPay: () => boolean;
}

/** Gives the pay buttons what they show of the order. */
export function PayPanel({ payFlow, isBusy, isDeliveryCheckout, isReadyToPay }: PayPanelProps) {
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { getOrderResponse: order, orderCollectionType } = useAppSelector((state) => state.order);
  const orderError = useAppSelector(orderErrorSelector);
  const isInStep = useAppSelector(isOrderInStep);

  // A total below zero is shown as 0, and so is the total while the order is out of step or
  // absent: -2 becomes 0, and 12.5 stays 12.5 only when in step.
  return (
    <OrderButton
      getOrderLoading={isBusy}
      isLoggedIn={isSignedIn}
      previousPayMethod={payFlow.previousPayMethod}
      {...payFlow.savePayment}
      orderError={orderError}
      basketError={!!order?.errors?.length}
      hasOrderInvalidProducts={hasInvalidProducts(order)}
      // The total of an order that lacks the latest changes is no longer the customer's.
      total={(isInStep && order && Math.max(order.basket.total, 0)) || 0}
      isDelivery={orderCollectionType === CollectionType.DELIVERY}
      isDeliveryCheckout={isDeliveryCheckout}
      orderNow={(isExistingPayMethod) => {
        // When the answer is no, the press ends here and the payment flow never hears of it.
        if (isReadyToPay()) payFlow.orderNow(isExistingPayMethod);
      }}
    />
  );
}
