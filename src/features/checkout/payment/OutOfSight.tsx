import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** For the set-up's header where only its watch over the order time is wanted. */
export const OutOfSight = ({ children }: { children: ReactNode }) => (
  <View inert aria-hidden style={styles.hidden}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  hidden: { position: 'absolute', zIndex: -1, opacity: 0, pointerEvents: 'none' },
});
