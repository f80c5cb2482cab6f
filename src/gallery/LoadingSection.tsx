/*
 * Shows the loading screen in several set-ups, the flying burrito, and each entry of the shared
 * animation map. Pressing a button stores a key of `phases`; that turns the loading screen on with
 * the props of that key, and a timer clears the key again to turn it off.
 */
import { Animation } from '@zor/common/ui/animation/Animation';
import { animations, orderProcessingAnimation } from '@zor/common/ui/artwork/animations';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { FlyingBurrito } from '@zor/common/ui/loading/FlyingBurrito';
import { LoadingScreen, type LoadingScreenProps } from '@zor/common/ui/loading/LoadingScreen';
import { CommonColors } from '@zor/common/ui/theme/palette';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Row, Sample } from './Sample';

/**
 * In milliseconds. The name of the sample states the same time in seconds, so change both
 * together.
 */
const PHASE = 8000;

/**
 * Each key is the button's label, its test id and the value kept in `phase`. An empty entry still
 * shows the screen, since `loading` depends on the key and not on the props.
 */
const phases: Record<string, LoadingScreenProps> = {
  Load: {},
  'With texts': {
    normalText: 'Warming the grill||Folding your order||Nearly there',
    description: 'This takes a little longer than usual',
  },
  'Place the order': {
    textAnimation: orderProcessingAnimation,
    description: 'Please wait... Do not close the app while order is processing.',
    fullscreen: true,
  },
  'Stand still': { disableAutoPlay: true },
};

export const LoadingSection = () => {
  // Undefined while nothing loads; spreading it then adds no props.
  const [phase, setPhase] = useState<string>();
  useEffect(() => {
    if (!phase) return;
    const timer = setTimeout(() => setPhase(undefined), PHASE);
    // Stops the old timer when the phase changes or the section goes away. Without this, a phase
    // started 5 seconds into another would be cut off after 3 seconds instead of lasting 8.
    return () => clearTimeout(timer);
  }, [phase]);
  return (
    <>
      <Sample name="LoadingScreen, each for 8 seconds">
        <View style={{ height: 640, justifyContent: 'flex-end', gap: 8 }}>
          {Object.keys(phases).map((name) => (
            <PrimaryBlackButton
              key={name}
              buttonName={name}
              testId={name}
              onClick={() => setPhase(name)}
            />
          ))}
          <LoadingScreen loading={!!phase} {...(phase && phases[phase])} />
        </View>
      </Sample>
      <Sample name="FlyingBurrito">
        <FlyingBurrito />
      </Sample>
      <Sample name="every animation" ground={CommonColors.midGrey}>
        <Row>
          {Object.entries(animations).map(([name, source]) => (
            <Animation
              key={name}
              source={source}
              autoPlay
              loop
              accessibilityLabel={name}
              style={{ width: 96, height: 96 }}
            />
          ))}
        </Row>
      </Sample>
    </>
  );
};
