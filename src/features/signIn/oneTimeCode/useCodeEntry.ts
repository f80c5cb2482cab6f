import { authActions } from '@zor/common/data/auth/slice';
import { useAppStore } from '@zor/common/data/store/hooks';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import type { FormInputHandle } from '@zor/common/ui/form/FormInput';
import { useEffect, useRef, useState } from 'react';

import { useDeviceIds } from '../useDeviceIds';

export const CODE_LENGTH = 6;
const SETTLING_MS = 1000;

/** The code as it is typed. A complete one is checked at once. */
export function useCodeEntry(mfaToken: string, mfaError: ApiErrorResponse | null | undefined) {
  const { dispatch, getState } = useAppStore();
  const deviceId = useDeviceIds()?.deviceId;
  const [code, setCode] = useState('');
  const field = useRef<FormInputHandle>(null);

  useEffect(() => {
    // Password managers put the address or the password of the step before into the new field.
    const timer = setTimeout(() => {
      setCode('');
      field.current?.focus();
    }, SETTLING_MS);
    return () => clearTimeout(timer);
  }, []);
  const [knownError, setKnownError] = useState(mfaError);
  if (mfaError !== knownError) {
    setKnownError(mfaError);
    if (mfaError) setCode('');
  }

  const sent = useRef('');
  const submit = (typed = code) => {
    // A corrected code takes the place of the one that is being checked.
    const isBeingChecked = getState().login.otpSubmittedLoading && sent.current === typed;
    if (deviceId === undefined || isBeingChecked) return;
    sent.current = typed;
    dispatch(authActions.verifyLoginOTP({ code: typed, deviceId, mfaToken, scope: 'login' }));
  };

  return {
    field,
    code,
    isComplete: code.length === CODE_LENGTH,
    submit,
    change: (typed: string) => {
      setCode(typed);
      if (typed.length === CODE_LENGTH) submit(typed);
    },
  };
}
