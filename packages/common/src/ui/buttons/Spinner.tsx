/*
 * Shows the spinner animation in a loop and in one colour. `autoPlay` goes to `Animation` as a
 * prop, and an effect also passes it on through the handle.
 */
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Animation } from '../animation/Animation';
import type { AnimationHandle } from '../animation/animationData';
import { animations } from '../artwork/animations';
import { CommonColors } from '../theme/palette';

export type SpinnerProps = {
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
};

export const webLoaderStyle = { position: 'absolute', width: '32px', height: '32px' } as const;

export const Spinner = ({
  color = CommonColors.yellow,
  containerStyle,
  autoPlay = true,
}: SpinnerProps) => {
  const animation = useRef<AnimationHandle>(null);
  // Runs after mounting and again when `autoPlay` changes.
  useEffect(() => {
    if (autoPlay) animation.current?.play();
    else animation.current?.reset();
  }, [autoPlay]);
  return (
    <Animation
      ref={animation}
      source={animations.spinner}
      autoPlay={autoPlay}
      loop
      color={color}
      style={[styles.spinner, containerStyle]}
    />
  );
};

/**
 * The absolute position keeps the spinner from adding to the height of its button.
 * `containerStyle` comes later in the list and can override it.
 */
const styles = StyleSheet.create({
  spinner: { position: 'absolute', width: 34, height: 34 },
});
