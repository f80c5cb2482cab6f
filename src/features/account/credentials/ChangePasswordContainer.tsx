import { authActions } from '@zor/common/data/auth/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { UpdatePasswordType } from '@zor/common/domain/account/constants';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { goBack, navigate, resetNavigationToDashboard } from '../../../navigation/navigate';
import { hasPassword } from '../hasPassword';
import { reportSuccess } from '../reports';
import { useWhenRaised } from '../useWhenRaised';
import { ChangePassword } from './ChangePassword';
import type { PasswordForm } from './passwordForm';

/** Changes or sets the sign-in password, and signs in with it: the old tokens may have ended. */
export function ChangePasswordContainer() {
  const store = useAppStore();
  const { dispatch } = store;
  const { profile, isLoading, errorMessage, isPasswordUpdated } = useAppSelector(
    (state) => state.user,
  );
  const { isLoading: isSigningIn, isAuthSuccess } = useAppSelector((state) => state.login);
  const [sentPassword, setSentPassword] = useState('');
  const [isDone, setDone] = useState(false);
  const type = hasPassword(profile) ? UpdatePasswordType.change : UpdatePasswordType.set;

  useEffect(() => {
    dispatch(userActions.resetUserAccount());
  }, [dispatch]);

  const save = ({ currentPassword, newPassword }: PasswordForm) => {
    Keyboard.dismiss();
    setSentPassword(newPassword);
    dispatch(
      type === UpdatePasswordType.change
        ? userActions.changeUserPassword({ oldPassword: currentPassword, newPassword })
        : userActions.setUserPassword({ password: newPassword }),
    );
  };
  useWhenRaised(isPasswordUpdated, () => {
    reportSuccess(store, 'UserManagement:passwordUpdateSuccess');
    const username = profile?.userName || profile?.email || '';
    dispatch(authActions.login({ username, password: sentPassword }));
    dispatch(userActions.resetUserAccount());
    setDone(true);
  });
  useWhenRaised(isDone && !isSigningIn, () => {
    goBack();
    // It may take a one-time code, which the sign-in screen asks for.
    if (!isAuthSuccess) navigate('Login', { loginNavigatesTo: 'MyZOR' });
  });

  return (
    <View style={{ flex: 1 }}>
      <ChangePassword
        email={profile?.email ?? ''}
        type={type}
        errorResponse={errorMessage}
        onErrorDismiss={() => dispatch(userActions.resetError())}
        onSave={save}
        onGoBack={() => {
          dispatch(userActions.resetUserAccount());
          resetNavigationToDashboard();
        }}
      />
      <LoadingScreen fullscreen loading={isLoading || isSigningIn} />
    </View>
  );
}
