/*
 * Builds the payment request for an order from the state of the store, with a fixed customer whose
 * email address gives way to that of the profile.
 */
import { orderTimeSelector } from '@zor/common/data/order/selectors';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { PaymentPayload } from '@zor/common/domain/types/payment';

/** Pays the open order as it stands, with the chosen reward and loyalty dollars. */
export const paymentFor = (state: RootState, nonce = 'nonce-1'): PaymentPayload => {
  const { order, checkout, loyalty, user } = state;
  // An order must have been answered already; without one this line throws.
  const { orderId, basket, zorDollars } = order.getOrderResponse!;
  // Zero or no dollars leave zorDollar out of the payment, while 5 adds it with the amount 5. The
  // total, by contrast, goes as text: 12.5 becomes "12.50".
  const dollars = zorDollars?.applied;
  return {
    id: orderId,
    customer: {
      firstName: 'Bo',
      lastName: 'Ray',
      emailAddress: user.profile?.email ?? 'bo@example.com',
      phoneNumber: '+61491570006',
    },
    payment: {
      braintree: {
        checkoutType: 0,
        nonce,
        amount: basket.total.toFixed(2),
        storeCard: false,
        paymentToken: checkout.clientTokenResponse.clientToken,
        bTAFT: '',
      },
      ...(loyalty.activeReward && { coupon: { code: loyalty.activeReward.userCouponCode } }),
      ...(dollars && { zorDollar: { cardNumber: '', amount: dollars } }),
    },
    addCutlery: false,
    clientPickUpTime: orderTimeSelector(state),
    async: true,
  };
};
