/*
 * Shows an ingredient's name beside a switch with a dividing line below, and keeps no state: the
 * value shown comes from the caller, who also receives each change.
 */
import { StyleSheet, View } from 'react-native';

import { OnOffSwitch } from '../choice/OnOffSwitch';
import { GradientLine } from '../content/GradientLine';
import { AppText } from '../text/AppText';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type RemovalSwitchProps = {
  /** The ingredient. */
  name: string;
  /**
   * On means that the ingredient is kept, off that it is left out.
   */
  staysIn: boolean;
  onChange: (staysIn: boolean) => void;
};

export const RemovalSwitch = ({ name, staysIn, onChange }: RemovalSwitchProps) => (
  <>
    <View style={styles.row}>
      <AppText style={styles.name}>{name}</AppText>
      <OnOffSwitch label={name} value={staysIn} onValueChange={onChange} />
    </View>
    <GradientLine />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, padding: Spacing.Light },
  name: { ...CommonTypography.bodyBold, flex: 1 },
});
