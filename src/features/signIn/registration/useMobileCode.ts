import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { VerificationCodeChannel } from '@zor/common/domain/account/constants';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { fullMobileNumber } from './registrationForm';

/** Has a code sent to the mobile number of the form and checks what the customer received. */
export function useMobileCode() {
  const { dispatch, getState } = useAppStore();
  const { loading, isOTPError, getVerificationCodeSuccess, verifyCodeErrorResponse } =
    useAppSelector((state) => state.registration);
  const [isOpen, setOpen] = useState(false);
  const [code, setCode] = useState('');
  const mobileNumber = () => fullMobileNumber(getState().registrationDetails);
  const forgetAnswers = () => dispatch(RegistrationAction.resetMobileVerification());

  const isCodeAsked = getVerificationCodeSuccess || (isOTPError && !loading);
  if (isCodeAsked && !isOpen) setOpen(true);
  useEffect(() => {
    if (getVerificationCodeSuccess) dispatch(RegistrationAction.resetMobileVerification());
  }, [dispatch, getVerificationCodeSuccess]);
  useEffect(() => {
    if (isOpen) AnalyticsInstance?.trackView(Events.ValidateMobile);
  }, [isOpen]);

  const requestCode = () => {
    const channel = VerificationCodeChannel.MOBILE;
    dispatch(RegistrationAction.getVerificationCode({ mobile: mobileNumber(), channel }));
  };

  return {
    code,
    isOpen,
    requestCode,
    dialog: {
      isVisible: isOpen && !loading,
      code,
      isInputError: isOTPError || !!verifyCodeErrorResponse,
      errorMessage: verifyCodeErrorResponse?.message || verifyCodeErrorResponse?.heading,
      onRequestCode: requestCode,
      onChangeCode: (typed: string) => {
        setCode(typed);
        forgetAnswers();
      },
      onSubmit: () => {
        Keyboard.dismiss();
        setOpen(false);
        if (!code) return;
        dispatch(
          RegistrationAction.verifyCode({
            code: Number.parseInt(code, 10),
            mobileNumber: mobileNumber(),
            isLoggedIn: false,
          }),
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
