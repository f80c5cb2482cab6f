/*
 * Draws one setting as a title with a switch and, if given, a description below. The component
 * holds no state: it shows checkboxState and asks the parent for the opposite.
 */
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

export interface CheckboxWithTitleProps {
  title: string;
  /**
   * Without a description the second line is left out.
   */
  description?: string;
  checkboxState: boolean;
  onCheckboxPressed: (isOn: boolean) => void;
}

/**
 * The value reported by the switch is ignored; the new one is the opposite of the prop, so a row
 * showing true asks for false. The switch moves for good once the parent passes the new state
 * back. The title doubles as the switch's label.
 */
export const CheckboxWithTitle = ({
  title,
  description,
  checkboxState,
  onCheckboxPressed,
}: CheckboxWithTitleProps) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <AppText style={styles.title}>{title}</AppText>
      <OnOffSwitch
        label={title}
        value={checkboxState}
        onValueChange={() => onCheckboxPressed(!checkboxState)}
      />
    </View>
    {description && <AppText style={styles.description}>{description}</AppText>}
  </View>
);

/**
 * The title takes the free width of the line, which keeps the switch at the far edge whatever the
 * length of the text.
 */
const styles = StyleSheet.create({
  row: { padding: Spacing.Light, borderBottomWidth: 1, borderBottomColor: Colors.borderGrey },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  title: { ...Typography.titleThree, flex: 1 },
  description: { ...Typography.bodyTwo, marginTop: Spacing.Thin, color: Colors.midGrey },
});
