/*
 * Keeps the state around the customer: the profile, the progress and outcome of changes to it, the
 * terms, the account deletion and some facts about the device. A request action raises a loading
 * flag, and the saga answers with a success or failure action that lowers it; a few shared
 * functions keep these steps alike. When the token is unset, the state returns to its initial
 * values except for the fields the reset names.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ApiErrorResponse } from '../../domain/types/error';
import type { UserLoyalty } from '../../domain/types/loyalty';
import type { GeoPoint } from '../../domain/types/restaurant';
import type { ServerUserRecord, ToastMessage, UserProfile } from '../../domain/types/user';
import { authActions } from '../auth/slice';
import { formatUserData } from './userMappers';

export interface UserState {
  locationPermissionGranted: boolean;
  location: GeoPoint | null;
  isLocationPrecise: boolean;
  /**
   * Shared by the profile, password, mobile number and e-mail requests. The terms, the e-mail
   * verification and the account deletion have flags of their own.
   */
  isLoading: boolean;
  isDeleteUserLoading: boolean;
  /** Null until somebody signs in, absent after a sign-out. */
  profile?: UserProfile | null;
  /**
   * Stays true after an accepted change until resetUserAccount or the sign-out; a new request does
   * not lower it. The same holds for isPasswordUpdated.
   */
  isUpdateUserSuccess: boolean;
  /** What the last refusal was about, until the customer has gone on from it. */
  refusedChange?: 'details' | 'email' | 'password';
  messageToast: ToastMessage | null;
  postTermsAndConditionsLoading: boolean;
  /** As thrown. */
  postTermsAndConditionsError: unknown;
  isMobileNumberUpdated: boolean;
  isEmailUpdated: boolean;
  isPasswordUpdated: boolean;
  /** The answer to the confirmed deletion. */
  isAccountDeleted: unknown;
  /**
   * Starts as true, so the terms count as accepted until an action says otherwise.
   */
  isTermsAndConditionsUpToDate: boolean;
  isAccountVerificationCodeSent: boolean;
  errorMessage?: ApiErrorResponse;
  isBrazeInitialised: boolean;
  showMobileVerifyModal: boolean;
  /** An existing account must verify its mobile number. */
  existingUserMobileVerify: boolean;
  verifyEmailAddressLoading: boolean;
  isVerifyEmailAddressSuccess: boolean;
  verifyEmailAddressError?: ApiErrorResponse | null;
  isOffline: boolean;
  dataDogSessionId: string | null;
  userLoyalty: UserLoyalty | null;
  updatedPhoneNumber: string | null;
  storeCard: boolean;
}

/**
 * The success reducer copies this object into the profile as it is, so the field names have to
 * match those of UserProfile.
 */
export interface UserProfileChange {
  firstName: string;
  lastName: string;
  /** In the region's order. */
  dateOfBirth: string;
}

/**
 * Also the base of the reset at the sign-out. A new field falls back to its value here unless that
 * reset names it.
 */
export const initialState: UserState = {
  locationPermissionGranted: false,
  location: null,
  isLocationPrecise: false,
  isLoading: false,
  isDeleteUserLoading: false,
  profile: null,
  isUpdateUserSuccess: false,
  messageToast: null,
  postTermsAndConditionsLoading: false,
  postTermsAndConditionsError: null,
  isMobileNumberUpdated: false,
  isEmailUpdated: false,
  isPasswordUpdated: false,
  isAccountDeleted: false,
  isTermsAndConditionsUpToDate: true,
  isAccountVerificationCodeSent: false,
  isBrazeInitialised: false,
  showMobileVerifyModal: false,
  existingUserMobileVerify: false,
  verifyEmailAddressLoading: false,
  isVerifyEmailAddressSuccess: false,
  isOffline: false,
  dataDogSessionId: null,
  userLoyalty: null,
  updatedPhoneNumber: null,
  storeCard: true,
};

/**
 * Clears the last error and refusal along with raising the flag, so a new attempt does not carry
 * the outcome of the previous one.
 */
const start = (state: UserState) => {
  state.isLoading = true;
  state.errorMessage = undefined;
  state.refusedChange = undefined;
};

/**
 * Leaves refusedChange alone, since the request actions cleared it when they began.
 */
const succeed = (state: UserState) => {
  state.isLoading = false;
  state.errorMessage = undefined;
};

/**
 * Names no refused change: a failed profile load or mobile code leaves an error only. Where the
 * kind of change matters, refuse adds it.
 */
const fail = (state: UserState, { payload }: PayloadAction<ApiErrorResponse>) => {
  state.isLoading = false;
  state.errorMessage = payload;
};

/**
 * Builds a reducer for one kind of change: refuse('email') stores the error as fail does and then
 * sets refusedChange to 'email'.
 */
