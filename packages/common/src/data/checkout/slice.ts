import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { CheckoutResponse, OrderStatusResponse } from '../../domain/types/order';
import type { ClientTokenResponse, PaymentPayload } from '../../domain/types/payment';
import { cartActions } from '../cart/slice';

/** What the customer is told of a payment whose outcome does not come at once. */
export interface PaymentDoubt {
  orderId: string;
  amount: number;
  /** "another" asks before a second order is paid. */
  stage: 'confirming' | 'unconfirmed' | 'notPlaced' | 'another';
}

export interface CheckoutState {
  error?: ApiErrorResponse | null;
  clientTokenResponse: ClientTokenResponse;
  /** A checkout runs: read from `paidOrderId`. */
  loading: boolean;
  /** The order that is being paid: from the chosen card to the checkout's answer. */
  paidOrderId?: string;
  /** The order that the cart was last paid as, until the cart is emptied. */
  cartPaidAs?: string;
  /** The order of an earlier checkout, while the customer waits to hear what became of it. */
  askedOrderId?: string;
  /** The order whose payment was refused, until the customer has read why. */
  refusedOrderId?: string;
  /** The placed order: the checkout's answer, or one loaded for its details. */
  paymentResponse: CheckoutResponse | null;
  paymentSuccess: boolean;
  getClientTokenLoading: boolean;
  isSavePayment: boolean;
  /** By the profile or by the member's press: no later profile changes it in this session. */
  isSavePaymentDecided?: boolean;
  hasUnexpectedError: boolean;
  doubt?: PaymentDoubt | null;
  /** The customer wants to pay although another payment is still open. */
  isDoubtAccepted?: boolean;
}

export interface ClientTokenRequest {
  orderId: string;
  storePaymentMethod?: boolean;
}

const noClientToken: ClientTokenResponse = { clientToken: '', paymentTokenTimestamp: '' };

export const initialState: CheckoutState = {
  clientTokenResponse: noClientToken,
  loading: false,
  paymentResponse: null,
  paymentSuccess: false,
  getClientTokenLoading: false,
  isSavePayment: true,
  hasUnexpectedError: false,
};

const startPayment = (state: CheckoutState, orderId: string) => {
  state.paidOrderId = orderId;
  state.askedOrderId = undefined;
  state.refusedOrderId = undefined;
  state.paymentSuccess = false;
  state.error = null;
  state.doubt = null;
};

const sendCheckout = (state: CheckoutState, { payload }: PayloadAction<PaymentPayload>) => {
  startPayment(state, payload.id);
  state.cartPaidAs = payload.id;
};

/** The customer waits no longer for the outcome of that order's payment. */
const endWait = (state: CheckoutState, orderId: string) => {
  if (state.paidOrderId === orderId) state.paidOrderId = undefined;
  if (state.askedOrderId === orderId) state.askedOrderId = undefined;
};

const checkoutSlice = createSlice({
  name: 'Checkout',
  initialState,
  reducers: {
    getClientToken(state, _: PayloadAction<ClientTokenRequest>) {
      state.clientTokenResponse = noClientToken;
      state.getClientTokenLoading = true;
    },
    getClientTokenSuccess(state, { payload }: PayloadAction<ClientTokenResponse>) {
      state.clientTokenResponse = payload;
      state.getClientTokenLoading = false;
    },
    getClientTokenFailure(state, { payload }: PayloadAction<ApiErrorResponse>) {
      state.error = payload;
      state.getClientTokenLoading = false;
    },
    clearClientToken(state) {
      state.clientTokenResponse = noClientToken;
      state.getClientTokenLoading = false;
    },
    /** The customer has chosen a card, and the order may still have to be brought up to date. */
    beginPayment(state, { payload: orderId }: PayloadAction<string>) {
      startPayment(state, orderId);
    },
    /** No checkout was sent: the customer has to agree to the order anew. */
    giveUpPayment(state) {
      state.paidOrderId = undefined;
    },
    initPaymentAuthorized: sendCheckout,
    initPayment: sendCheckout,
    /** Asks what became of all payments under way. The customer waits for that of the order given. */
    settlePayments(state, { payload: orderId }: PayloadAction<string | undefined>) {
      if (!orderId) return;
      endWait(state, orderId);
      state.askedOrderId = orderId;
      state.error = null;
      state.doubt = null;
    },
    paymentInDoubt(state, { payload }: PayloadAction<PaymentDoubt>) {
      endWait(state, payload.orderId);
      state.doubt = payload;
      state.isDoubtAccepted = false;
    },
    payDespiteDoubt(state) {
      state.doubt = null;
      state.isDoubtAccepted = true;
    },
    closeDoubt(state) {
      state.doubt = null;
    },
    /** Another tab has the outcome, or the customer follows a later order. */
    settledElsewhere(state, { payload: orderId }: PayloadAction<string>) {
      endWait(state, orderId);
      if (orderId === state.doubt?.orderId) state.doubt = null;
    },
    initPaymentSuccess(state, { payload }: PayloadAction<CheckoutResponse>) {
      state.paymentResponse = payload;
      endWait(state, payload.order.orderId);
      state.refusedOrderId = undefined;
      state.doubt = null;
      state.paymentSuccess = true;
      state.clientTokenResponse = noClientToken;
    },
    setPaymentResponse(state, { payload }: PayloadAction<CheckoutResponse | null>) {
      state.paymentResponse = payload;
      state.paymentSuccess = false;
    },
    updatePaymentResponse(state, { payload }: PayloadAction<OrderStatusResponse>) {
      const order = state.paymentResponse?.order;
      if (order && String(order.orderId) === String(payload.orderId)) {
        order.orderFinalisationStatus = payload.orderFinalisationStatus;
      }
    },
    /** Forgets how the last payment ended; one that runs goes on. */
    resetPayment(state) {
      state.error = initialState.error;
      state.refusedOrderId = undefined;
      state.paymentSuccess = false;
    },
    toggleSavePayment(state) {
      state.isSavePayment = !state.isSavePayment;
      state.isSavePaymentDecided = true;
    },
    /** Without a value the payment method is saved. */
    setSavePayment(state, { payload }: PayloadAction<boolean | null | undefined>) {
      if (state.isSavePaymentDecided) return;
      state.isSavePayment = payload ?? true;
      state.isSavePaymentDecided = typeof payload === 'boolean';
    },
    setHasUnexpectedError(state, { payload }: PayloadAction<boolean>) {
      state.hasUnexpectedError = payload;
    },
    error(state, { payload }: PayloadAction<ApiErrorResponse>) {
      state.refusedOrderId = state.paidOrderId;
      state.paidOrderId = undefined;
      state.paymentSuccess = false;
      state.error = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      // The token and what went wrong belong to the order, which goes with its cart.
      .addCase(cartActions.clearCart, (state) => {
        state.error = null;
        state.refusedOrderId = undefined;
        state.cartPaidAs = undefined;
        state.clientTokenResponse = noClientToken;
        state.getClientTokenLoading = false;
      })
      .addMatcher(
        () => true,
        (state) => {
          state.loading = !!state.paidOrderId;
        },
      ),
});

export const CheckoutAction = checkoutSlice.actions;
export const checkoutReducer = checkoutSlice.reducer;
