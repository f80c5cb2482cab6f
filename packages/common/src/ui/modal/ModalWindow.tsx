import { type ReactNode, useState } from 'react';
import { Modal, Platform, StyleSheet } from 'react-native';

import { GestureRoot } from '../gesture/GestureRoot';
import { generateTestID } from '../testId';
import { createModalOrder, ModalOrder, useIsFrontModal } from './modalOrder';

export type ModalWindowProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** Fades in and out; otherwise it is there and gone at once. */
  fades?: boolean;
  /** Stays in sight when another modal opens over it, where the platform can show both. */
  staysBehind?: boolean;
  /** The back button on Android, Escape on the web. */
  onBack?: () => void;
  /** Once it has gone; never called on Android. */
  onDismiss?: () => void;
  /** What a screen reader calls it. */
  label?: string;
  testId?: string;
};

/** The whole screen for whatever is shown over the app. */
export const ModalWindow = ({
  isVisible,
  children,
  fades,
  staysBehind,
  onBack,
  onDismiss,
  testId,
}: ModalWindowProps) => {
  const isFront = useIsFrontModal(isVisible);
  const [order] = useState(createModalOrder);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={Platform.OS === 'ios' ? isFront : isVisible}
      animationType={fades ? 'fade' : 'none'}
      onRequestClose={onBack}
      // While it only makes room for another one it has not been dismissed.
      onDismiss={isVisible ? undefined : onDismiss}
    >
      {/* On Android a modal is a window of its own, which the app's root for gestures does not reach. */}
      <GestureRoot
        style={[styles.window, !isFront && !staysBehind && styles.covered]}
        {...(testId ? generateTestID(Platform.OS, testId) : undefined)}
      >
        <ModalOrder value={order}>{children}</ModalOrder>
      </GestureRoot>
    </Modal>
  );
};

const styles = StyleSheet.create({ window: { flex: 1 }, covered: { opacity: 0 } });
