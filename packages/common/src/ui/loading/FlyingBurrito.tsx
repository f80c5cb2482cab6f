import { Platform, StyleSheet, View } from 'react-native';

import { Animation } from '../animation/Animation';
import { animations } from '../artwork/animations';
import { generateTestID } from '../testId';

/** A small loading animation for a row of a page. */
export const FlyingBurrito = () => (
  <View role="status" style={styles.row}>
    <Animation
      {...generateTestID(Platform.OS, 'flyingBurrito')}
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
