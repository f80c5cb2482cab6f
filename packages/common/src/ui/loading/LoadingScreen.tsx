/*
 * Lays a layer over its parent while loading and times what appears on it: animations once the
 * layer is seen, rotating parts of a text, and a description after a longer wait. The hooks run
 * before the early return of the idle state, so a change of `loading` starts and clears their
 * timers while the component stays mounted. When idle it renders nothing but a status bar.
 */
import { memo, useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';

import { Animation } from '../animation/Animation';
import type { AnimationData } from '../animation/animationData';
import { animations } from '../artwork/animations';
import { EventAssetsManager } from '../seasonal/EventAssetsManager';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { shadowTextstyle } from '../theme/styles';
import { CommonTypography } from '../theme/typography';
import { FadingText } from './FadingText';
import { useAnimationText } from './useAnimationText';
import { useCoveredKeys } from './useCoveredKeys';
import { useHasLasted } from './useHasLasted';
import { useIsSeen } from './useIsSeen';

export const DESCRIPTION_TEXT_DISPLAY_DELAY = Platform.OS === 'web' ? 2000 : 10000;
export const ANIMATION_TEXT_DURATION = 400;

export type LoadingScreenProps = {
  loading?: boolean;
  /** Played once over the loading animation. */
  textAnimation?: AnimationData;
  /** Texts shown one after another, joined by "||". */
  normalText?: string;
  /** Turns the status bar dark too. */
  fullscreen?: boolean;
  /** Shown once loading has lasted a while. */
  description?: string;
  /**
   * Stops the looping of the main animation as well; `textAnimation` plays regardless.
   */
  disableAutoPlay?: boolean;
};

/**
 * Gives the part to show now, or undefined before the first one and between phases of loading.
 */
const useRotatingText = (isLoading: boolean, text?: string) => {
  const [current, setCurrent] = useState<string>();
  const { start, stop } = useAnimationText(text, setCurrent);
  const isRotating = isLoading && !!text;
  // Runs after every render, so that "ONE" which becomes "ONE||TWO" during loading still begins.
  // `start` does nothing while its list of timers is filled, and the list stays filled after the
  // last has fired, so new wording never restarts the rotation.
  useEffect(() => {
    if (isRotating) start();
  });
  // Cleans up when loading ends or the text is taken away, not when its wording changes. Emptying
  // the timers lets the next phase start from the first part, and clearing `current` keeps the old
  // part from showing there first.
  useEffect(() => {
    if (!isRotating) return;
    return () => {
      stop();
      setCurrent(undefined);
    };
  }, [isRotating, stop]);
  return current;
};

/** Covers its parent, so that nothing under it can be touched while the app works. */
export const LoadingScreen = memo(function LoadingScreen({
  loading = false,
  textAnimation,
  normalText,
  fullscreen = false,
  description,
  disableAutoPlay = false,
}: LoadingScreenProps) {
  // Counts from the moment when loading and a description are both there; an empty description
  // resets it.
  const isDescriptionDue = useHasLasted(loading && !!description, DESCRIPTION_TEXT_DISPLAY_DELAY);
  const rotatingText = useRotatingText(loading, normalText);
  const layer = useCoveredKeys(loading);
  const isSeen = useIsSeen(loading);
  if (!loading) return <StatusBar barStyle="dark-content" backgroundColor={CommonColors.white} />;

  const seasonal = EventAssetsManager.getEventAssets();
  // The layer is mounted even while unseen, as it has to catch touches and lead the key guard to
  // its parent from the start. The texts do not ask for `isSeen`: until then the layer's opacity
  // hides them.
  return (
    <View
      ref={layer}
      role="status"
      accessibilityLabel="Loading"
      {...testId('loading-screen')}
      style={[styles.layer, !isSeen && styles.unseen]}
    >
      {fullscreen && <StatusBar barStyle="light-content" backgroundColor={CommonColors.black} />}
      {isSeen && (
        <Animation
          {...testId('flyingBurrito')}
          source={seasonal?.lottieAnimation ?? animations.loading}
          style={seasonal?.animationStyle}
          autoPlay={!disableAutoPlay}
          loop={!disableAutoPlay}
        />
      )}
      {isSeen && textAnimation && (
        <View style={styles.textAnimation}>
          <Animation source={textAnimation} autoPlay loop={false} />
        </View>
      )}
      {!!rotatingText && (
        <View style={styles.rotatingText}>
          <FadingText text={rotatingText} duration={ANIMATION_TEXT_DURATION} style={styles.title} />
        </View>
      )}
      {isDescriptionDue && (
        <View style={styles.descriptionPlace}>
          <AppText style={styles.description}>{description}</AppText>
        </View>
      )}
    </View>
  );
});

/**
 * On a layer 800 points high the description's box begins at 400 and is at least 160 high, so it
 * ends at 560. Its padding keeps the text below 504; text higher than the remaining 56 points
 * pushes the lower edge down.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonColors.blackOpacity,
    zIndex: 1000,
    elevation: 1000,
  },
  unseen: { opacity: 0 },
  textAnimation: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rotatingText: { top: '8%' },
  title: {
    ...CommonTypography.titleOne,
    ...shadowTextstyle(2, CommonColors.black).shadow,
    color: CommonColors.yellow,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  // Ends 30 % above the lower edge, but never begins over the text of the animation.
  descriptionPlace: {
    position: 'absolute',
    top: '50%',
    left: Spacing.Light,
    right: Spacing.Light,
    zIndex: 100,
    minHeight: '20%',
    paddingTop: 104,
    justifyContent: 'flex-end',
  },
  description: {
    ...CommonTypography.titleFour,
    color: CommonColors.white,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
