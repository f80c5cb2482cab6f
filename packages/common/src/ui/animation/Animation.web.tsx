/*
 * Draws a Lottie animation as SVG in the browser. An effect loads the player and the data, builds
 * the animation and builds it again when the source, loop, speed, progress or colour changes. Refs
 * carry what must outlive such a rebuild: whether it plays, the frame it had reached and the
 * newest `onFinish`.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { afterPaint } from '../../platform/afterPaint';
import { monitoring } from '../../platform/monitoring';
import { type AnimationData, type AnimationProps, ownSize } from './animationData';
import { copyInColour } from './recolour';

// Not part of the first bundle: the page shows before the player is there.
const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

export const Animation = ({
  ref,
  source,
  autoPlay = false,
  loop = true,
  speed = 1,
  progress = 0,
  color,
  colorLayer,
  onFinish,
  style,
  testID,
  accessibilityLabel,
}: AnimationProps) => {
  const container = useRef<View>(null);
  const player = useRef<AnimationItem>(null);
  // Also remembers a `play` that comes before the player is loaded; the effect starts the
  // animation then.
  const playing = useRef(autoPlay);
  const reached = useRef<{ source: AnimationData; progress: number; frame: number }>(null);
  // Held in a ref so that a new callback does not rebuild the animation.
  const finished = useRef(onFinish);
  useEffect(() => {
    finished.current = onFinish;
  });

  useEffect(() => {
    let gone = false;
    Promise.all([loadPlayer(), source.load?.() ?? source, new Promise<void>(afterPaint)])
      .then(([lottie, data]) => {
        // Loading may end after the cleanup; an animation built then would never be destroyed.
        if (gone) return;
        const item = lottie.loadAnimation({
          container: container.current as unknown as Element,
          renderer: 'svg',
          loop,
          autoplay: false,
          animationData: copyInColour(data, color, colorLayer),
        });
        item.addEventListener('complete', () => {
          // Without this, a rebuild after the end would play the animation again.
          playing.current = false;
          finished.current?.();
        });
        item.setSpeed(speed);
        // A new colour loads the animation again, which must not show.
        const last = reached.current;
        const goesOn = last?.source === source && last.progress === progress;
        // Frames count from 0, so with 61 frames a progress of 0.5 stands on frame 30 and 1 on
        // frame 60.
        item.goToAndStop(goesOn ? last.frame : progress * (item.totalFrames - 1), true);
        if (playing.current) item.play();
        player.current = item;
      })
      .catch((error) => monitoring.debug(`Animation player not loaded: ${String(error)}`));
    return () => {
      gone = true;
      // The frame must be read before the player is destroyed.
      if (player.current)
        reached.current = { source, progress, frame: player.current.currentFrame };
      player.current?.destroy();
      player.current = null;
    };
  }, [source, loop, speed, progress, color, colorLayer]);

  useImperativeHandle(ref, () => ({
    play: () => {
      playing.current = true;
      player.current?.goToAndPlay(0, true);
    },
    reset: () => {
      playing.current = false;
      player.current?.goToAndStop(0, true);
    },
  }));

  return (
    <View
      ref={container}
      style={[ownSize(source), style]}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
    />
  );
};
