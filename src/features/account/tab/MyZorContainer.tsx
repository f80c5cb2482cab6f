import { useIsFocused } from '@react-navigation/native';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { DeleteAccountModal } from '../signOut/DeleteAccountModal';
import { LogoutModal } from '../signOut/LogoutModal';
import { MyZOR } from './MyZOR';
import { useAccountLinks } from './useAccountLinks';

/** The account tab. What one member has opened in it goes with them. */
export function MyZorContainer() {
  const member = useAppSelector((state) => state.login.currentUser?.cardNumber);
  return <AccountTab key={member ?? 'guest'} />;
}

function AccountTab() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const actions = useAccountLinks();
  const { isAuthSuccess } = useAppSelector((state) => state.login);
  const { profile, isLoading, isDeleteUserLoading } = useAppSelector((state) => state.user);
  const rewardsCount = useAppSelector((state) => state.loyalty.rewards.length);
  const [isLogoutVisible, setLogoutVisible] = useState(false);
  const [isDeleteConfirmVisible, setDeleteConfirmVisible] = useState(false);

  useEffect(() => {
    if (isFocused && isAuthSuccess) dispatch(loyaltyActions.getUserRewards());
  }, [dispatch, isFocused, isAuthSuccess]);

  return (
    <View style={{ flex: 1 }}>
      <MyZOR
        actions={actions}
        isUserAuthenticated={isAuthSuccess}
        userProfile={profile}
        rewardsCount={rewardsCount}
        setLogoutModal={setLogoutVisible}
        onDeleteMyAccountPress={() => setDeleteConfirmVisible(true)}
      />
      <DeleteAccountModal
        isDeleteConfirmVisible={isDeleteConfirmVisible}
        setIsDeleteConfirmVisible={setDeleteConfirmVisible}
      />
      <LogoutModal isVisible={isLogoutVisible} setIsVisible={setLogoutVisible} />
      <LoadingScreen fullscreen loading={isFocused && (isLoading || isDeleteUserLoading)} />
    </View>
  );
}
