/*
 * Draws a white box of 32 by 32 with a picture inside while selected. It handles no presses and
 * keeps no state, so the look follows from the props alone. Leaving customImage undefined brings
 * the tick back, which lets a caller pass its own picture conditionally.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { outlineShadow, softShadow } from '../content/softShadow';
import { testId } from '../testId';
import { ownColors } from '../theme/ownColors';
import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';

export type CheckboxProps = {
  selected: boolean;
  disabled?: boolean;
  error?: boolean;
  /** Shown instead of the tick. */
  customImage?: ImageSourcePropType;
};

/** Only the drawn box: whoever shows it makes it pressable. */
export const Checkbox = ({
  selected,
  disabled = false,
  error,
  customImage = icons.icon_tick,
}: CheckboxProps) => (
  <View style={[styles.box, disabled && styles.disabled, error && styles.error]}>
    {selected && <Image {...testId('CheckIcon')} source={customImage} style={styles.mark} />}
  </View>
);

/**
 * The order in which the box applies these matters: error comes after disabled, so a box that is
 * both turns white with a red border.
 */
const styles = StyleSheet.create({
  box: {
    ...ownColors,
    width: 32,
    height: 32,
    borderRadius: BorderRadius.Light,
    backgroundColor: CommonColors.white,
    boxShadow: `${outlineShadow(CommonColors.borderGrey)}, ${softShadow(4, CommonColors.shadow, [0, 0])}`,
  },
  disabled: { backgroundColor: CommonColors.lightGrey },
  error: { backgroundColor: CommonColors.white, borderWidth: 2, borderColor: CommonColors.red },
  mark: { width: '100%', height: '100%' },
});
