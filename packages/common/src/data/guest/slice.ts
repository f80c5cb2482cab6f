/*
 * Keeps a guest's contact details, placed orders and the loyalty figures of one order. An incoming
 * order must pass `isPlacedOrder`, then goes into the whole list and into the split list that
 * `listFor` picks. Storing a list rebuilds the three lists, while adding or removing orders edits
 * them in step. The reducers write to Immer drafts, except `clearGuest`, which returns the
 * starting state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GuestLoyalty } from '../../domain/types/loyalty';
import { isPlacedOrder } from '../../domain/order/placedOrders';
import type { CheckoutResponse, OrderLoyalty, OrderStatusResponse } from '../../domain/types/order';
import type { GuestContact } from '../../domain/types/user';
import { authActions } from '../auth/slice';
import { listFor, patchOrderStatus, type PlacedOrderLists } from '../order/placedOrderLists';

export interface GuestState extends GuestContact, PlacedOrderLists {
  /**
   * All placed orders, newest first. Status changes act on this list alone; the two split lists
   * catch up at the next `storeGuestOrders`.
   */
  orders: CheckoutResponse[];
  guestLoyalty: GuestLoyalty;
}

export const initialState: GuestState = {
  firstName: '',
  lastName: '',
  phoneNumber: '',
  email: '',
  orders: [],
  currentOrders: [],
  recentOrders: [],
  guestLoyalty: {
    accruedPoints: 0,
    convertedDollars: 0,
    rewardAmount: 0,
    rewardConversionLimit: 0,
  },
};

const guestSlice = createSlice({
  name: 'Guest Detail',
  initialState,
  reducers: {
    updateGuestDetails(state, { payload }: PayloadAction<GuestContact>) {
      state.firstName = payload.firstName;
      state.lastName = payload.lastName;
      state.phoneNumber = payload.phoneNumber;
      state.email = payload.email;
    },
    setGuestOrderLoyaltyPoints(
      state,
      { payload }: PayloadAction<(Partial<OrderLoyalty> & { orderId?: string }) | undefined>,
    ) {
      if (!payload) return;
      // Replaced as a whole, so a figure that the payload lacks becomes 0 instead of staying from
      // an earlier order.
      state.guestLoyalty = {
        orderId: payload.orderId,
        accruedPoints: payload.accruedPoints ?? 0,
        convertedDollars: payload.convertedDollars ?? 0,
        rewardAmount: payload.loyaltyRewardAmount ?? 0,
        rewardConversionLimit: payload.loyaltyRewardConversionLimit ?? 0,
      };
    },
    clearGuestOrderLoyaltyPoints(state) {
      state.guestLoyalty = initialState.guestLoyalty;
    },
    updateOrderStatus(state, { payload }: PayloadAction<OrderStatusResponse>) {
      patchOrderStatus(state.orders, payload);
    },
    storeGuestOrder(state, { payload }: PayloadAction<CheckoutResponse>) {
      // This runs before the check for a placed order, hence the `?.` on the payload. An order
      // that is listed already is neither moved nor updated.
      const isListed = state.orders.some(({ order }) => order.orderId === payload.order?.orderId);
      if (isListed || !isPlacedOrder(payload)) return;
      state.orders.unshift(payload);
      listFor(state, payload).unshift(payload);
    },
    storeGuestOrders(state, { payload }: PayloadAction<CheckoutResponse[]>) {
      // The given sequence is kept, so callers must pass the newest first. The split lists are
      // emptied before the loop, which sorts each order anew; without that, a repeated call would
      // list orders twice.
      state.orders = payload.filter(isPlacedOrder);
      state.currentOrders = [];
      state.recentOrders = [];
      state.orders.forEach((order) => listFor(state, order).push(order));
    },
    clearGuest: () => initialState,
    removeGuestOrder(state, { payload }: PayloadAction<string[]>) {
      const left = ({ order }: CheckoutResponse) => !payload.includes(order.orderId);
      // Filtering makes new arrays even when nothing is removed. Leaving early keeps the state's
      // reference, so subscribers see no change.
      if (state.orders.every(left)) return;
      state.orders = state.orders.filter(left);
      state.currentOrders = state.currentOrders.filter(left);
      state.recentOrders = state.recentOrders.filter(left);
    },
  },
  extraReducers: (builder) => {
    // The figures of the last open order, which may have been a member's.
    builder.addCase(authActions.unsetToken, (state) => {
      state.guestLoyalty = initialState.guestLoyalty;
    });
  },
});

export const guestActions = guestSlice.actions;
export const guestReducer = guestSlice.reducer;
