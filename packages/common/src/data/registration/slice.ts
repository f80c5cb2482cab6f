/*
 * Tracks how far a sign-up has come: whether a request is running, whether the mobile number is
 * confirmed, and what went wrong last. The request actions only raise the loading flag and carry
 * their payload to the saga, which reports back through the success and error actions. Clearing
 * the registration resets the state and is also the signal that stops running requests.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiErrorResponse } from '../../domain/types/error';

export interface RegistrationState {
  loading: boolean;
  /** The mobile number is confirmed with its code. */
  isVerified: boolean;
  /**
   * Set only by a failed check of a code; a code that could not be sent leaves it alone.
   */
  isOTPError: boolean;
  /** The number or e-mail was changed after a successful check. */
  isMobileEmailUpdate: boolean;
  getVerificationCodeSuccess: boolean;
  /**
   * Filled by a failed sign-up and by a failed code check alike.
   */
  registerErrorResponse?: ApiErrorResponse;
  /**
   * Also holds the error when a code could not be sent.
   */
  verifyCodeErrorResponse?: ApiErrorResponse;
}

export interface VerificationCodeRequest {
  /** With its dial code, here and below. */
  mobile: string;
  channel: string;
}

export interface CodeVerification {
  code: number;
  mobileNumber: string;
  /**
   * Not sent to the back end; it decides on the authorization and on whether the user's number is
   * updated.
   */
  isLoggedIn: boolean;
}

export interface RegisterUserRequest {
  emailAddress: string;
  mobileNumber: string;
  firstName: string;
  lastName: string;
  password: string;
  code: number;
  receiveEmails: boolean;
  /** In the region's order, or empty. */
  dateOfBirth: string;
  deviceId: string;
  oldDeviceId?: string;
}

export interface RegisterSocialUserRequest {
  verificationId?: string;
  mobileNumber: string;
  firstName: string;
  lastName: string;
  /**
   * Text here, whereas the sign-up with a password has a number.
   */
  code: string;
  deviceId: string;
  signupProgressToken?: string;
  oldDeviceId?: string;
}

export const initialState: RegistrationState = {
  loading: false,
  isVerified: false,
  isOTPError: false,
  isMobileEmailUpdate: false,
  getVerificationCodeSuccess: false,
};

const registrationSlice = createSlice({
  name: 'Registration',
  initialState,
  reducers: {
    getVerificationCode(state, _: PayloadAction<VerificationCodeRequest>) {
      state.loading = true;
      // A new code is on its way for the changed number, so the note about the change is done
      // with.
      state.isMobileEmailUpdate = false;
    },
    getVerificationCodeSuccess(state, _: PayloadAction<unknown>) {
      state.getVerificationCodeSuccess = true;
      state.loading = false;
    },
    getVerificationCodeError(state, { payload }: PayloadAction<ApiErrorResponse>) {
      state.loading = false;
      state.verifyCodeErrorResponse = payload;
    },
    verifyCode(state, _: PayloadAction<CodeVerification>) {
      state.loading = true;
    },
    verifyCodeSuccess(state, _: PayloadAction<unknown>) {
      state.loading = false;
      state.isVerified = true;
      state.isOTPError = false;
      state.registerErrorResponse = undefined;
      state.verifyCodeErrorResponse = undefined;
    },
    verifyCodeError(state, { payload }: PayloadAction<ApiErrorResponse | undefined>) {
      state.loading = false;
      state.isVerified = false;
      state.isOTPError = true;
      state.verifyCodeErrorResponse = payload;
    },
    // Forgets the check but keeps a running request visible. If the number was confirmed, the
    // change is noted: isVerified true gives isMobileEmailUpdate true. A second reset finds
    // isVerified false and still keeps the note, because the old value is taken along.
    resetMobileVerification: (state) => ({
      ...initialState,
      loading: state.loading,
      isMobileEmailUpdate: state.isMobileEmailUpdate || state.isVerified,
    }),
    registerUser(state, _: PayloadAction<RegisterUserRequest>) {
      state.loading = true;
    },
    registerSocialUser(state, _: PayloadAction<RegisterSocialUserRequest>) {
      state.loading = true;
    },
    registerSocialUserSuccess(state) {
      state.loading = false;
    },
    clearRegistration: () => initialState,
    registerError(state, { payload }: PayloadAction<ApiErrorResponse | undefined>) {
      state.loading = false;
      // Any failed sign-up withdraws the confirmation too, so the number has to be checked again
      // before isVerified is true.
      state.isVerified = false;
      state.registerErrorResponse = payload;
    },
  },
});

export const RegistrationAction = registrationSlice.actions;
export const registrationReducer = registrationSlice.reducer;
