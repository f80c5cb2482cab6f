import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { useEffect, useState } from 'react';

import { useWhenRaised } from '../useWhenRaised';

/** Has a code sent to the number and checks it; the number then belongs to the account. */
export function useNumberVerification(mobileNumber: string, onVerified: () => void) {
  const { dispatch } = useAppStore();
  const { isLoading, errorMessage } = useAppSelector((state) => state.user);
  const { loading, isVerified, isOTPError, verifyCodeErrorResponse } = useAppSelector(
    (state) => state.registration,
  );
  const [isOpen, setOpen] = useState(false);
  const [code, setCode] = useState('');
  const forgetAnswers = () => dispatch(RegistrationAction.resetMobileVerification());

  // The sign-up shares these answers.
  useEffect(() => {
    dispatch(RegistrationAction.resetMobileVerification());
  }, [dispatch]);
  useEffect(() => {
    if (isOpen) AnalyticsInstance?.trackView(Events.ValidateMobile);
  }, [isOpen]);
  useWhenRaised(isVerified, () => {
    forgetAnswers();
    onVerified();
  });

  const requestCode = () =>
    dispatch(userActions.getMobileVerificationCode({ mobile: mobileNumber }));

  return {
    verify: () => {
      setOpen(true);
      requestCode();
    },
    dialog: {
      isVisible: isOpen && !isLoading && !errorMessage,
      mobileNumber,
      code,
      isButtonLoading: loading,
      isInputError: isOTPError || !!verifyCodeErrorResponse,
      errorMessage: verifyCodeErrorResponse?.message,
      onRequestCode: requestCode,
      onChangeCode: (typed: string) => {
        setCode(typed);
        forgetAnswers();
      },
      onSubmit: () => {
        if (!code || loading) return;
        const typedCode = Number.parseInt(code, 10);
        dispatch(
          RegistrationAction.verifyCode({ code: typedCode, mobileNumber, isLoggedIn: true }),
        );
      },
      onClose: () => {
        setOpen(false);
        setCode('');
        forgetAnswers();
      },
    },
  };
}
