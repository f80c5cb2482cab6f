import { useIsFocused } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import type { PromotionCardData } from '@zor/common/domain/types/config';
import { engagement } from '@zor/common/platform/engagement';
import { useEffect, useState } from 'react';

import { lazyPart } from '../../../navigation/lazyPart';
import type { OnBoardingSlidesProps } from './OnBoardingSlides';
import { onboardingFrom } from './contentCards';
import { useContentCards } from './useContentCards';

const DELAY_MS = 1000;

/** The slides of the onboarding, shown once the customer has been on the home screen for a moment. */
function useOnBoarding() {
  const [slides, setSlides] = useState<PromotionCardData[]>([]);
  const [isVisible, setVisible] = useState(false);
  const isDue = useIsFocused() && slides.length > 0;

  useContentCards((cards) => {
    const received = onboardingFrom(cards);
    if (received.length) setSlides(received);
  });

  useEffect(() => {
    const timer = setTimeout(setVisible, DELAY_MS, isDue);
    return () => clearTimeout(timer);
  }, [isDue]);

  const onFinish = () => {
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
