/*
 * Draws one option of a single choice: the caller's content, then a circle, inside a pressable
 * ChoiceRow that reports the option's id. It holds no state; whether the dot shows depends on
 * `selected` and `disabled` alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { outlineShadow, softShadow } from '../content/softShadow';
import { ownColors } from '../theme/ownColors';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { ChoiceRow } from './ChoiceRow';

export type RadioItemProps<Id extends string | number> = {
  id: Id;
  selected?: boolean;
  disabled?: boolean;
  selectedOption: (id: Id) => void;
  children?: ReactNode;
};

/**
 * A disabled row shows no dot even when selected, though ChoiceRow is still told that it is
 * chosen.
 */
export const RadioItem = <Id extends string | number>({
  id,
  selected = false,
  disabled = false,
  selectedOption,
  children,
}: RadioItemProps<Id>) => (
  <ChoiceRow
    role="radio"
    isChosen={selected}
    disabled={disabled}
    onPress={() => selectedOption(id)}
    testId={`${id}RadioItem`}
    style={styles.row}
  >
    <View style={styles.content}>{children}</View>
    <View style={[styles.circle, disabled ? styles.disabled : styles.raised]}>
      {selected && !disabled && <View style={styles.dot} />}
    </View>
  </ChoiceRow>
);

/**
 * A later `boxShadow` replaces an earlier one instead of adding to it, so `raised` has to repeat
 * the soft shadow of `circle`. The radii are half the widths, which makes both shapes round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  circle: {
    ...ownColors,
    width: 32,
    height: 32,
    margin: Spacing.Light,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonColors.white,
    boxShadow: softShadow(4, CommonColors.shadow, [1, 2]),
  },
  raised: {
    boxShadow: [
      outlineShadow(CommonColors.borderGrey),
      softShadow(4, CommonColors.shadow, [1, 2]),
      '0 0 8px rgba(23, 23, 23, 0.1)',
    ].join(', '),
  },
  dot: { width: 20, height: 20, borderRadius: 10, backgroundColor: CommonColors.darkGrey },
  disabled: { backgroundColor: CommonColors.lightGrey },
});
