/*
 * Lays strings side by side as a radio group, each in a segment of equal width. The caller owns
 * the choice: a press reports the segment's value, and the highlight moves once that value comes
 * back as `selected`. Each value is both the text shown and the React key, so no value may occur
 * twice.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { ChoiceRow } from './ChoiceRow';

export type SegmentedControlProps<Value extends string> = {
  /** Shown as they are. */
  values: readonly Value[];
  selected: Value;
  /**
   * Also called for the segment that is already selected; no press is filtered here.
   */
  onSelect: (value: Value) => void;
  /** Behind the selected value. */
  selectedColor?: string;
};

/** A row of choices of which one is always taken. */
export const SegmentedControl = <Value extends string>({
  values,
  selected,
  onSelect,
  selectedColor = CommonColors.white,
}: SegmentedControlProps<Value>) => (
  <View role="radiogroup" style={styles.track}>
    {values.map((value) => {
      // A `selected` that is not among the values leaves every segment plain.
      const isSelected = value === selected;
      return (
        <ChoiceRow
          key={value}
          role="radio"
          isChosen={isSelected}
          onPress={() => onSelect(value)}
          style={[
            styles.segment,
            isSelected && [styles.selected, { backgroundColor: selectedColor }],
          ]}
        >
          <AppText style={isSelected ? styles.selectedTitle : styles.title}>{value}</AppText>
        </ChoiceRow>
      );
    })}
  </View>
);

/**
 * The radius of a segment is that of the track less the padding between them, so the two curves
 * run parallel.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    minHeight: 44,
    padding: Spacing.Narrow,
    borderRadius: BorderRadius.Medium,
    backgroundColor: CommonColors.lightGrey,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.Medium - Spacing.Narrow,
  },
  selected: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)' },
  title: { ...CommonTypography.body, fontSize: 12, color: CommonColors.black },
  selectedTitle: { ...CommonTypography.bodyBold, fontSize: 13, color: CommonColors.black },
});
