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

/** Each value goes from 0, out of sight, to 1, in place. */
const createMovement = () => {
  const main = new Animated.Value(0);
  const panel = new Animated.Value(0);
  const card = new Animated.Value(0);
  const close = new Animated.Value(0);
  const part = (to: number) =>
    Animated.parallel([move(panel, to, 300, Easing.ease), move(card, to, 500)]);
  const stop = () => [main, panel, card, close].forEach((value) => value.stopAnimation());

  return {
    values: { main, panel, card, close },
    stop,
    enter: (onOpen: () => void) =>
      Animated.sequence([move(main, 1, 500), part(1)]).start(({ finished }) => {
        if (!finished) return;
        onOpen();
        move(close, 1, 300).start();
      }),
    leave: (onGone: () => void) => {
      // The customer may go back while everything still comes in.
      stop();
      Animated.sequence([move(close, 0, 100), part(0), move(main, 0, 500)]).start(
        ({ finished }) => finished && onGone(),
      );
    },
  };
};

/** The barcode and the card come in together and then part; they leave the same way. */
export function useCardMovement() {
  const [{ values, enter, leave, stop }] = useState(createMovement);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    enter(() => setOpen(true));
    return stop;
  }, [enter, stop]);
  return { ...values, isOpen, leave };
}
