import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ServerErrorBody } from '../../domain/types/error';
import type { SubscriptionGroup } from '../../domain/types/user';

export interface NotificationsCenterState {
  subscriptionGroups: SubscriptionGroup[];
  /** The groups have been loaded; there may be none. */
  isLoaded: boolean;
  isLoading: boolean;
  /** The answer to the last failed save. */
  errorResponse?: ServerErrorBody;
  isUpdateSuccess: boolean;
}

export const initialState: NotificationsCenterState = {
  subscriptionGroups: [],
  isLoaded: false,
  isLoading: false,
  isUpdateSuccess: false,
};

const settle = (state: NotificationsCenterState, isLoading: boolean, isUpdateSuccess = false) => {
  state.isLoading = isLoading;
  state.errorResponse = undefined;
  state.isUpdateSuccess = isUpdateSuccess;
};

const notificationsCenterSlice = createSlice({
  name: 'notificationsCenter',
  initialState,
  reducers: {
    getNotificationsCenter(state) {
      settle(state, true);
    },
    getNotificationsCenterSuccess(
      state,
      { payload }: PayloadAction<SubscriptionGroup[] | undefined>,
    ) {
      settle(state, false);
      if (!payload) return;
      state.subscriptionGroups = payload;
      state.isLoaded = true;
    },
    getNotificationsCenterError(state) {
      state.isLoading = false;
      state.isUpdateSuccess = false;
    },
    updateNotificationsCenter(state, _: PayloadAction<SubscriptionGroup[]>) {
      settle(state, true);
    },
    /** With what was saved: the list may not be loaded again. */
    updateNotificationsCenterStatusSuccess(state, { payload }: PayloadAction<SubscriptionGroup[]>) {
      settle(state, false, true);
      const saved = new Set(payload.map(({ type }) => type));
      const others = state.subscriptionGroups.filter(({ type }) => !saved.has(type));
      state.subscriptionGroups = [...others, ...payload];
    },
    updateNotificationsCenterStatusError(
      state,
      { payload }: PayloadAction<ServerErrorBody | undefined>,
    ) {
      state.isLoading = false;
      if (payload) {
        state.errorResponse = payload;
        state.isUpdateSuccess = false;
      }
    },
    reset(state) {
      settle(state, false);
    },
    clear: () => initialState,
  },
});

export const notificationsCenterActions = notificationsCenterSlice.actions;
export const notificationsCenterReducer = notificationsCenterSlice.reducer;
