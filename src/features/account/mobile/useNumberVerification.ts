/*
 * Runs the verification of a number: requesting a code, showing the dialog that takes it, and
 * checking it. Loading and errors of the request come from the user state, those of the check from
 * the registration state. The caller renders the returned dialog props and starts with verify.
 */
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { useEffect } from 'react';

import { useMobileCodeDialog } from '../../signIn';
import { useWhenRaised } from '../useWhenRaised';

/** Has a code sent to the number and checks it; the number then belongs to the account. */
export function useNumberVerification(mobileNumber: string, onVerified: () => void) {
  const dispatch = useAppDispatch();
  const { isLoading, errorMessage } = useAppSelector((state) => state.user);
  const { loading, isVerified } = useAppSelector((state) => state.registration);
  const { isOpen, setOpen, forgetAnswers, checkCode, dialog } = useMobileCodeDialog();

  // The sign-up shares these answers.
  useEffect(() => {
    // Without this a verification left over from the sign-up could count as one for this number.
    dispatch(RegistrationAction.resetMobileVerification());
  }, [dispatch]);
  useWhenRaised(isVerified, () => {
    // The answers are dropped before the caller goes on, since onVerified may close the screen.
    forgetAnswers();
    onVerified();
  });

  const requestCode = () =>
    dispatch(userActions.getMobileVerificationCode({ mobile: mobileNumber }));

  // Opening the dialog is only a wish: it appears when the request has ended without error. After
  // verify it is open but hidden while loading; success shows it, and a failure keeps it hidden,
  // leaving room for the error on the page.
  return {
    verify: () => {
      setOpen(true);
      requestCode();
    },
    closeDialog: () => setOpen(false),
    dialog: {
      ...dialog,
      isVisible: isOpen && !isLoading && !errorMessage,
      mobileNumber,
      isButtonLoading: loading,
      onRequestCode: requestCode,
      onSubmit: () => {
        // An empty code is ignored, and so is a second submit while the first check is running.
        if (dialog.code && !loading) checkCode(mobileNumber, true);
      },
    },
  };
}
