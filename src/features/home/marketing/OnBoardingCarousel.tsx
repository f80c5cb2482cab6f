import { lazyPart } from '../../../navigation/lazyPart';
import type { OnBoardingSlidesProps } from './OnBoardingSlides';
import { useOnBoarding } from './useOnBoarding';

const OnBoardingSlides = lazyPart<OnBoardingSlidesProps>(
  async () => (await import('./OnBoardingSlides')).OnBoardingSlides,
);

/** Introduces the app for as long as marketing sends the pictures for it. */
export function OnBoardingCarousel() {
  const onBoarding = useOnBoarding();
  return onBoarding.slides.length > 0 && <OnBoardingSlides {...onBoarding} />;
}
