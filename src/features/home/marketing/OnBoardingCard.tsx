/*
 * Draws an onboarding picture across the full width and as high as the window without its safe
 * areas: 800 with insets of 50 and 34 leaves 716. Smaller devices show the whole picture, others
 * fill the area and may crop it.
 */
import { isSmallerDevice } from '@zor/common/platform/device/deviceSize';
import { MenuImage } from '@zor/common/ui/content/MenuImage';
import { testId } from '@zor/common/ui/testId';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCardImpression } from '../../loyalty/rewards/useCardImpression';

export interface OnBoardingCardProps {
  /** Of the content card. */
  id: string;
  imageUrl?: string;
  /**
   * Handed to useCardImpression together with the card id.
   */
  active: boolean;
}

/** One picture of the onboarding, as large as the screen. */
export function OnBoardingCard({ id, imageUrl = '', active }: OnBoardingCardProps) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  useCardImpression(id, active);
  return (
    <MenuImage
      source={imageUrl}
      resizeMode={isSmallerDevice() ? 'contain' : 'cover'}
      style={{ width: '100%', height: height - top - bottom }}
      {...testId(`OnBoardingCard-${id}`)}
    />
  );
}
