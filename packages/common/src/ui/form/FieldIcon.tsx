/*
 * Picks what stands at the right end of a form field, by rank: a password's eye, a filled number's
 * clear button, the error mark, then the tick. The first two are buttons, the others plain images.
 * It has no state of its own: masking and focus come in as props, and presses go back through
 * callbacks.
 */
import { Image, type ImageSourcePropType, Platform, Pressable, StyleSheet } from 'react-native';

import { InputType } from '../../domain/account/constants';
import { icons } from '../artwork/icons';
import { touchReach } from '../buttons/touchReach';
import { generateTestID } from '../testId';
import { CommonColors } from '../theme/palette';
import { IconSize, Spacing } from '../theme/scales';
import type { FormInputProps } from './formInputProps';

export type FieldIconProps = Pick<FormInputProps, 'type' | 'value' | 'error' | 'confirm'> & {
  onClear: () => void;
  isMasked: boolean;
  onToggleMask: () => void;
  isFocused: boolean;
};

type FieldButtonProps = {
  icon: ImageSourcePropType;
  label: string;
  onPress: () => void;
  /**
   * Without an id nothing is spread, and the button is found by its label.
   */
  testId?: string;
};

const FieldButton = ({ icon, label, onPress, testId }: FieldButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    {...(testId && generateTestID(Platform.OS, testId))}
    onPress={onPress}
    style={styles.button}
  >
    <Image source={icon} tintColor={CommonColors.midGrey} style={styles.buttonIcon} />
  </Pressable>
);

/**
 * The eye and the plain marks can share this id because one field draws only one of them.
 */
const EYE_ID = 'FormInputEyeIcon';

/** The one icon at the right end of a field: eye, clear button, error mark or tick. */
export const FieldIcon = ({
  type,
  value,
  error,
  confirm,
  onClear,
  isMasked,
  onToggleMask,
  isFocused,
}: FieldIconProps) => {
  // Comes before the look at `error`, so a wrong password can still be unmasked. The icon and
  // label name what a press will do, not the present state.
  if (type === InputType.PASSWORD) {
    return (
      <FieldButton
        icon={isMasked ? icons.icon_show_small : icons.icon_hide_small}
        label={isMasked ? 'Show password' : 'Hide password'}
        onPress={onToggleMask}
        testId={EYE_ID}
      />
    );
  }
  // `value` is a string, so '0' counts as filled and can be cleared, while '' falls through to the
  // error mark or tick.
  if (type === InputType.NUMBER && value) {
    return <FieldButton icon={icons.icon_close} label="Clear" onPress={onClear} />;
  }
  // With `confirm` and no error, a focused field shows nothing and gets its tick on blur. An error
  // shows regardless of focus.
  if (!error && (!confirm || isFocused)) return null;
  return (
    <Image
      {...generateTestID(Platform.OS, EYE_ID)}
      source={error ? icons.icon_close : icons.icon_tick_small}
      tintColor={error ? CommonColors.red : CommonColors.green}
      style={styles.mark}
    />
  );
};

const styles = StyleSheet.create({
  button: { ...touchReach(IconSize.Regular), marginRight: Spacing.Thin - 10 },
  buttonIcon: { width: IconSize.Regular, height: IconSize.Regular },
  mark: { width: IconSize.Medium, height: IconSize.Medium, marginRight: Spacing.ExtraThin },
});
