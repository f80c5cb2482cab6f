import { useIsFocused } from '@react-navigation/native';

import { CheckoutErrorModal } from './errors/CheckoutErrorModal';
import { PaymentSheet } from './sheet/PaymentSheet';

/** On the screen in sight only: the cart stays open under the guest's details. */
export const PaymentDialogs = () =>
  useIsFocused() && (
    <>
      <CheckoutErrorModal />
      <PaymentSheet />
    </>
  );