const refuse =
  (change: UserState['refusedChange']) =>
  (state: UserState, action: PayloadAction<ApiErrorResponse>) => {
    fail(state, action);
    state.refusedChange = change;
  };

/**
 * Ends a terms request in one step. Without a third argument the error becomes null, so an earlier
 * failure is cleared as well.
 */
const settleTerms = (state: UserState, upToDate: boolean, error: unknown = null) => {
  state.isTermsAndConditionsUpToDate = upToDate;
  state.postTermsAndConditionsError = error;
  state.postTermsAndConditionsLoading = false;
};

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    // The device and the app
    setMessageToast(state, { payload }: PayloadAction<ToastMessage | null>) {
      state.messageToast = payload;
    },
    setLocation(state, { payload }: PayloadAction<GeoPoint>) {
      state.location = payload;
    },
    setLocationPermission(state, { payload }: PayloadAction<boolean>) {
      state.locationPermissionGranted = payload;
    },
    setPreciseLocationInfo(state, { payload }: PayloadAction<boolean>) {
      state.isLocationPrecise = payload;
    },
    setOfflineStatus(state, { payload }: PayloadAction<boolean>) {
      state.isOffline = payload;
    },
    setIsBrazeInitialised(state, { payload }: PayloadAction<boolean>) {
      state.isBrazeInitialised = payload;
    },

    // Profile
    loading(state) {
      state.isLoading = true;
    },
    getUserProfile: start,
    // An empty payload ends the loading but keeps the profile. With a record, the modal follows
    // verifiedMobileNumber: false or missing opens it, true closes it.
    setUserProfile(state, { payload }: PayloadAction<ServerUserRecord | null | undefined>) {
      state.isLoading = false;
      if (payload) {
        state.profile = formatUserData(payload);
        state.showMobileVerifyModal = !payload.verifiedMobileNumber;
      }
    },
    // Undefined, as after a sign-out; null is kept for the time before anybody has signed in.
    clearUserProfile(state) {
      state.profile = undefined;
    },
    setUserProfileError: fail,
    // Unlike start, this keeps an earlier errorMessage while the request runs; a success clears it
    // and an error with a payload replaces it.
    updateUserProfile(state, _: PayloadAction<UserProfileChange>) {
      state.isLoading = true;
      state.refusedChange = undefined;
    },
    // Overwrites the names and the date of birth in the loaded profile and keeps its other fields.
    // Without a profile only the flags change.
    updateUserProfileSuccess(state, { payload }: PayloadAction<UserProfileChange>) {
      succeed(state);
      // The profile may not be loaded again.
      if (state.profile) Object.assign(state.profile, payload);
      state.isUpdateUserSuccess = true;
    },
    // The payload is missing when the server answered with a status other than 200 and nothing was
    // thrown. The details still count as refused, but there is no message to store.
    updateUserProfileError(state, { payload }: PayloadAction<ApiErrorResponse | undefined>) {
      state.isLoading = false;
      state.refusedChange = 'details';
      if (payload) state.errorMessage = payload;
    },
    // Forgets the outcome of profile and password changes; refusedChange is left to resetError.
    resetUserAccount(state) {
      succeed(state);
      state.isUpdateUserSuccess = false;
      state.isPasswordUpdated = false;
    },
    resetError(state) {
      state.errorMessage = undefined;
      state.refusedChange = undefined;
      state.postTermsAndConditionsError = null;
    },

    // Password
    setUserPassword(state, _: PayloadAction<{ password: string }>) {
      start(state);
    },
    // The passwords stay out of the state: the payload is typed for the saga, and the reducer does
    // not read it.
    changeUserPassword(state, _: PayloadAction<{ oldPassword: string; newPassword: string }>) {
      start(state);
    },
    // Serves both setting and changing a password. The error needs no clearing, as start did that
    // with the request.
    changeUserPasswordSuccess(state, _: PayloadAction<unknown>) {
      state.isLoading = false;
      state.isPasswordUpdated = true;
    },
    changeUserPasswordFailure: refuse('password'),

    // Mobile number
    /** A code has confirmed it. */
    setVerifiedMobileNumber(state, { payload }: PayloadAction<string>) {
      if (!state.profile) return;
      // Number and mark change together, so a verified mark left from the old number cannot be
      // mistaken for the new one's.
      state.profile.phoneNumber = payload;
      state.profile.verifiedMobileNumber = true;
    },
    setIsMobileNumberUpdated(state, { payload }: PayloadAction<boolean>) {
      state.isMobileNumberUpdated = payload;
    },
    // The profile keeps its old number for now; setVerifiedMobileNumber replaces it later.
    getMobileVerificationCode(state, _: PayloadAction<{ mobile: string }>) {
      start(state);
    },
    getMobileVerificationCodeSuccess: succeed,
    getMobileVerificationFailed: fail,
    // A value set here lasts until the next loaded record, from which setUserProfile derives the
    // flag anew.
    setShowMobileVerifyModal(state, { payload }: PayloadAction<boolean>) {
      state.showMobileVerifyModal = payload;
    },
    setExistingUserMobileVerify(state, { payload }: PayloadAction<boolean>) {
      state.existingUserMobileVerify = payload;
    },

    // E-mail
    updateUserEmail(state, _: PayloadAction<{ email: string }>) {
      start(state);
    },
    updateUserEmailSuccess(
      state,
      { payload }: PayloadAction<{ email?: string; recordUpdated?: number } | null>,
    ) {
      succeed(state);
      // The request can succeed without changing a record. With recordUpdated 1 and an address,
      // the profile takes the address; with 0 or a null answer the flag is false and the old
      // address stays.
      state.isEmailUpdated = payload?.recordUpdated === 1;
      if (!state.isEmailUpdated || !state.profile || !payload?.email) return;
      state.profile.email = payload.email;
      // The mark belonged to the old address, so the new one starts unconfirmed.
      state.profile.verifiedEmail = false;
    },
    updateUserEmailFailed: refuse('email'),
    // Uses a flag and an error of its own, so isLoading and errorMessage are not disturbed.
    verifyEmailAddress(state) {
      state.verifyEmailAddressLoading = true;
    },
    verifyEmailAddressSuccess(state) {
      state.isVerifyEmailAddressSuccess = true;
      state.verifyEmailAddressError = null;
      state.verifyEmailAddressLoading = false;
    },
    verifyEmailAddressError(state, { payload }: PayloadAction<ApiErrorResponse>) {
      state.verifyEmailAddressError = payload;
      state.isVerifyEmailAddressSuccess = false;
      state.verifyEmailAddressLoading = false;
    },

    // Terms and conditions
    setTermsAndConditionsNeedsUpdate(state) {
      settleTerms(state, false);
    },
    resetTermsAndConditionsNeedsUpdate(state) {
      settleTerms(state, true);
    },
    postTermsAndConditions(state, _: PayloadAction<Record<string, never>>) {
      state.postTermsAndConditionsLoading = true;
    },
    postTermsAndConditionsSuccess(state, _: PayloadAction<unknown>) {
      settleTerms(state, true);
    },
    // The acceptance was not recorded, so the terms count as outdated, even if they were marked up
    // to date before.
    postTermsAndConditionsError(state, { payload }: PayloadAction<unknown>) {
      settleTerms(state, false, payload);
    },

    // Account deletion
    deleteAccountVerificationCode(state) {
      state.isDeleteUserLoading = true;
      // Lowered again with each request, so a repeated one counts as sent only once it has been
      // answered.
      state.isAccountVerificationCodeSent = false;
    },
    deleteAccountVerificationCodeSuccess(state) {
      state.isDeleteUserLoading = false;
      state.isAccountVerificationCodeSent = true;
    },
    deleteAccountVerificationCodeFailed(state, { payload }: PayloadAction<ApiErrorResponse>) {
      state.isDeleteUserLoading = false;
      state.errorMessage = payload;
      state.isAccountVerificationCodeSent = false;
    },
    // Neither this nor the failure touches isAccountVerificationCodeSent, so a wrong code does not
    // undo the step of having one sent.
    verifyDeleteAccountCode(state, _: PayloadAction<{ code: number }>) {
      state.isDeleteUserLoading = true;
    },
    verifyDeleteAccountCodeSuccess(state, { payload }: PayloadAction<unknown>) {
      state.isAccountDeleted = payload;
      state.isDeleteUserLoading = false;
      state.isAccountVerificationCodeSent = false;
    },
    verifyDeleteAccountFailed(state, { payload }: PayloadAction<ApiErrorResponse>) {
      state.isDeleteUserLoading = false;
      state.errorMessage = payload;
    },
  },
  extraReducers: (builder) => {
    // The returned object replaces the whole state, so a field that should outlast the sign-out
    // must be named here. The reset also lowers the loading flags of runs that whileSignedIn
    // drops, since those put no closing action of their own.
    builder.addCase(authActions.unsetToken, (state) => ({
      ...initialState,
      profile: undefined,
      locationPermissionGranted: state.locationPermissionGranted,
      location: state.location,
      isLocationPrecise: state.isLocationPrecise,
      isOffline: state.isOffline,
      isBrazeInitialised: state.isBrazeInitialised,
      dataDogSessionId: state.dataDogSessionId,
      messageToast: state.messageToast,
      // The account screen still has to say so.
      isAccountDeleted: state.isAccountDeleted,
    }));
  },
});

export const userActions = userSlice.actions;
export const userReducer = userSlice.reducer;
