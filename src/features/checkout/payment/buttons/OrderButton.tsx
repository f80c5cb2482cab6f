/*
 * Decides from the login, the kind of order and its faults whether the customer can pay right
 * here. If so and a saved method exists, two buttons offer that method or another one; otherwise
 * there is a single order button, with the save switch above it when paying here. The choice
 * reaches the caller as the flag of orderNow.
 */
import { getStatusCode } from '@zor/common/data/http/httpStatus';
import { showOrderError } from '@zor/common/domain/order/openOrder';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { PrimaryYellowButton } from '@zor/common/ui/buttons/PrimaryYellowButton';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { OrderButtonProps } from '../../payFlow';
import { isWallet } from '../start/initBrainTree';
import { SavePaymentFooter } from './SavePaymentFooter';

/**
 * A collection order has one label throughout, while a delivery is reviewed in the cart first and
 * paid at the checkout.
 */
const labelOf = ({ isDelivery, isDeliveryCheckout }: OrderButtonProps) => {
  if (!isDelivery) return t('CheckoutPayment:orderBtnLabel');
  return isDeliveryCheckout
    ? t('CheckoutPayment:orderAndPayButton')
    : t('CheckoutPayment:reviewOrderButton');
};

/**
 * A fault of the basket blocks at once; otherwise the status of the order error and the unsold
 * products decide together.
 */
const isBlocked = ({ orderError, hasOrderInvalidProducts, basketError }: OrderButtonProps) =>
  basketError || showOrderError(getStatusCode(orderError?.statusCode), hasOrderInvalidProducts);

/**
 * Rendered by OrderButton once it knows that a saved method exists and payment is allowed. While
 * the order is changing, the first button shows its loading state and the second is left out, so
 * no other payment can be started from here.
 */
function SavedMethodButtons(props: OrderButtonProps) {
  const { previousPayMethod: method, getOrderLoading: isBusy, total, orderNow } = props;
  // For example, 'american_express' becomes 'AMERICAN EXPRESS' for the label.
  const prevPaymentMethod = method?.type.toUpperCase().replace('_', ' ');
  // The makers of the wallets allow their names on their own buttons only.
  const label = isWallet(method)
    ? t('CheckoutPayment:payNowButton')
    : t('CheckoutPayment:previousPayButton', { prevPaymentMethod });
  return (
    <>
      <PrimaryBlackButton
        border
        roundedBorder
        buttonName={label}
        price={total}
        loading={isBusy}
        testId="pay-with-existing-button"
        onClick={() => orderNow(true)}
      />
      {!isBusy && (
        <PrimaryYellowButton
          buttonName={t('CheckoutPayment:paymentOptionButton')}
          testId="payment-option-button"
          onClick={() => orderNow(false)}
        />
      )}
    </>
  );
}

/** The panel under the cart: every press on it goes on with the order. */
export function OrderButton(props: OrderButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const { isLoggedIn, isDelivery, isDeliveryCheckout } = props;
  const blocked = isBlocked(props);
  // A guest, a blocked order and a delivery still in the cart all fail this, so they get neither
  // the saved method nor the switch. A member's delivery passes once isDeliveryCheckout is true.
  const paysHere = isLoggedIn && !blocked && (!isDelivery || isDeliveryCheckout);
  const panel = [
    styles.panel,
    { paddingBottom: bottom + Spacing.Thin },
    isLoggedIn && { backgroundColor: Colors.yellow },
  ];
  if (paysHere && props.previousPayMethod) {
    return (
      <View style={panel}>
        <SavedMethodButtons {...props} />
      </View>
    );
  }
  // A blocked order also ends up here, even with a saved method, so that its one button can be
  // shown disabled. The flag is false because no saved method is used on this path.
  return (
    <View style={panel}>
      {paysHere && <SavePaymentFooter {...props} />}
      <PrimaryBlackButton
        border
        roundedBorder
        buttonName={labelOf(props)}
        price={props.total}
        loading={props.getOrderLoading}
        disable={blocked}
        testId="OrderNowButton"
        onClick={() => props.orderNow(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: Spacing.Thin,
    padding: Spacing.Thin,
    backgroundColor: Colors.white,
    boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.1)',
  },
});
