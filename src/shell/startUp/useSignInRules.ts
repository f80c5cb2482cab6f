import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { engagement } from '@zor/common/platform/engagement';
import { tagManagement } from '@zor/common/platform/tagManagement';
import { useEffect } from 'react';

import { navigate } from '../../navigation/navigate';
import { fetchMemberData } from '../memberData';

/** Keeps the outside services and the member's data in step with who is signed in. */
export function useSignInRules() {
  const { dispatch, getState } = useAppStore();
  const { isAuthSuccess, currentUser, isShowLogin } = useAppSelector((state) => state.login);
  const profile = useAppSelector((state) => state.user.profile);
  const currentSocialUser = useAppSelector((state) => state.social.currentSocialUser);

  useEffect(() => {
    if (!isAuthSuccess || !currentUser) {
      tagManagement.addData({ logged_in: false, customer_id: null }, 'forever');
      return;
    }
    const brazeId = currentUser.brazeId || getState().user.profile?.brazeId;
    if (brazeId) engagement.changeUser(brazeId);
    tagManagement.addData({ logged_in: true }, 'forever');
    fetchMemberData(dispatch);
  }, [dispatch, getState, isAuthSuccess, currentUser, currentSocialUser]);

  useEffect(() => {
    if (profile) tagManagement.addData({ customer_id: profile.id }, 'forever');
  }, [profile]);

  useEffect(() => {
    if (isShowLogin) navigate('Login', { loginNavigatesTo: 'Home' });
  }, [isShowLogin]);
}
