/*
 * Plays a Lottie animation with the native player. A ref gives only `play` and `reset`, not the
 * player itself, and both do nothing while no player is mounted.
 */
import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';

import { type AnimationProps, ownSize } from './animationData';

/**
 * Props not named here go straight to the player.
 */
export const Animation = ({
  ref,
  source,
  color,
  colorLayer = '*',
  onFinish,
  style,
  ...props
}: AnimationProps) => {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    reset: () => player.current?.reset(),
  }));
  return (
    <LottieView
      ref={player}
      source={source as never}
      colorFilters={color ? [{ keypath: colorLayer, color }] : undefined}
      style={[ownSize(source), style]}
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
      {...props}
    />
  );
};
