import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const standard = Easing.bezier(0.37, 0, 0.63, 1);

const move = (value: Animated.Value, toValue: number, duration: number, easing = standard) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing,
    useNativeDriver: operatingSystem.name !== 'web',
  });

const startValues = () => ({
  /** Each goes from 0, out of sight, to 1, in place. */
  main: new Animated.Value(0),
  panel: new Animated.Value(0),
  card: new Animated.Value(0),
  close: new Animated.Value(0),
});

/** The barcode and the card come in together and then part; they leave the same way. */
export function useCardMovement() {
  const [values] = useState(startValues);
  const { main, panel, card, close } = values;
  const part = (to: number) =>
    Animated.parallel([move(panel, to, 300, Easing.ease), move(card, to, 500)]);

  useEffect(() => {
    Animated.sequence([move(main, 1, 500), part(1), move(close, 1, 300)]).start();
    return () => Object.values(values).forEach((value) => value.stopAnimation());
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once, when the card opens
  }, []);

  const leave = (onGone: () => void) =>
    Animated.sequence([move(close, 0, 100), part(0), move(main, 0, 500)]).start(
      ({ finished }) => finished && onGone(),
    );
  return { ...values, leave };
}
