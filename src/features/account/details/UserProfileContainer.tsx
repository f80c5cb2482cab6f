import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect } from 'react';
import { View } from 'react-native';

import { goBack, navigate } from '../../../navigation/navigate';
import { useMembersOnly } from '../../../navigation/useMembersOnly';
import { openContactPage } from '../reports';
import { useWhenRaised } from '../useWhenRaised';
import { useEmailVerification } from './useEmailVerification';
import { UserProfileView } from './UserProfileView';

/** The member's personal details. */
export function UserProfileContainer() {
  const store = useAppStore();
  const { dispatch } = store;
  const { profile, isLoading, errorMessage, isUpdateUserSuccess, verifyEmailAddressLoading } =
    useAppSelector((state) => state.user);
  const verifyEmail = useEmailVerification();
  const isOpen = useMembersOnly();

  useEffect(() => {
    if (!isOpen) return;
    dispatch(userActions.resetUserAccount());
    dispatch(userActions.getUserProfile());
  }, [dispatch, isOpen]);

  const leave = () => {
    dispatch(userActions.resetUserAccount());
    goBack();
  };
  useWhenRaised(isUpdateUserSuccess, goBack);

  return (
    <View style={{ flex: 1 }}>
      <UserProfileView
        userProfile={profile}
        errorMessage={errorMessage}
        onUpdateUserAccount={(change) => dispatch(userActions.updateUserProfile(change))}
        onErrorDismiss={() => dispatch(userActions.resetError())}
        onVerifyEmail={verifyEmail}
        goToEmailUpdate={() => navigate('UpdateEmail')}
        goToContactUs={() => openContactPage(store)}
        onGoBack={leave}
      />
      <LoadingScreen fullscreen loading={isOpen && (isLoading || verifyEmailAddressLoading)} />
    </View>
  );
}
