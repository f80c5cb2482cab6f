/*
 * Gives a screen what it needs to share the member's link: a loading flag and a `share` function
 * to call on a press. The link is read from the profile in the store, which is requested when a
 * member has none there, and the toast is cleared on unmount.
 */
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { shareText } from '@zor/common/platform/share';
import { t } from '@zor/common/texts';
import { useEffect } from 'react';

import { navigate } from '../../../navigation/navigate';

/** Shares the member's own link. */
export function useReferral(shareMessage = '') {
  const { dispatch } = useAppStore();
  const isMember = useAppSelector((state) => state.login.isAuthSuccess);
  const referralLink = useAppSelector((state) => state.user.profile?.referralLink);
  const isLoading = useAppSelector((state) => state.user.isLoading);

  // False for a guest, so no profile is requested before the login.
  const needsLink = isMember && !referralLink;
  useEffect(() => {
    if (needsLink) dispatch(userActions.getUserProfile());
  }, [dispatch, needsLink]);

  useEffect(
    () => () => {
      dispatch(userActions.setMessageToast(null));
    },
    [dispatch],
  );

  const share = async () => {
    if (!isMember) {
      navigate('Login', { loginNavigatesTo: 'ReferAFriend' });
      return;
    }
    try {
      if (!referralLink) {
        dispatch(userActions.getUserProfile());
        // Caught a few lines below, so a missing link and a failed share end in the same alert.
        throw new Error('The member has no referral link');
      }
      // With the message 'Join me' the text is 'Join me', a space and the link; without one it is
      // the link alone.
      const outcome = await shareText({ message: `${shareMessage} ${referralLink}`.trim() });
      if (outcome === 'shared') return;
      dispatch(
        userActions.setMessageToast({ title: t('Loyalty:linkCopiedBtn'), iconType: 'check' }),
      );
    } catch {
      const title = t('Loyalty:referAFriendErrorMessage');
      dispatch(userActions.setMessageToast({ title, iconType: 'alert' }));
    }
  };
  return { isLoading, share };
}
