import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { CheckoutResponse, OrderStatusResponse } from '../../domain/types/order';
import type { ClientTokenResponse, PaymentPayload } from '../../domain/types/payment';
import { cartActions } from '../cart/slice';

export interface CheckoutState {
  error?: ApiErrorResponse | null;
  clientTokenResponse: ClientTokenResponse;
  loading: boolean;
  /** The placed order: the checkout's answer, or one loaded for its details. */
  paymentResponse: CheckoutResponse | null;
  paymentSuccess: boolean;
  getClientTokenLoading: boolean;
  isSavePayment: boolean;
  hasUnexpectedError: boolean;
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

const startPayment = (state: CheckoutState, _: PayloadAction<PaymentPayload>) => {
  state.loading = true;
  state.error = null;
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
    /** Asks what became of the checkout of the order with that id. */
    settlePayment(state, _: PayloadAction<string>) {
      state.loading = true;
      state.error = null;
    },
    initPaymentSuccess(state, { payload }: PayloadAction<CheckoutResponse>) {
      state.paymentResponse = payload;
      state.loading = false;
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
    },
    /** Without a value the payment method is saved. */
    setSavePayment(state, { payload }: PayloadAction<boolean | null | undefined>) {
      state.isSavePayment = payload ?? true;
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
    // The token belongs to the order, which goes with its cart.
    builder.addCase(cartActions.clearCart, (state) => {
      state.clientTokenResponse = noClientToken;
      state.getClientTokenLoading = false;
    }),
});

export const CheckoutAction = checkoutSlice.actions;
export const checkoutReducer = checkoutSlice.reducer;
