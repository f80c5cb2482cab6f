/*
 * Connects the sign-up inputs to the store, which keeps the texts and the two consents, while the
 * error marks live in local state and go with the screen. Typing updates the store and unmarks the
 * field; isValid marks all faults together. A social user arriving in the store prefills the form.
 */
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { RegistrationDetailsAction } from '@zor/common/data/registrationDetails/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { InputType } from '@zor/common/domain/account/constants';
import { generateTmpPwd } from '@zor/common/domain/account/registration';
import { useEffect, useState } from 'react';

import {
  changeField,
  type FieldErrors,
  findErrors,
  type RegistrationField,
} from './registrationForm';

/** The sign-up form. Its texts outlive the screen, so that nobody has to type them twice. */
export function useRegistrationForm() {
  const { dispatch, getState } = useAppStore();
  const details = useAppSelector((state) => state.registrationDetails);
  const socialUser = useAppSelector((state) => state.social.currentSocialUser);
  const [errors, setErrors] = useState<FieldErrors>({});
  const { isAccepted, isSubscribe } = details;

  useEffect(() => {
    if (!socialUser) return;
    // One generated password fills both fields, so that the comparison in findErrors holds for a
    // customer who types none. The spread below keeps the consents as they were.
    const password = generateTmpPwd();
    dispatch(
      RegistrationDetailsAction.updateUserDetails({
        ...getState().registrationDetails,
        firstName: socialUser.firstName ?? '',
        lastName: socialUser.lastName ?? '',
        emailAddress: socialUser.email ?? '',
        mobileNumber: '',
        password,
        confirmPassword: password,
        birthday: '',
      }),
    );
  }, [dispatch, getState, socialUser]);

  const onTextChange = (typed: string, field: RegistrationField) => {
    // A browser fills in several fields before anything is drawn again.
    const current = getState().registrationDetails;
    dispatch(RegistrationDetailsAction.updateUserDetails(changeField(current, field, typed)));
    const isPassword = field === InputType.PASSWORD;
    // The updater form builds on the latest marks, so several changes before the next render do
    // not undo each other.
    setErrors((marked) => ({
      ...marked,
      [field]: false,
      // Either of the two may be the one that was mistyped.
      ...(isPassword && { [InputType.CONFIRM_PASSWORD]: false }),
    }));
    // A verification belongs to the number it was made for, so any change of the number discards
    // it.
    if (field === InputType.PHONE) {
      dispatch(userActions.setExistingUserMobileVerify(false));
      dispatch(RegistrationAction.resetMobileVerification());
    }
    // A refused sign-up may be due to the address, so its message goes once the address changes.
    // Without a refusal the verification stays.
    if (field === InputType.EMAIL && getState().registration.registerErrorResponse) {
      dispatch(RegistrationAction.resetMobileVerification());
    }
  };

  return {
    details,
    socialUser,
    errors,
    onTextChange,
    onTermsPress: () => dispatch(RegistrationDetailsAction.onToggleTerms(!isAccepted)),
    onSubsPress: () => dispatch(RegistrationDetailsAction.onToggleSubscribe(!isSubscribe)),
    /** Marks every faulty field at once. */
    isValid: () => {
      // Reads the store instead of the rendered details, so a press right after typing judges the
      // newest text. The result replaces all earlier marks.
      const found = findErrors(getState().registrationDetails);
      setErrors(found);
      return !Object.values(found).includes(true);
    },
  };
}
