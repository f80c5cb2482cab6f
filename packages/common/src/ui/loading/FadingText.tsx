import Animated, { FadeInLeft, FadeOutRight } from 'react-native-reanimated';

import { AppText } from '../text/AppText';
import type { FadingTextProps } from './fadingTextProps';

/** Each new text comes in from the left while the one before it leaves to the right. */
export const FadingText = ({ text, duration, style }: FadingTextProps) => (
  <Animated.View
    key={text}
    entering={FadeInLeft.duration(duration)}
    exiting={FadeOutRight.duration(duration)}
  >
    <AppText style={style}>{text}</AppText>
  </Animated.View>
);
