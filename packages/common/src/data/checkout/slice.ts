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
  loading: boolean;
  /** The placed order: the checkout's answer, or one loaded for its details. */
  paymentResponse: CheckoutResponse | null;
  paymentSuccess: boolean;
  getClientTokenLoading: boolean;
  isSavePayment: boolean;
  /** By the profile or by the member's press: no later profile changes it in this session. */
  isSavePaymentDecided?: boolean;
  hasUnexpectedError: boolean;
  /** The order that `loading` is about. */
  awaitedOrderId?: string;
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

const startPayment = (state: CheckoutState, { payload }: PayloadAction<PaymentPayload>) => {
  state.loading = true;
  state.awaitedOrderId = payload.id;
  state.error = null;
  state.doubt = null;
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
    initPaymentAuthorized: startPayment,
    initPayment: startPayment,
    /** Asks what became of all payments under way. The customer waits for that of the order given. */
    settlePayments(state, { payload: orderId }: PayloadAction<string | undefined>) {
      if (!orderId) return;
      state.loading = true;
      state.awaitedOrderId = orderId;
      state.error = null;
      state.doubt = null;
    },
    paymentInDoubt(state, { payload }: PayloadAction<PaymentDoubt>) {
      if (payload.orderId === state.awaitedOrderId) state.loading = false;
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
    /** Another tab has the outcome. */
    settledElsewhere(state, { payload: orderId }: PayloadAction<string>) {
      if (orderId === state.awaitedOrderId) state.loading = false;
      if (orderId === state.doubt?.orderId) state.doubt = null;
    },
    initPaymentSuccess(state, { payload }: PayloadAction<CheckoutResponse>) {
      state.paymentResponse = payload;
      state.loading = false;
      state.doubt = null;
      state.paymentSuccess = true;
      state.clientTokenResponse = noClientToken;
    },
    setPaymentResponse(state, { payload }: PayloadAction<CheckoutResponse | null>) {
      state.paymentResponse = payload;
      state.loading = false;
      state.paymentSuccess = false;
    },
    updatePaymentResponse(state, { payload }: PayloadAction<OrderStatusResponse>) {
      if (state.paymentResponse) {
        state.paymentResponse.order.orderFinalisationStatus = payload.orderFinalisationStatus;
      }
    },
    resetPayment(state) {
      state.error = initialState.error;
      state.loading = false;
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
      state.loading = false;
      state.paymentSuccess = false;
      state.error = payload;
    },
  },
  extraReducers: (builder) =>
    // The token and what went wrong belong to the order, which goes with its cart.
    builder.addCase(cartActions.clearCart, (state) => {
      state.error = null;
      state.clientTokenResponse = noClientToken;
      state.getClientTokenLoading = false;
    }),
});

export const CheckoutAction = checkoutSlice.actions;
export const checkoutReducer = checkoutSlice.reducer;
