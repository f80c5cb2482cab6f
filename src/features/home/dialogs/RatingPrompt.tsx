import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@zor/common/data/store/hooks';

import { RateExperienceContainer } from '../../orders/lazyParts';
import { useRatingRequest } from './useRatingRequest';

/** Asks how an order was when the engagement service says so. */
export function RatingPrompt() {
  const isFocused = useIsFocused();
  const isAsked = useAppSelector(
    ({ order, analytics }) => !!order.ratingOrder && analytics.showRatingModal,
  );
  const isRated = useAppSelector((state) => state.order.ratingValue !== null);
  const close = useRatingRequest();
  // A rating may wait there for the member's id.
  if (!isAsked && !isRated) return null;
  return <RateExperienceContainer showRating={isFocused && isAsked} setShowRating={close} />;
}
