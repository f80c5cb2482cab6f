import { useState } from 'react';
import { Modal, Platform, StyleSheet } from 'react-native';

import { GestureRoot } from '../gesture/GestureRoot';
import { generateTestID } from '../testId';
import { createModalOrder, ModalOrder, useIsFrontModal } from './modalOrder';
import type { ModalWindowProps } from './modalWindowProps';
import { useIsShownOnPage } from './pageInFront';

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
  const isShown = useIsShownOnPage(isVisible);
  const isFront = useIsFrontModal(isShown);
  const [order] = useState(createModalOrder);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={Platform.OS === 'ios' ? isFront : isShown}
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
