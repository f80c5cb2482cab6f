/*
 * Joins local state about one attempt with the request state in the user slice. An attempt runs
 * from requestCode through changeCode to confirmCode, and ends when the dialog is closed or the
 * code could not be sent.
 */
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { errorText } from '@zor/common/domain/format/errorText';
import { useState } from 'react';

import { useWhenRaised } from '../useWhenRaised';

/** Deletes the account once the member has confirmed it with the code from their phone. */
export function useAccountDeletion() {
  const dispatch = useAppDispatch();
  const { errorMessage, isDeleteUserLoading, isAccountVerificationCodeSent } = useAppSelector(
    (state) => state.user,
  );
  const [isStarted, setStarted] = useState(false);
  const [code, setCode] = useState('');
  const [isCodeMissing, setCodeMissing] = useState(false);
  // While a request is loading, the code dialog is hidden and no toast is raised.
  const isCodeAwaited = isStarted && !isDeleteUserLoading;

  // A failure before the code was sent has no dialog to appear in, so it becomes a toast and ends
  // the attempt. Once the code is sent, an error stays in the state and shows at the input
  // instead.
  useWhenRaised(isCodeAwaited && !isAccountVerificationCodeSent && !!errorMessage, () => {
    dispatch(userActions.setMessageToast({ title: errorText(errorMessage), iconType: 'alert' }));
    dispatch(userActions.resetError());
    setStarted(false);
  });

  return {
    code,
    isCodeDialogVisible: isCodeAwaited && isAccountVerificationCodeSent,
    isCodeError: isCodeMissing || !!errorMessage,
    /** The field itself says that it must be filled in. */
    codeErrorMessage: errorMessage && errorText(errorMessage),
    closeCodeDialog: () => setStarted(false),

    requestCode: () => {
      setCode('');
      setCodeMissing(false);
      setStarted(true);
      // An older error would otherwise meet the condition for the toast as soon as the attempt has
      // started, and end it.
      dispatch(userActions.resetError());
      dispatch(userActions.deleteAccountVerificationCode());
    },
    changeCode: (typed: string) => {
      setCode(typed);
      setCodeMissing(false);
      // The error was about the previous input, so typing removes it.
      if (errorMessage) dispatch(userActions.resetError());
    },
    confirmCode: () => {
      setCodeMissing(!code);
      if (!code) return;
      dispatch(userActions.resetError());
      dispatch(userActions.verifyDeleteAccountCode({ code: Number.parseInt(code, 10) }));
    },
  };
}
