import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Screens } from './screens';

export interface NavigationState {
  showOrderSetup: boolean;
  /** The route that the order set-up confirms into. */
  orderSetupNavigation: string;
}

export const initialState: NavigationState = {
  showOrderSetup: false,
  orderSetupNavigation: Screens.Menu,
};

const navigationSlice = createSlice({
  name: 'navigation',
  initialState,
  reducers: {
    setNavigationState: (_, { payload }: PayloadAction<NavigationState>) => payload,
    resetNavigationState: () => initialState,
    setOpenOrderSetup(state, { payload }: PayloadAction<boolean>) {
      state.showOrderSetup = payload;
    },
    setOrderSetupNavigation(state, { payload }: PayloadAction<string>) {
      state.orderSetupNavigation = payload;
    },
  },
});

export const navigationActions = navigationSlice.actions;
export const navigationReducer = navigationSlice.reducer;
