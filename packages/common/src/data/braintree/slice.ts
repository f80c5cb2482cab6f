/*
 * Holds the payment saved for an order, the store saved with it and a timeout flag. The payment
 * and the flag go when the cart is cleared, which happens once an open order is paid and when a
 * member's session ends.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PaymentPayload } from '../../domain/types/payment';
import type { StoreRecord } from '../../domain/types/restaurant';
import { cartActions } from '../cart/slice';

/** The payment last handed to the checkout, and the restaurant it was made for. */
export interface BraintreeState {
  paymentPayload: PaymentPayload | null;
  isTimeout: boolean;
  previousStoreLocation: StoreRecord | null;
}

export const initialState: BraintreeState = {
  paymentPayload: null,
  isTimeout: false,
  previousStoreLocation: null,
};

/**
 * Serves as a reducer and as the answer to an emptied cart. `previousStoreLocation` stays, so the
 * last store can still be read when its payment is gone.
 */
const clearPaymentPayload = (state: BraintreeState) => {
  state.paymentPayload = null;
  state.isTimeout = false;
};

const braintreeSlice = createSlice({
  name: 'braintree',
  initialState,
  reducers: {
    savePaymentPayload(
      state,
      { payload }: PayloadAction<{ paymentPayload: PaymentPayload; store: StoreRecord }>,
    ) {
      // Both are replaced together, so they stem from the same save; `isTimeout` keeps its value.
      state.paymentPayload = payload.paymentPayload;
      state.previousStoreLocation = payload.store;
    },
    clearPaymentPayload,
    setTimeoutError(state, { payload }: PayloadAction<boolean>) {
      state.isTimeout = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(cartActions.clearCart, clearPaymentPayload),
});

export const braintreeActions = braintreeSlice.actions;
export const braintreeReducer = braintreeSlice.reducer;
