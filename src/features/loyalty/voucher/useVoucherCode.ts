import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useEffect, useState } from 'react';

import { goBack } from '../../../navigation/navigate';

/** Sends a code and waits for what becomes of it: the screen closes, or says why it was refused. */
export function useVoucherCode() {
  const { dispatch, getState } = useAppStore();
  const { voucherLoading: isLoading, voucherError } = useAppSelector((state) => state.loyalty);
  const [code, setCode] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const [isSubmitted, setSubmitted] = useState(false);

  if (isSubmitted && !isLoading && voucherError) {
    setSubmitted(false);
    setErrorMessage(voucherError);
  }
  const isAccepted = isSubmitted && !isLoading && !voucherError;
  useEffect(() => {
    if (isAccepted) goBack();
  }, [isAccepted]);

  return {
    code,
    errorMessage,
    isLoading,
    setCode: (text: string) => {
      setCode(text);
      setErrorMessage('');
    },
    onApply: () => {
      const sent = code.replaceAll(' ', '').toUpperCase();
      // Asks the store itself: a second tap may come before the screen is drawn again.
      if (!sent || getState().loyalty.voucherLoading) return;
      setCode(sent);
      dispatch(loyaltyActions.applyVoucherCode(sent));
      setSubmitted(true);
    },
  };
}
