/*
 * Tracks a social sign-in from the returned code to the user or the error. The saga reacts to
 * getSocialSignIn and reports back through getSocialSignInSuccess, error or setSocialRegister,
 * while the sign-in watcher is given stopLoading. Success alone does not tell whether a sign-up is
 * due; that flag is set by a separate action.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { SocialUser } from '../../domain/types/user';

export interface SocialState {
  /** The code that the identity provider handed back. */
  socialCode?: string;
  /** The sign-up must still be completed. */
  isSocialRegister: boolean;
  isLoading: boolean;
  currentSocialUser?: SocialUser;
  /** Route to show after the sign-in. */
  navigatesTo?: string;
  /**
   * Holds the error response itself, not a boolean; undefined means no error.
   */
  isError?: ApiErrorResponse;
}

export interface SocialSignInRequest {
  token: string;
  redirectUri: string;
  deviceId: string;
  oldDeviceId?: string;
}

export const socialInitialState: SocialState = { isSocialRegister: false, isLoading: false };

const socialSlice = createSlice({
  name: 'Social',
  initialState: socialInitialState,
  reducers: {
    addSocialCode(state, { payload }: PayloadAction<string>) {
      state.socialCode = payload;
    },
    getSocialSignIn(state, _: PayloadAction<SocialSignInRequest>) {
      state.isLoading = true;
      // Removes the previous attempt's error as soon as a new one starts.
      state.isError = undefined;
    },
    getSocialSignInSuccess(state, { payload }: PayloadAction<SocialUser>) {
      state.isLoading = false;
      state.currentSocialUser = payload;
      state.isError = undefined;
    },
    // Ends loading without a user or an error, and leaves both as they were.
    stopLoading(state) {
      state.isLoading = false;
    },
    setSocialRegister(state, { payload }: PayloadAction<boolean>) {
      state.isSocialRegister = payload;
    },
    setNavigatesTo(state, { payload }: PayloadAction<string | undefined>) {
      state.navigatesTo = payload;
    },
    error(state, { payload }: PayloadAction<ApiErrorResponse>) {
      // A failed attempt must not leave the sign-up open.
      state.isSocialRegister = false;
      state.isLoading = false;
      state.isError = payload;
    },
    // The code stays: it tells a link that was handled already from a new one.
    clearSocialState: ({ socialCode }) => ({ ...socialInitialState, socialCode }),
  },
});

export const socialActions = socialSlice.actions;
export const socialReducer = socialSlice.reducer;
