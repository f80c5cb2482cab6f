import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { braintreeActions } from '@zor/common/data/braintree/slice';
import { isMethodStored } from '@zor/common/data/checkout/isMethodStored';
import { otherPaymentsUnderWay } from '@zor/common/data/checkout/settlePayments';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { isOrderInStep } from '@zor/common/data/order/orderState';
import { basketValueSelector, orderTimeSelector } from '@zor/common/data/order/selectors';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { AppStore } from '@zor/common/data/store/store';
import { getRegion, locales } from '@zor/common/domain/region';
import type { NativePaymentMethod, PaymentPayload } from '@zor/common/domain/types/payment';
import type { ThreeDSecureCheck } from '@zor/common/platform/payment';
import { t } from '@zor/common/texts';

import { initBrainTree } from './initBrainTree';
import { appliedDollarsOf, partPaymentOf, payerOf } from './partPayment';
import { paymentSummary } from './paymentSummary';

export interface PaymentChoice {
  /** The customer chose to pay with the saved method. */
  isExistingPayMethod: boolean;
  existingPayType?: NativePaymentMethod;
  /** The bank checks who pays; browsers only. */
  isSecured?: boolean;
}

const canPay = (state: RootState) => {
  const { checkout, order } = state;
  return (
    isOrderInStep(state) &&
    !order.updateOrderLoading &&
    !checkout.getClientTokenLoading &&
    !checkout.loading
  );
};

const checkout = ({ dispatch, getState }: AppStore, payload: PaymentPayload) => {
  const { login } = getState();
  const pay = login.isAuthSuccess
    ? CheckoutAction.initPaymentAuthorized
    : CheckoutAction.initPayment;
  dispatch(pay({ ...payload, async: true }));
};

function threeDSecureCheck(state: RootState, amount: string): ThreeDSecureCheck {
  const { firstName, lastName, emailAddress, phoneNumber } = payerOf(state);
  const { selectedStore } = state.store;
  return {
    amount,
    email: emailAddress,
    mobilePhoneNumber: phoneNumber,
    challengeRequested: true,
    billingAddress: {
      givenName: firstName,
      surname: lastName,
      phoneNumber,
      streetAddress: selectedStore?.address1,
      postalCode: selectedStore?.postCode,
    },
  };
}

/** While the outcome of another payment is unknown, the customer decides whether to pay again. */
async function mayPay({ dispatch, getState, subscribe }: AppStore) {
  const state = getState();
  const [other] = await otherPaymentsUnderWay(state, state.order.getOrderResponse?.orderId);
  if (!other) return true;
  const { orderId, amount } = other;
  dispatch(CheckoutAction.paymentInDoubt({ orderId, amount, stage: 'another' }));
  return new Promise<boolean>((resolve) => {
    const unsubscribe = subscribe(() => {
      const { doubt, isDoubtAccepted } = getState().checkout;
      if (doubt?.stage === 'another') return;
      unsubscribe();
      resolve(!!isDoubtAccepted);
    });
  });
}

/** From the order as it stands to its checkout. Ends once the payment has begun or was given up. */
export async function initPayment(store: AppStore, choice: PaymentChoice) {
  const { dispatch, getState } = store;
  if (!(await mayPay(store))) return;
  const state = getState();
  const order = state.order.getOrderResponse;
  if (!order || !canPay(state)) return;

  const { selectedStore } = state.store;
  const { orderTime } = state.order;
  if (selectedStore && orderTime && orderTime < Date.now()) {
    // With fresh slots the set-up's header moves the order and tells the customer.
    const request = { storeId: selectedStore.id, basketValue: basketValueSelector(state) };
    dispatch(storeActions.setStoreOrderTimeslotsAndOffset(request));
    return;
  }

  const { orderId, basket } = order;
  const customer = payerOf(state);
  const partPayment = partPaymentOf(state);
  const { includeCutlery } = state.order;
  const clientPickUpTime = orderTimeSelector(state);
  if (basket.total <= 0) {
    const payload = { id: orderId, customer, payment: partPayment, clientPickUpTime };
    checkout(store, { ...payload, addCutlery: includeCutlery });
    return;
  }

  const { clientToken } = state.checkout.clientTokenResponse;
  const isSavePayment = isMethodStored(state);
  if (!clientToken) {
    dispatch(CheckoutAction.getClientToken({ orderId, storePaymentMethod: isSavePayment }));
    return;
  }
  const orderTotal = basket.total.toFixed(2);
  await initBrainTree({
    merchantName: t('CheckoutPayment:storeLabel'),
    clientToken,
    items: paymentSummary(order, appliedDollarsOf(state)),
    orderTotal,
    currency: getRegion() === locales.AU ? 'AUD' : 'USD',
    customer,
    orderId,
    isExistingPayMethod: choice.isExistingPayMethod,
    existingPayType: choice.existingPayType,
    isSavePayment,
    partPayment,
    includeCutlery,
    clientPickUpTime,
    ...(choice.isSecured && { threeDSecure: threeDSecureCheck(state, orderTotal) }),
    analyticsPaymentType: (type) => dispatch(AnalyticsAction.setPaymentType(type)),
    initPayment: (paymentPayload) => {
      const current = getState();
      const open = current.order.getOrderResponse;
      // The customer has agreed to this order and this price only.
      const isSameOrder = open?.orderId === orderId && open.basket.total === basket.total;
      if (!isSameOrder || !canPay(current)) return;
      if (selectedStore) {
        dispatch(braintreeActions.savePaymentPayload({ paymentPayload, store: selectedStore }));
      }
      checkout(store, paymentPayload);
    },
  });
}
