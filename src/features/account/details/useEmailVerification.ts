/*
 * Asks for the verification message and reports the outcome as a toast. The returned function
 * starts the request; the answer is awaited through the loading flag in the store.
 */
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { t } from '@zor/common/texts';
import { useState } from 'react';

import { reportSuccess } from '../reports';
import { useWhenRaised } from '../useWhenRaised';

/** Has the message with the link sent again that verifies the address. */
export function useEmailVerification() {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { verifyEmailAddressLoading } = useAppSelector((state) => state.user);
  // Keeps the idle state before the first request from being taken for an answer.
  const [isAsked, setAsked] = useState(false);

  useWhenRaised(isAsked && !verifyEmailAddressLoading, () => {
    const { verifyEmailAddressError: error } = getState().user;
    if (!error) {
      reportSuccess(store, 'UserManagement:verifyEmailAddressSuccess');
      return;
    }
    // Only a refusal means that there is nothing left to verify.
    const isRefused = Number(error.statusCode) >= 400 && Number(error.statusCode) < 500;
    // Codes from 400 to 499 count as a refusal: 409 gives the verification text, 500 the general
    // one. A missing code becomes NaN, fails both comparisons and gives the general text as well.
    const title = isRefused
      ? t('UserManagement:verifyEmailAddressError')
      : t('Error:defaultErrorHeading');
    dispatch(userActions.setMessageToast({ title, iconType: 'alert' }));
  });

  return () => {
    dispatch(userActions.verifyEmailAddress());
    setAsked(true);
  };
}
