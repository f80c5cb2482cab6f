import { ScreenBoundary } from '../../../navigation/ScreenBoundary';
import { OnBoardingCarousel } from '../marketing/OnBoardingCarousel';
import { RatingPrompt } from './RatingPrompt';
import { UpdateAppModal } from './UpdateAppModal';
import { useLocationPermission } from './useLocationPermission';
import { useOutdatedBuild } from './useOutdatedBuild';

const questions = [OnBoardingCarousel, RatingPrompt];

/** What the home screen may ask. An app that is too old asks for nothing but its update. */
export function HomeDialogs() {
  const isOutdated = useOutdatedBuild();
  useLocationPermission(!isOutdated);
  if (isOutdated) return <UpdateAppModal />;
  return questions.map((Question, index) => (
    <ScreenBoundary key={index} isOptional>
      <Question />
    </ScreenBoundary>
  ));
}
