/*
 * Lays out one consent as a checkbox with free content beside it. The state belongs to the parent:
 * a press only calls onPress, and the tick follows isGiven.
 */
import { touchReach } from '@zor/common/ui/buttons/touchReach';
import { Checkbox } from '@zor/common/ui/choice/Checkbox';
import { ChoiceRow } from '@zor/common/ui/choice/ChoiceRow';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface ConsentBoxProps {
  isGiven: boolean;
  /**
   * Gets no new value, so the parent has to work out the change itself.
   */
  onPress: () => void;
  /** What a screen reader calls the box. */
  label: string;
  testId: string;
  children: ReactNode;
}

/** Only the box is pressed: the words beside it may hold links. */
export const ConsentBox = ({ isGiven, onPress, label, testId, children }: ConsentBoxProps) => (
  <View style={styles.row}>
    <ChoiceRow
      role="checkbox"
      isChosen={isGiven}
      onPress={onPress}
      label={label}
      testId={testId}
      style={touchReach(IconSize.Medium)}
    >
      <Checkbox selected={isGiven} />
    </ChoiceRow>
    <View style={styles.words}>{children}</View>
  </View>
);

/**
 * The words take the width the box leaves, so a long text wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Light },
  words: { flex: 1 },
});
