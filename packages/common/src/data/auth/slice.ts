import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { CurrentUser } from '../../domain/types/user';

export interface AuthState {
  isLoading: boolean;
  /** Somebody is signed in: the flag that the whole app asks. */
  isAuthSuccess: boolean;
  /** False until the start has found out whether somebody is signed in. */
  isSessionKnown: boolean;
  loginErrorResponse?: ApiErrorResponse;
  currentUser?: CurrentUser;
  /** The session was lost; the app then opens the sign-in screen. */
  isShowLogin: boolean;
  isLogoutAllError?: ApiErrorResponse;
  resetPasswordLoading: boolean;
  isResetPasswordSuccess: boolean;
  resetPasswordError?: ApiErrorResponse | null;
  forgotPasswordLoading: boolean;
  forgotPasswordError?: ApiErrorResponse;
  isRefreshToken: boolean;
  fromRegistration: boolean;
  requiresOTP: boolean;
  mfaToken: string | null;
  mfaError?: ApiErrorResponse | null;
  otpSubmittedLoading: boolean;
}

export interface Credentials {
  username: string;
  password: string;
  /** Not sent when the app signs in again after a password change. */
  deviceId?: string;
}

export interface ForgotPasswordRequest {
  emailAddress: string;
  deviceId: string;
  oldDeviceId?: string;
}

export interface ResetPasswordRequest {
  code: string;
  newPassword: string;
}

export interface LoginOTPVerification {
  code: string;
  deviceId: string;
  mfaToken: string;
  scope: 'login';
}

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

export const initialState: AuthState = {
  isLoading: false,
  isAuthSuccess: false,
  isSessionKnown: false,
  isShowLogin: false,
  resetPasswordLoading: false,
  isResetPasswordSuccess: false,
  forgotPasswordLoading: false,
  isRefreshToken: false,
  fromRegistration: false,
  requiresOTP: false,
  mfaToken: null,
  otpSubmittedLoading: false,
};

const signedOut: AuthState = { ...initialState, isSessionKnown: true };

const endChallenge = (state: AuthState) => {
  state.requiresOTP = false;
  state.mfaToken = null;
  state.isLoading = false;
};

const signIn = (state: AuthState, user: CurrentUser, fromRegistration: boolean) => {
  endChallenge(state);
  state.currentUser = user;
  state.isAuthSuccess = true;
  state.isSessionKnown = true;
  state.fromRegistration = fromRegistration;
};

const authSlice = createSlice({
  name: 'Auth',
  initialState,
  reducers: {
    loading(state) {
      state.isLoading = true;
    },
    /** Nothing else has changed: a sign-in was given up, or the next request renews the tokens. */
    stopLoading(state) {
      state.isLoading = false;
    },

    // Signing in
    login(state, _: PayloadAction<Credentials>) {
      state.isLoading = true;
      // Whoever signs in anew after a new password is a member until the answer.
      state.isAuthSuccess &&= !!state.currentUser;
    },
    loginSuccess(state, { payload }: PayloadAction<CurrentUser>) {
      signIn(state, payload, false);
    },
    registerSuccess(state, { payload }: PayloadAction<CurrentUser>) {
      signIn(state, payload, true);
    },
    loginError(state, { payload }: PayloadAction<ApiErrorResponse>) {
      state.isLoading = false;
      state.loginErrorResponse = payload;
      state.isAuthSuccess = false;
    },
    setRequiresOTP(state, { payload }: PayloadAction<{ mfaToken: string | null }>) {
      state.requiresOTP = true;
      state.mfaToken = payload.mfaToken;
      state.isLoading = false;
    },
    setDoesNotRequireOTP: endChallenge,
    verifyLoginOTP(_state, _: PayloadAction<LoginOTPVerification>) {},
    setOTPError(state, { payload }: PayloadAction<ApiErrorResponse | null | undefined>) {
      state.mfaError = payload;
    },
    setOTPSubmittedLoading(state, { payload }: PayloadAction<boolean>) {
      state.otpSubmittedLoading = payload;
    },

    // The session
    setCurrentUserToState(state, { payload }: PayloadAction<CurrentUser>) {
      state.currentUser = payload;
    },
    setTokenStatus(state, { payload }: PayloadAction<boolean>) {
      state.isAuthSuccess = payload;
      state.isSessionKnown = true;
      state.isLoading = false;
      state.isShowLogin = false;
    },
    refreshTokenSuccess(state, { payload }: PayloadAction<TokenPair>) {
      state.isLoading = false;
      state.isRefreshToken = true;
      if (state.currentUser) {
        state.currentUser.accessToken = payload.accessToken;
        state.currentUser.refreshToken = payload.refreshToken;
        state.isAuthSuccess = true;
      }
    },
    /**
     * The one end of a session, however it came: every slice answers it and keeps nothing of the
     * member's. At the start it tells that nobody is signed in.
     */
    unsetToken(state) {
      state.isSessionKnown = true;
      state.isLoading = false;
      state.isAuthSuccess = false;
      state.isShowLogin = false;
      state.currentUser = undefined;
    },
    loggedUserToLogin(state) {
      state.isLoading = false;
      state.isAuthSuccess = false;
      state.isShowLogin = true;
    },

    // Signing out
    logoutCurrentDevice: () => signedOut,
    logoutAllDevices: () => signedOut,
    // The answers come late: whoever has signed in since has nothing to do with them.
    logoutAllDevicesError(state, { payload }: PayloadAction<ApiErrorResponse>) {
      if (!state.isAuthSuccess) state.isLogoutAllError = payload;
    },
    logoutAllDevicesSuccess(state) {
      state.isLogoutAllError = undefined;
    },

    // Passwords
    forgotPassword(state, _: PayloadAction<ForgotPasswordRequest>) {
      state.forgotPasswordLoading = true;
    },
    forgotPasswordSuccess(state) {
      state.forgotPasswordLoading = false;
    },
    forgotPasswordError(state, { payload }: PayloadAction<ApiErrorResponse | undefined>) {
      state.forgotPasswordError = payload;
      state.forgotPasswordLoading = false;
    },
    resetPassword(state, _: PayloadAction<ResetPasswordRequest>) {
      state.resetPasswordLoading = true;
    },
    resetPasswordSuccess(state) {
      state.isResetPasswordSuccess = true;
      state.resetPasswordError = null;
      state.resetPasswordLoading = false;
    },
    resetPasswordError(state, { payload }: PayloadAction<ApiErrorResponse | undefined>) {
      state.resetPasswordError = payload;
      state.isResetPasswordSuccess = false;
      state.resetPasswordLoading = false;
    },

    clearError(state) {
      state.isLogoutAllError = undefined;
      state.loginErrorResponse = undefined;
      state.forgotPasswordError = undefined;
      state.isShowLogin = false;
    },
  },
});

export const authActions = authSlice.actions;
export const authReducer = authSlice.reducer;
