import { useAppSelector } from '@zor/common/data/store/hooks';
import { openLink } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';

import { OfferHeader } from './OfferHeader';
import { RewardsScreen } from './RewardsScreen';
import { useReferral } from './useReferral';

export function ReferAFriendContainer() {
  const offer = useAppSelector((state) => state.dashboard.mobileAppConfig?.referAFriend);
  const { isLoading, share } = useReferral(offer?.shareMessage);
  // The offer comes with the app's remote settings, which may still be on their way.
  if (!offer) return <OfferHeader title={t('Loyalty:referTitle')} backTestId="BackIconButton" />;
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
