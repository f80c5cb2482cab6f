/*
 * Holds the open flag and the typed code in local state, while the outcome of a check lives in the
 * registration slice of the store. Checking dispatches the typed code, and the error fields read
 * back from the store feed `dialog`. Typing and closing both reset the stored outcome, so an old
 * error does not stay beside new input.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { useEffect, useState } from 'react';

/** The typed code and its answer, for `MobileCodeDialog`. */
export function useMobileCodeDialog() {
  const dispatch = useAppDispatch();
  const { isOTPError, verifyCodeErrorResponse } = useAppSelector((state) => state.registration);
  const [isOpen, setOpen] = useState(false);
  const [code, setCode] = useState('');
  const forgetAnswers = () => dispatch(RegistrationAction.resetMobileVerification());

  // Depends on `isOpen` alone, so typing into an open dialog does not track another view.
  useEffect(() => {
    if (isOpen) AnalyticsInstance?.trackView(Events.ValidateMobile);
  }, [isOpen]);

  return {
    isOpen,
    setOpen,
    forgetAnswers,
    clearCode: () => setCode(''),
    checkCode: (mobileNumber: string, isLoggedIn: boolean) => {
      const typedCode = Number.parseInt(code, 10);
      dispatch(RegistrationAction.verifyCode({ code: typedCode, mobileNumber, isLoggedIn }));
    },
    dialog: {
      code,
      isInputError: isOTPError || !!verifyCodeErrorResponse,
      errorMessage: verifyCodeErrorResponse?.message,
      onChangeCode: (typed: string) => {
        setCode(typed);
        forgetAnswers();
      },
      onClose: () => {
        setOpen(false);
        setCode('');
        forgetAnswers();
      },
    },
  };
}
