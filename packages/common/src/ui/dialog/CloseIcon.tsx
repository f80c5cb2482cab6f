/*
 * Draws a cross that reports a press to its owner and closes nothing itself. Two kinds of button
 * share one look, spoken name and test id, and a prop picks between them: one calls as soon as it
 * is touched, the other after a full press.
 */
import { Image, Pressable, StyleSheet } from 'react-native';

import { icons } from '../artwork/icons';
import { nameOfIcon } from '../buttons/iconNames';
import { TouchStartButton } from '../buttons/TouchStartButton';
import { testId } from '../testId';
import { IconSize } from '../theme/scales';

export type CloseIconProps = { onClose?: () => void; closesOnTouch?: boolean };

/** The cross at the top right of a dialog. */
export const CloseIcon = ({ onClose, closesOnTouch }: CloseIconProps) => {
  // Spread into both buttons, so that they cannot drift apart.
  const shared = {
    style: styles.target,
    accessibilityLabel: nameOfIcon(icons.icon_close),
    ...testId('close-icon-modal'),
  };
  const icon = <Image source={icons.icon_close} style={styles.icon} />;
  // `onClose` may be missing; a press then does nothing.
  return closesOnTouch ? (
    <TouchStartButton {...shared} onTouch={() => onClose?.()}>
      {icon}
    </TouchStartButton>
  ) : (
    <Pressable role="button" {...shared} onPress={() => onClose?.()}>
      {icon}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // 44 points to touch, and room around them for the focus ring.
  target: { alignSelf: 'flex-end', padding: 6, margin: 6 },
  icon: { width: IconSize.Medium, height: IconSize.Medium },
});
