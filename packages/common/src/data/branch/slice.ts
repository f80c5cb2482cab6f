import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { CheckoutAction } from '../checkout/slice';

/** What a deep link asked for. */
export interface BranchState {
  /** Id of the menu tab to open. */
  section?: string;
  storeId?: string;
  /** The category, multi-part or product to open. */
  categoryId?: number;
  tableServiceError: boolean;
  requestedOrderData: boolean;
  hasPendingNavigation: boolean;
  /** Tries the waiting navigation again. */
  navigationAction?: () => void;
}

type LinkTarget = Partial<
  Pick<BranchState, 'categoryId' | 'section' | 'storeId' | 'tableServiceError'>
>;

export const initialState: BranchState = {
  tableServiceError: false,
  requestedOrderData: false,
  hasPendingNavigation: false,
};

const dropPendingAction = (state: BranchState) => {
  state.hasPendingNavigation = false;
  state.navigationAction = undefined;
};

const branchSlice = createSlice({
  name: 'branch',
  initialState,
  reducers: {
    /** A member that is missing clears its field. */
    setBranchState(state, { payload }: PayloadAction<LinkTarget>) {
      state.categoryId = payload.categoryId;
      state.section = payload.section;
      state.storeId = payload.storeId;
      state.tableServiceError = !!payload.tableServiceError;
    },
    clearBranchState: () => initialState,
    /** Ends what waits for a later page: a link's dish, hot drinks, and the lines of a past order. */
    giveUpWishes: ({ hasPendingNavigation, navigationAction }) => ({
      ...initialState,
      hasPendingNavigation,
      navigationAction,
    }),
    setRequestedOrderData(state) {
      state.requestedOrderData = true;
    },
    clearRequestedOrderData(state) {
      state.requestedOrderData = false;
    },
    setPendingAction(state, { payload }: PayloadAction<() => void>) {
      state.hasPendingNavigation = true;
      state.navigationAction = payload;
    },
    clearPendingAction: dropPendingAction,
  },
  extraReducers: (builder) =>
    // The status of the new order is what the customer waits for.
    builder.addCase(CheckoutAction.initPaymentSuccess, dropPendingAction),
});

export const branchActions = branchSlice.actions;
export const branchReducer = branchSlice.reducer;
