import { selectIsDelivery } from '@zor/common/data/order/selectors';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useRef } from 'react';

import { navigate } from '../../../../navigation/navigate';
import { isOrderInStep } from '@zor/common/data/order/orderState';
import type { PayFlow, PayFlowCart } from '../../payFlow';
import { sendOrderAgain } from '@zor/common/data/order/sendOrderAgain';
import { useSavePayment } from '../buttons/useSavePayment';
import { PaymentDialogs } from '../PaymentDialogs';
import { useInitPayment } from '../start/useInitPayment';
import { FreshFoodWarningModal } from './FreshFoodWarningModal';
import { RewardWarningModal } from './RewardWarningModal';
import { useLastPayment } from './useLastPayment';
import { usePayWarnings } from './usePayWarnings';

const DOUBLE_TAP_MS = 500;

/** From a press on the pay button to the placed order. */
export function usePayFlow({ isDeliveryCheckout, showDeliveryCheckout }: PayFlowCart): PayFlow {
  const store = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const isDelivery = useAppSelector(selectIsDelivery);
  const paysHere = isDeliveryCheckout || !isDelivery;
  const { lastMethod, isCheckingLastPayment } = useLastPayment();
  const savePayment = useSavePayment();
  const initPayment = useInitPayment(lastMethod);
  const warnings = usePayWarnings();

  const checkoutShownAt = useRef(0);
  const showCheckout = () => {
    checkoutShownAt.current = Date.now();
    showDeliveryCheckout();
  };

  const orderNow = (isExistingPayMethod: boolean) => {
    // The second tap on the button that opened the checkout must not pay.
    if (Date.now() - checkoutShownAt.current < DOUBLE_TAP_MS) return;
    const state = store.getState();
    // The total of an order that lacks the latest changes must not be paid.
    if (!isOrderInStep(state)) sendOrderAgain(store);
    else if (!paysHere) showCheckout();
    else if (warnings.warn()) return;
    else if (isSignedIn || isDeliveryCheckout) void initPayment(isExistingPayMethod);
    else navigate('GuestDetail');
  };
  return {
    orderNow,
    previousPayMethod: savePayment.isSavePayment && paysHere ? lastMethod : undefined,
    savePayment,
    isCheckingLastPayment,
    dialogs: (
      <>
        <FreshFoodWarningModal {...warnings.freshFood} />
        <RewardWarningModal {...warnings.reward} />
        <PaymentDialogs />
      </>
    ),
  };
}
