/*
 * Keeps the app's settings, the progress of their loading and the lines of a past order that wait
 * to be added. A load goes from `getMobileAppConfig` to either the success or the error action,
 * and both end the loading flag.
 */
import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { MobileAppConfig } from '../../domain/types/config';
import type { BasketItem } from '../../domain/types/order';
import { authActions } from '../auth/slice';
import { branchActions } from '../branch/slice';
import { sortDashboardByDisplayOrder } from './homeWidgets';

export interface DashboardState {
  getMobileAppConfigLoading: boolean;
  getMobileAppConfigError: boolean;
  mobileAppConfig?: MobileAppConfig;
  /** Lines of a past order that wait for the order set-up. */
  recentOrderToAddToCart: BasketItem[] | null;
}

export const initialState: DashboardState = {
  getMobileAppConfigLoading: false,
  getMobileAppConfigError: false,
  recentOrderToAddToCart: null,
};

const dashboardSlice = createSlice({
  name: 'dashboard',
  initialState,
  reducers: {
    getMobileAppConfig(state) {
      state.getMobileAppConfigLoading = true;
    },
    getMobileAppConfigSuccess(state, { payload }: PayloadAction<MobileAppConfig>) {
      // Sorted once on arrival, so readers of the state find the widgets in display order.
      state.mobileAppConfig = sortDashboardByDisplayOrder(payload);
      state.getMobileAppConfigLoading = false;
      state.getMobileAppConfigError = false;
    },
    getMobileAppConfigError(state) {
      // `mobileAppConfig` is not touched, so settings from an earlier load survive a failed
      // reload.
      state.getMobileAppConfigLoading = false;
      state.getMobileAppConfigError = true;
    },
    setRecentOrderToAddToCart(state, { payload }: PayloadAction<BasketItem[] | null>) {
      state.recentOrderToAddToCart = payload;
    },
  },
  extraReducers: (builder) => {
    // The waiting lines go when the token does or when the wishes are given up; the settings stay.
    builder.addMatcher(isAnyOf(authActions.unsetToken, branchActions.giveUpWishes), (state) => {
      state.recentOrderToAddToCart = null;
    });
  },
});

export const dashboardActions = dashboardSlice.actions;
export const dashboardReducer = dashboardSlice.reducer;
