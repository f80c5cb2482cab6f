/*
 * Ties the registration state in the store to the code dialog. A request for a code goes out with
 * the number in the form, its success opens the dialog, and submitting closes the dialog and
 * starts the check. A failed check opens it again.
 */
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { VerificationCodeChannel } from '@zor/common/domain/account/constants';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { useMobileCodeDialog } from '../useMobileCodeDialog';
import { fullMobileNumber } from './registrationForm';

/** Has a code sent to the mobile number of the form and checks what the customer received. */
export function useMobileCode() {
  const { dispatch, getState } = useAppStore();
  const { loading, isOTPError, getVerificationCodeSuccess, verifyCodeErrorResponse } =
    useAppSelector((state) => state.registration);
  const { isOpen, setOpen, clearCode, checkCode, dialog } = useMobileCodeDialog();
  const { code } = dialog;
  // Reads the store at the time of the call, so that sending and checking use the latest number.
  const mobileNumber = () => fullMobileNumber(getState().registrationDetails);

  const isCodeAsked = getVerificationCodeSuccess || (isOTPError && !loading);
  if (isCodeAsked && !isOpen) setOpen(true);
  useEffect(() => {
    // If the success flag stayed set, the dialog would open again as soon as onSubmit closes it.
    if (getVerificationCodeSuccess) dispatch(RegistrationAction.resetMobileVerification());
  }, [dispatch, getVerificationCodeSuccess]);

  const requestCode = () => {
    const channel = VerificationCodeChannel.MOBILE;
    dispatch(RegistrationAction.getVerificationCode({ mobile: mobileNumber(), channel }));
  };

  return {
    code,
    isOpen,
    requestNewCode: () => {
      clearCode();
      requestCode();
    },
    dialog: {
      ...dialog,
      isVisible: isOpen && !loading,
      errorMessage: dialog.errorMessage || verifyCodeErrorResponse?.heading,
      onRequestCode: requestCode,
      onSubmit: () => {
        Keyboard.dismiss();
        // Closing comes first; isCodeAsked reopens the dialog if the check ends in an error. An
        // empty code only closes it.
        setOpen(false);
        if (code) checkCode(mobileNumber(), false);
      },
    },
  };
}
