/*
 * Plays one entrance after mounting by running a progress value from 0 to 1, which drives either
 * the opacity or the bottom offset.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { ENTRANCE_MS, type EnteringViewProps, RISE } from './entrance';

/** Fades in, or rises into its place, when it is first drawn. */
export const EnteringView = ({ entrance, style, ...view }: EnteringViewProps) => {
  // Created once and kept, so later renders do not start the entrance over.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const options = { toValue: 1, duration: ENTRANCE_MS, useNativeDriver: false };
    const animation = Animated.timing(progress, options);
    animation.start();
    return () => animation.stop();
  }, [progress]);

  // Placed last in the style, so it wins over the caller's `opacity` or `bottom`. Rising starts
  // `RISE` below the final place.
  const movement =
    entrance === 'fades'
      ? { opacity: progress }
      : { bottom: progress.interpolate({ inputRange: [0, 1], outputRange: [-RISE, 0] }) };
  return <Animated.View {...view} style={[style, movement]} />;
};
