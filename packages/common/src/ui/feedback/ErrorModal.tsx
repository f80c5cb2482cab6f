/*
 * Shows an ErrorView in a window over the screen, with a close button where the owner can close
 * it. A browser gets a small MiddleModal, while phones and the form that fills the screen get a
 * ModalWindow with a backdrop drawn here. Both hold the same card.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { t } from '../../texts';
import { icons } from '../artwork/icons';
import { IconButton } from '../buttons/IconButton';
import { MiddleModal } from '../modal/MiddleModal';
import { ModalWindow } from '../modal/ModalWindow';
import { WebModalSize } from '../modal/sizes';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { ErrorView, type ErrorViewProps } from './ErrorView';

export type ErrorModalProps = Pick<ErrorViewProps, 'heading' | 'message' | 'onTryAgain'> & {
  isVisible?: boolean;
  /**
   * Without it there is no close button, and trying again is the only action left, if that is
   * given.
   */
  onClose?: () => void;
  /** Nothing of the screen behind it shows. */
  fillsScreen?: boolean;
};

/** The back button leaves it open: its owner closes it. */
export const ErrorModal = ({
  isVisible = false,
  onClose,
  fillsScreen = false,
  ...error
}: ErrorModalProps) => {
  // Falls back as ErrorView does, also for an empty heading, so the name of the window matches the
  // heading on the card.
  const label = error.heading || t('OrderManagement:defaultErrorHeading');
  const card = (
    <View style={[styles.card, fillsScreen && styles.page]}>
      <ErrorView {...error} />
      {onClose && (
        <View style={styles.close}>
          <IconButton iconImage={icons.icon_close} withShadow={false} onPress={onClose} />
        </View>
      )}
    </View>
  );
  // Going back calls `onClose` in the browser's dialog and when the screen is filled; over a
  // dimmed screen on phones the window gets no handler.
  return Platform.OS === 'web' && !fillsScreen ? (
    <MiddleModal
      isVisible={isVisible}
      testId="ErrorModal"
      webModalSize={WebModalSize.SMALL}
      onAndroidBackPress={onClose}
      label={label}
    >
      {card}
    </MiddleModal>
  ) : (
    <ModalWindow
      isVisible={isVisible}
      fades
      label={label}
      onBack={fillsScreen ? onClose : undefined}
    >
      <View style={[styles.backdrop, fillsScreen && styles.opaque]}>{card}</View>
    </ModalWindow>
  );
};

/**
 * Later styles win, so `opaque` replaces the see-through black of `backdrop` and hides the screen
 * behind. `page` keeps the card at 400 points or less in a wide window.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: Spacing.Light,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  opaque: { backgroundColor: CommonColors.midGrey },
  page: { width: '100%', maxWidth: 400, alignSelf: 'center' },
  card: { backgroundColor: CommonColors.white, borderRadius: BorderRadius.Medium },
  close: { position: 'absolute', top: Spacing.ExtraThin, right: Spacing.ExtraThin },
});
