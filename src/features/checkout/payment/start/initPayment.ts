import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { braintreeActions } from '@zor/common/data/braintree/slice';
import { isMethodStored } from '@zor/common/data/checkout/isMethodStored';
import { otherPaymentsUnderWay } from '@zor/common/data/checkout/settlePayments';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { HttpStatus } from '@zor/common/data/http/httpStatus';
import { isPaymentAwaited, orderTimeSelector } from '@zor/common/data/order/selectors';
import type { RootState } from '@zor/common/data/store/rootReducer';
import type { AppStore } from '@zor/common/data/store/store';
import { whenState } from '@zor/common/data/store/whenState';
import { getRegion, locales } from '@zor/common/domain/region';
import type { OrderResponse } from '@zor/common/domain/types/order';
import type { NativePaymentMethod, PaymentPayload } from '@zor/common/domain/types/payment';
import type { ThreeDSecureCheck } from '@zor/common/platform/payment';
import { t } from '@zor/common/texts';

import { passesSetupGate } from '../../setupGate';
import { confirmOrder } from './confirmOrder';
import { initBrainTree } from './initBrainTree';
import { appliedDollarsOf, partPaymentOf, payerOf } from './partPayment';
import { paymentSummary } from './paymentSummary';

interface PaymentChoice {
  /** The customer chose to pay with the saved method. */
  isExistingPayMethod: boolean;
  existingPayType?: NativePaymentMethod;
  /** The bank checks who pays; browsers only. */
  isSecured?: boolean;
}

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
async function mayPay(store: AppStore) {
  const { dispatch, getState } = store;
  const state = getState();
  const [other] = await otherPaymentsUnderWay(state, state.order.getOrderResponse?.orderId);
  if (!other) return true;
  const { orderId, amount } = other;
  dispatch(CheckoutAction.paymentInDoubt({ orderId, amount, stage: 'another' }));
  await whenState(store, ({ checkout }) => checkout.doubt?.stage !== 'another');
  return !!getState().checkout.isDoubtAccepted;
}

/** A missing one is asked for; when that fails, a dialog tells. */
async function fetchClientToken(store: AppStore, orderId: string) {
  const { dispatch, getState } = store;
  const { clientTokenResponse, getClientTokenLoading } = getState().checkout;
  if (!clientTokenResponse.clientToken && !getClientTokenLoading) {
    const storePaymentMethod = isMethodStored(getState());
    dispatch(CheckoutAction.getClientToken({ orderId, storePaymentMethod }));
  }
  await whenState(store, ({ checkout }) => !checkout.getClientTokenLoading);
  return getState().checkout.clientTokenResponse.clientToken;
}

/** A card or wallet, and the token that it was chosen with. */
type ChosenMethod = NativePaymentMethod & { clientToken: string };

/** Sends the checkout of the order as it is now, if it is still the one that was agreed to. */
async function checkOut(store: AppStore, agreed: OrderResponse, method?: ChosenMethod) {
  const { dispatch, getState } = store;
  if (isPaymentAwaited(getState())) return;
  dispatch(CheckoutAction.beginPayment(agreed.orderId));
  const order = await confirmOrder(store, agreed);
  if (!order) {
    dispatch(CheckoutAction.giveUpPayment());
    // A time that was chosen may have passed while the sheet was open.
    passesSetupGate(store);
    return;
  }
  if (method && order.orderId !== agreed.orderId) {
    // The card was chosen for an order that the back end has lost.
    dispatch(CheckoutAction.error({ statusCode: HttpStatus.NotFound }));
    return;
  }

  const state = getState();
  const payload: PaymentPayload = {
    id: order.orderId,
    customer: payerOf(state),
    payment: {
      ...(method && {
        braintree: {
          checkoutType: 0,
          nonce: method.nonce,
          amount: order.basket.total.toFixed(2),
          storeCard: isMethodStored(state),
          paymentToken: method.clientToken,
          bTAFT: method.deviceData,
        },
      }),
      ...partPaymentOf(state),
    },
    addCutlery: state.order.includeCutlery,
    clientPickUpTime: orderTimeSelector(state),
    async: true,
  };
  const { selectedStore } = state.store;
  if (method && selectedStore) {
    dispatch(
      braintreeActions.savePaymentPayload({ paymentPayload: payload, store: selectedStore }),
    );
  }
  const { initPaymentAuthorized, initPayment: initGuestPayment } = CheckoutAction;
  dispatch((state.login.isAuthSuccess ? initPaymentAuthorized : initGuestPayment)(payload));
}

/**
 * From a press on the pay button to the checkout. Ends once that is sent, or once the customer knows
 * why not. Whoever leaves the page before a card is chosen pays nothing.
 */
export async function initPayment(store: AppStore, choice: PaymentChoice, page?: AbortSignal) {
  const { dispatch, getState } = store;
  const agreed = getState().order.getOrderResponse;
  if (!agreed || isPaymentAwaited(getState()) || !(await mayPay(store))) return;
  const order = await confirmOrder(store, agreed);
  if (!order || page?.aborted) return;
  if (order.basket.total <= 0) {
    await checkOut(store, order);
    return;
  }

  const clientToken = await fetchClientToken(store, order.orderId);
  if (!clientToken || page?.aborted) return;
  const state = getState();
  const orderTotal = order.basket.total.toFixed(2);
  const method = await initBrainTree({
    merchantName: t('CheckoutPayment:storeLabel'),
    clientToken,
    items: paymentSummary(order, appliedDollarsOf(state)),
    orderTotal,
    currency: getRegion() === locales.AU ? 'AUD' : 'USD',
    isExistingPayMethod: choice.isExistingPayMethod,
    existingPayType: choice.existingPayType,
    ...(choice.isSecured && { threeDSecure: threeDSecureCheck(state, orderTotal) }),
  });
  if (!method) return;
  dispatch(AnalyticsAction.setPaymentType(method.type));
  await checkOut(store, order, { ...method, clientToken });
}
