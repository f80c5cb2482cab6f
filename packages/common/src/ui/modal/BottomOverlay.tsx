/*
 * Draws a dimmed backdrop with a panel that rises at its foot, and asks to be closed when the area
 * above the panel is pressed. The backdrop measures itself on layout, and that height sets the
 * limit for the panel.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useHasSettled } from '../gesture/useHasSettled';
import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';
import { EnteringView } from './EnteringView';
import { ModalTestingId } from './modalTestIds';

export type BottomOverlayProps = {
  onCloseModal: (close: true) => void;
  children?: ReactNode;
};

export const BottomOverlay = ({ onCloseModal, children }: BottomOverlayProps) => {
  // At 0 the panel has no height until the first layout; a backdrop of 800 then allows it 640.
  const [height, setHeight] = useState(0);
  // Until this is true, `box-only` keeps touches on the backdrop itself, so they reach neither the
  // close area nor the panel's content.
  const hasSettled = useHasSettled();
  return (
    <EnteringView
      entrance="fades"
      style={[styles.backdrop, !hasSettled && styles.settling]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Pressable
        role="button"
        accessibilityLabel="Close"
        testID={ModalTestingId.bottomModalOverlay}
        style={styles.above}
        onPress={() => onCloseModal(true)}
      />
      <EnteringView entrance="rises" style={[styles.panel, { maxHeight: 0.8 * height }]}>
        {children}
      </EnteringView>
    </EnteringView>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: CommonColors.blackOpacity, overflow: 'hidden' },
  settling: { pointerEvents: 'box-only' },
  above: { flex: 1 },
  panel: {
    backgroundColor: CommonColors.white,
    borderTopLeftRadius: BorderRadius.Medium,
    borderTopRightRadius: BorderRadius.Medium,
    overflow: 'hidden',
  },
});
