import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { AppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { errorText } from '@zor/common/domain/format/errorText';
import { CollectionType } from '@zor/common/domain/order/constants';
import { clearAsyncStorage } from '@zor/common/platform/storage';
import { useState } from 'react';

import { resetNavigationToDashboard } from '../../../navigation/navigate';
import { reportSuccess } from '../reports';
import { useWhenRaised } from '../useWhenRaised';
import { forgetMember } from './signOut';

/** The sign-out has emptied what was the member's; this is what it leaves for the next guest. */
function forgetCustomer({ dispatch }: AppStore) {
  // First the state: the device's copy of the orders is written from it.
  dispatch(guestActions.clearGuest());
  dispatch(
    orderActions.setupOrder({ orderCollectionType: CollectionType.PICK_UP, orderASAP: true }),
  );
  void clearAsyncStorage();
  forgetMember();
}

/** Deletes the account once the member has confirmed it with the code from their phone. */
export function useAccountDeletion() {
  const store = useAppStore();
  const { dispatch } = store;
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { errorMessage, isDeleteUserLoading, isAccountVerificationCodeSent, isAccountDeleted } =
    useAppSelector((state) => state.user);
  const [isStarted, setStarted] = useState(false);
  const [code, setCode] = useState('');
  const [isCodeMissing, setCodeMissing] = useState(false);
  const isCodeAwaited = isStarted && isSignedIn && !isDeleteUserLoading;

  useWhenRaised(isCodeAwaited && !isAccountVerificationCodeSent && !!errorMessage, () => {
    dispatch(userActions.setMessageToast({ title: errorText(errorMessage), iconType: 'alert' }));
    dispatch(userActions.resetError());
  });

  useWhenRaised(!!isAccountDeleted, () => {
    resetNavigationToDashboard();
    forgetCustomer(store);
    reportSuccess(store, 'UserManagement:deleteSuccessModal');
    dispatch(userActions.verifyDeleteAccountCodeSuccess(false));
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
      dispatch(userActions.resetError());
      dispatch(userActions.deleteAccountVerificationCode());
    },
    changeCode: (typed: string) => {
      setCode(typed);
      setCodeMissing(false);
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
