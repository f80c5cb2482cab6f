import { useIsFocused } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import type { PromotionCardData } from '@zor/common/domain/types/config';
import { engagement } from '@zor/common/platform/engagement';
import { useIsCovered } from '@zor/common/ui/modal/modalOrder';
import { useEffect, useState } from 'react';

import { lazyPart } from '../../../navigation/lazyPart';
import type { OnBoardingSlidesProps } from './OnBoardingSlides';
import { onboardingFrom } from './contentCards';
import { useContentCards } from './useContentCards';

const DELAY_MS = 1000;

/** The slides of the onboarding, shown once the customer has been on the home screen for a moment with nothing over it. */
function useOnBoarding() {
  const [slides, setSlides] = useState<PromotionCardData[]>([]);
  const [finished, setFinished] = useState<PromotionCardData[]>([]);
  const [isVisible, setVisible] = useState(false);
  const isCovered = useIsCovered();
  const isDue = useIsFocused() && !isCovered && slides.length > 0;

  useContentCards((cards) => {
    // Marketing sends them on until it has heard that they were seen.
    const received = onboardingFrom(cards).filter(({ id }) =>
      finished.every((card) => card.id !== id),
    );
    if (received.length) setSlides(received);
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(setVisible, DELAY_MS, true);
    return () => clearTimeout(timer);
  }, [isDue]);

  const onFinish = () => {
    setVisible(false);
    setFinished([...finished, ...slides]);
    setSlides([]);
    AnalyticsInstance?.trackBrazeEvent(Events.OnBoardingViewed);
    engagement.requestImmediateDataFlush();
  };
  return { slides, isVisible, onFinish };
}

const OnBoardingSlides = lazyPart<OnBoardingSlidesProps>(
  async () => (await import('./OnBoardingSlides')).OnBoardingSlides,
);

/** Introduces the app for as long as marketing sends the pictures for it. */
export function OnBoardingCarousel() {
  const onBoarding = useOnBoarding();
  return onBoarding.slides.length > 0 && <OnBoardingSlides {...onBoarding} />;
}
