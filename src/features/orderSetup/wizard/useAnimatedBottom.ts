import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const SLIDE_MS = 200;
const easingIn = Easing.bezier(0.28, 0, 0.63, 1);
const easingOut = Easing.in(Easing.cubic);

/** The distance of a card from its resting place at the bottom: it slides in when shown, else out. */
export function useAnimatedBottom(isShown: boolean, distance = 240) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: isShown ? 1 : 0,
      duration: SLIDE_MS,
      easing: isShown ? easingIn : easingOut,
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [shown, isShown]);
  return shown.interpolate({ inputRange: [0, 1], outputRange: [-distance, 0] });
}
