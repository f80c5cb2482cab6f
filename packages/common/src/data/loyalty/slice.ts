import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponse } from '../../domain/types/error';
import type { CoffeeLoyalty, Reward, UserLoyalty } from '../../domain/types/loyalty';
import { cartActions } from '../cart/slice';

export interface LoyaltyState {
  isLoading: boolean;
  loyalty: UserLoyalty | null;
  /** The last failure of a balance request. */
  errorDesc?: HttpErrorResponse | null;
  /** Also when nobody has answered. */
  hasBalanceFailed: boolean;
  rewards: Reward[];
  rewardsLoading: boolean;
  /** The last request for the rewards has brought them. */
  areRewardsKnown: boolean;
  rewardsError?: HttpErrorResponse | null;
  /** The one reward applied to the order. */
  activeReward: Reward | null;
  /** Loyalty dollars to pay with. */
  redeemDollars: number | null;
  coffeeLoyaltyLoading: boolean;
  coffeeLoyalty: CoffeeLoyalty | null;
  voucherCode?: string;
  // Apart from the balance's flags: a balance answer must not end the voucher form.
  voucherLoading: boolean;
  /** Empty unless the last voucher was refused or could not be sent. */
  voucherError: string;
}

export const initialState: LoyaltyState = {
  isLoading: false,
  loyalty: null,
  errorDesc: null,
  hasBalanceFailed: false,
  rewards: [],
  rewardsLoading: false,
  areRewardsKnown: false,
  rewardsError: null,
  activeReward: null,
  redeemDollars: null,
  coffeeLoyaltyLoading: false,
  coffeeLoyalty: null,
  voucherLoading: false,
  voucherError: '',
};

const loyaltySlice = createSlice({
  name: 'loyalty',
  initialState,
  reducers: {
    // Balance
    getUserLoyalty(state) {
      state.isLoading = true;
      state.hasBalanceFailed = false;
    },
    setUserLoyaltyToState(state, { payload }: PayloadAction<UserLoyalty | null>) {
      state.loyalty = payload;
      state.isLoading = false;
    },
    error(state, { payload }: PayloadAction<HttpErrorResponse | undefined>) {
      state.isLoading = false;
      state.errorDesc = payload;
      state.hasBalanceFailed = true;
    },

    // Vouchers
    applyVoucherCode(state, { payload }: PayloadAction<string>) {
      state.voucherLoading = true;
      state.voucherError = '';
      state.voucherCode = payload;
    },
    stopLoading(state) {
      state.voucherLoading = false;
    },
    voucherFailed(state, { payload }: PayloadAction<string>) {
      state.voucherLoading = false;
      state.voucherError = payload;
    },
    removeVoucherCode(state) {
      state.voucherCode = undefined;
    },

    // Rewards
    getUserRewards(state) {
      state.rewardsLoading = true;
      state.areRewardsKnown = false;
    },
    getUserRewardsSuccess(state, { payload }: PayloadAction<Reward[]>) {
      state.rewards = payload;
      state.rewardsLoading = false;
      state.areRewardsKnown = true;
    },
    getUserRewardsError(state, { payload }: PayloadAction<HttpErrorResponse | undefined>) {
      state.rewardsLoading = false;
      state.rewardsError = payload;
      state.rewards = [];
    },
    clearUserRewards(state) {
      state.rewards = [];
    },
    updateActiveReward(state, { payload }: PayloadAction<Reward>) {
      state.activeReward = payload;
    },
    clearActiveReward(state) {
      state.activeReward = null;
    },
    updateRedeemDollars(state, { payload }: PayloadAction<number | null>) {
      state.redeemDollars = payload;
    },

    // Coffee stamp card
    getUserCoffeeLoyalty(state, _: PayloadAction<string | undefined>) {
      state.coffeeLoyaltyLoading = true;
    },
    setUserCoffeeLoyalty(state, { payload }: PayloadAction<CoffeeLoyalty | null | undefined>) {
      state.coffeeLoyaltyLoading = false;
      state.coffeeLoyalty = Array.isArray(payload?.counter) ? payload : null;
    },
    getUserCoffeeLoyaltyError(state) {
      state.coffeeLoyaltyLoading = false;
    },
  },
  extraReducers: (builder) =>
    // The balance and the rewards are the member's, the dollars to pay with the order's.
    builder.addCase(cartActions.clearCart, (state) => {
      state.redeemDollars = null;
    }),
});

export const loyaltyActions = loyaltySlice.actions;
export const loyaltyReducer = loyaltySlice.reducer;
export const loyaltyInitialState = initialState;
