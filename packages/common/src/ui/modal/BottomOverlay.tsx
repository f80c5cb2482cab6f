import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';
import { ModalTestingId } from './modalTestIds';

export type BottomOverlayProps = {
  onCloseModal: (close: true) => void;
  children?: ReactNode;
};

const ENTRANCE = { duration: 300, useNativeDriver: false };

export const BottomOverlay = ({ onCloseModal, children }: BottomOverlayProps) => {
  const [height, setHeight] = useState(0);
  const [opacity] = useState(() => new Animated.Value(0));
  const [bottom] = useState(() => new Animated.Value(-500));

  useEffect(() => {
    const entrance = Animated.parallel([
      Animated.timing(opacity, { ...ENTRANCE, toValue: 1 }),
      Animated.timing(bottom, { ...ENTRANCE, toValue: 0 }),
    ]);
    entrance.start();
    return () => entrance.stop();
  }, [opacity, bottom]);

  return (
    <Animated.View
      style={[styles.backdrop, { opacity }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Pressable
        role="button"
        accessibilityLabel="Close"
        testID={ModalTestingId.bottomModalOverlay}
        style={styles.above}
        onPress={() => onCloseModal(true)}
      />
      <Animated.View style={[styles.panel, { bottom, maxHeight: 0.8 * height }]}>
        {children}
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: CommonColors.blackOpacity, overflow: 'hidden' },
  above: { flex: 1 },
  panel: {
    backgroundColor: CommonColors.white,
    borderTopLeftRadius: BorderRadius.Medium,
    borderTopRightRadius: BorderRadius.Medium,
    overflow: 'hidden',
  },
});
