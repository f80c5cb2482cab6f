import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { engagement } from '@zor/common/platform/engagement';
import { tagManagement } from '@zor/common/platform/tagManagement';
import { useEffect } from 'react';

import { navigate, resetNavigationToDashboard } from '../../navigation/navigate';
import { fetchMemberData } from '../memberData';

/** Keeps the outside services and the member's data in step with who is signed in. */
export function useSignInRules() {
  const { dispatch, getState } = useAppStore();
  const { isAuthSuccess, isShowLogin } = useAppSelector((state) => state.login);
  // The member, whatever their tokens: these are renewed from time to time.
  const cardNumber = useAppSelector((state) => state.login.currentUser?.cardNumber);
  const profile = useAppSelector((state) => state.user.profile);
  const currentSocialUser = useAppSelector((state) => state.social.currentSocialUser);

  useEffect(() => {
    const { currentUser } = getState().login;
    if (!isAuthSuccess || !currentUser) {
      tagManagement.addData({ logged_in: false, customer_id: null }, 'forever');
      return;
    }
    const brazeId = currentUser.brazeId || getState().user.profile?.brazeId;
    if (brazeId) engagement.changeUser(brazeId);
    tagManagement.addData({ logged_in: true }, 'forever');
    fetchMemberData(dispatch);
  }, [dispatch, getState, isAuthSuccess, cardNumber, currentSocialUser]);

  useEffect(() => {
    if (profile) tagManagement.addData({ customer_id: profile.id }, 'forever');
  }, [profile]);

  useEffect(() => {
    if (!isShowLogin) return;
    // One step back from the sign-in must not lead to a screen of the member before.
    resetNavigationToDashboard();
    navigate('Login', { loginNavigatesTo: 'Home' });
  }, [isShowLogin]);
}
