import { useAppSelector } from '@zor/common/data/store/hooks';

import { ScreenBoundary } from '../../../navigation/ScreenBoundary';
import { RateExperienceContainer } from '../../orders/lazyParts';
import { OnBoardingCarousel } from '../marketing/OnBoardingCarousel';
import { useLocationPermission } from './useLocationPermission';
import { useIsBuildOutdated } from './useIsBuildOutdated';
import { useRatingRequest } from './useRatingRequest';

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
  const isOutdated = useIsBuildOutdated();
  useLocationPermission(!isOutdated);
  if (isOutdated) return null;
  return questions.map((Question, index) => (
    <ScreenBoundary key={index} isOptional>
      <Question />
    </ScreenBoundary>
  ));
}
