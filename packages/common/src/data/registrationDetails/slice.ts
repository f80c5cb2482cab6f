/*
 * Keeps what has been typed into the sign-up form, apart from the state of the requests, so that
 * clearing one does not touch the other. The registration saga empties it after a successful
 * sign-up.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RegistrationDetails } from '../../domain/types/user';

export const initialState: RegistrationDetails = {
  firstName: '',
  lastName: '',
  emailAddress: '',
  password: '',
  confirmPassword: '',
  mobileNumber: '',
  birthday: '',
  isAccepted: false,
  isSubscribe: false,
};

/** The sign-up form. */
const registrationDetailsSlice = createSlice({
  name: 'Registration Details',
  initialState,
  reducers: {
    // Replaces the whole form and merges nothing, so the caller has to pass the unchanged fields
    // as well.
    updateUserDetails: (_, { payload }: PayloadAction<RegistrationDetails>) => payload,
    clearUserDetails: () => initialState,
    onToggleTerms(state, { payload }: PayloadAction<boolean>) {
      state.isAccepted = payload;
    },
    onToggleSubscribe(state, { payload }: PayloadAction<boolean>) {
      state.isSubscribe = payload;
    },
  },
});

export const RegistrationDetailsAction = registrationDetailsSlice.actions;
export const registrationDetailsReducer = registrationDetailsSlice.reducer;
