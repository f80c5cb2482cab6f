/*
 * Centres an endlessly looping animation, 50 points high, in a row of its own; the status role
 * tells assistive technology that the page is busy.
 */
import { StyleSheet, View } from 'react-native';

import { Animation } from '../animation/Animation';
import { animations } from '../artwork/animations';
import { testId } from '../testId';

/** A small loading animation for a row of a page. */
export const FlyingBurrito = () => (
  <View role="status" style={styles.row}>
    <Animation
      {...testId('flyingBurrito')}
      source={animations.flying_loader}
      autoPlay
      loop
      style={styles.animation}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  animation: { height: 50 },
});
