import { useAppSelector } from '@zor/common/data/store/hooks';
import { closeApp } from '@zor/common/platform/backButton';
import { AppSettings } from '@zor/common/platform/config';
import { openSystemLink } from '@zor/common/platform/links';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

import { ScreenBoundary } from '../../../navigation/ScreenBoundary';
import { RateExperienceContainer } from '../../orders/lazyParts';
import { OnBoardingCarousel } from '../marketing/OnBoardingCarousel';
import { useLocationPermission } from './useLocationPermission';
import { useOutdatedBuild } from './useOutdatedBuild';
import { useRatingRequest } from './useRatingRequest';

/** The only way on is the store. */
export function UpdateAppModalContainer() {
  const { header, message, buttonName, playStoreLink, appStoreLink } =
    useAppSelector((state) => state.dashboard.mobileAppConfig?.mobileAppVersion) ?? {};
  const storeLink =
    operatingSystem.name === 'android'
      ? playStoreLink || AppSettings.googlePlayStore
      : appStoreLink || AppSettings.appStore;
  return (
    <ModalWithButton
      isVisible
      showCloseButton={false}
      onModalClose={closeApp}
      image={images.illustration_error}
      title={header || t('Dashboard:forceUpdateTitle')}
      messageBold={message || t('Dashboard:forceUpdateDesc')}
      primaryButton={{
        name: buttonName || t('Dashboard:forceUpdateButton'),
        action: () => void openSystemLink(storeLink ?? ''),
      }}
    />
  );
}

/** Asks how an order was when the engagement service says so. */
function RatingPrompt() {
  const isAsked = useAppSelector(
    ({ order, analytics }) => !!order.ratingOrder && analytics.showRatingModal,
  );
  const isRated = useAppSelector((state) => state.order.ratingValue !== null);
  const close = useRatingRequest();
  // A rating may wait there for the member's id.
  if (!isAsked && !isRated) return null;
  return <RateExperienceContainer showRating={isAsked} setShowRating={close} />;
}

const questions = [OnBoardingCarousel, RatingPrompt];

/** What the home screen may ask. An app that is too old asks for nothing but its update. */
export function HomeDialogs() {
  const isOutdated = useOutdatedBuild();
  useLocationPermission(!isOutdated);
  if (isOutdated) return <UpdateAppModalContainer />;
  return questions.map((Question, index) => (
    <ScreenBoundary key={index} isOptional>
      <Question />
    </ScreenBoundary>
  ));
}
