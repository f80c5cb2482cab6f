/*
 * Draws one option as a row that is pressable as a whole, with the caller's content on the left
 * and a Checkbox on the right. A press reports the element's id with its present state, and the
 * new state arrives later through selected.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CustomisationElement } from '../../domain/types/product';
import { icons } from '../artwork/icons';
import { GradientLine } from '../content/GradientLine';
import { Spacing } from '../theme/scales';
import { Checkbox } from './Checkbox';
import { ChoiceRow } from './ChoiceRow';

export type GroupItemProps = {
  element: CustomisationElement;
  selected: boolean;
  disabled: boolean;
  renderItem: (element: CustomisationElement) => ReactNode;
  /** The mark is a cross: the ingredient is left out. */
  isRemoveSection?: boolean;
  showGradientLine?: boolean;
  /**
   * wasSelected is the state before the press: true asks to take the id out, false to add it.
   */
  validateSelection: (id: string | number, wasSelected: boolean) => void;
};

/**
 * memo compares props by identity, so an option changed in place would not be drawn again; it
 * needs a new element object.
 */
export const GroupItem = memo(function GroupItem({
  element,
  selected,
  disabled,
  renderItem,
  isRemoveSection,
  showGradientLine,
  validateSelection,
}: GroupItemProps) {
  return (
    <>
      <ChoiceRow
        role="checkbox"
        isChosen={selected}
        disabled={disabled}
        onPress={() => validateSelection(element.id, selected)}
        testId={`${element.id}CheckboxItem`}
        style={styles.row}
      >
        <View style={styles.content}>{renderItem(element)}</View>
        <View style={styles.box}>
          <Checkbox
            selected={selected}
            disabled={disabled}
            customImage={isRemoveSection ? icons.icon_close : undefined}
          />
        </View>
      </ChoiceRow>
      {showGradientLine && <GradientLine />}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  box: { margin: Spacing.Light },
});
