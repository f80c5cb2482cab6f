import { StyleSheet, Switch, View } from 'react-native';

import { GradientLine } from '../content/GradientLine';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { Typography } from '../theme/typography';

export type RemovalSwitchProps = {
  /** The ingredient. */
  name: string;
  staysIn: boolean;
  onChange: (staysIn: boolean) => void;
};

export const RemovalSwitch = ({ name, staysIn, onChange }: RemovalSwitchProps) => (
  <>
    <View style={styles.row}>
      <AppText style={styles.name}>{name}</AppText>
      <Switch
        accessibilityLabel={name}
        value={staysIn}
        onValueChange={onChange}
        trackColor={{ false: CommonColors.switchGrey, true: CommonColors.lightGreen }}
        thumbColor={CommonColors.white}
      />
    </View>
    <GradientLine />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, padding: Spacing.Light },
  name: { ...Typography.bodyBold, flex: 1 },
});
