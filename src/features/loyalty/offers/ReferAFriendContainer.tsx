/*
 * Shows the refer-a-friend offer from the app's settings and lets a member share a personal link.
 * The hook loads the profile when the link is missing, and its `share` becomes the page's main
 * button. Results come back as toasts in the store, while the profile's loading flag drives the
 * button.
 */
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { openLink } from '@zor/common/platform/links';
import { shareText } from '@zor/common/platform/share';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { useEffect } from 'react';

import { navigate } from '../../../navigation/navigate';
import { OfferHeader } from './OfferHeader';
import { RewardsScreen } from './RewardsScreen';

/** Shares the member's own link. */
function useReferral(shareMessage = '') {
  const { dispatch } = useAppStore();
  const isMember = useAppSelector((state) => state.login.isAuthSuccess);
  const referralLink = useAppSelector((state) => state.user.profile?.referralLink);
  const isLoading = useAppSelector((state) => state.user.isLoading);

  // An empty link counts as missing, just like a profile that has not arrived.
  const needsLink = isMember && !referralLink;
  // Runs when `needsLink` turns true and not again while it stays so: a load that brings no link
  // is not repeated here, but by the next press of the button.
  useEffect(() => {
    if (needsLink) dispatch(userActions.getUserProfile());
  }, [dispatch, needsLink]);

  // The effect does nothing but return its cleanup, so the toast is cleared when the screen goes
  // and does not outlive it.
  useEffect(
    () => () => {
      dispatch(userActions.setMessageToast(null));
    },
    [dispatch],
  );

  const share = async () => {
    // A guest has no link to share, so the press leads to the login, which is told the route to go
    // on to.
    if (!isMember) {
      navigate('Login', { loginNavigatesTo: 'ReferAFriend' });
      return;
    }
    try {
      // Asks for the profile again for the sake of a later press; this one does not wait for it
      // and ends in the alert below.
      if (!referralLink) {
        dispatch(userActions.getUserProfile());
        throw new Error('The member has no referral link');
      }
      // `trim` matters when there is no message: an empty one would otherwise leave a space before
      // the link.
      const outcome = await shareText({ message: `${shareMessage} ${referralLink}`.trim() });
      // Any outcome but 'shared' gets the toast about the copied link.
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

export function ReferAFriendContainer() {
  const offer = useAppSelector((state) => state.dashboard.mobileAppConfig?.referAFriend);
  const { isLoading, share } = useReferral(offer?.shareMessage);
  // The offer comes with the app's remote settings, which may still be on their way.
  if (!offer) return <OfferHeader title={t('Loyalty:referTitle')} backTestId="BackIconButton" />;
  // Renamed to the keys that `terms` has in RewardsScreen; without an address the page draws no
  // link.
  const { termsConditionsUrl: url, termsConditionsTitle: description } = offer;
  return (
    <RewardsScreen
      pageTitle={t('Loyalty:referTitle')}
      title={t('Loyalty:referTitle')}
      assetImage={images.refer_a_friend}
      priceDescription={offer.rewardDescription}
      expiryDate={offer.expiryDate}
      offerDescription={offer.description}
      intraTitle={offer.stepsTitle}
      stepText={offer.steps}
      terms={{ url, description }}
      openURL={() => url && void openLink(url)}
      mainButtonName={offer.shareButtonTitle}
      onMainButtonPressed={share}
      loading={isLoading}
    />
  );
}
