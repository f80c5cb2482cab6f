/*
 * Pairs an ingredient's name with a native switch on one row. The switch is controlled: it shows
 * isKept, and a flip only reports the wanted value through onChange, so the caller must store it
 * and render again for the flip to last. The row is exported on its own too, and takes other
 * controls as children.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, Switch, View } from 'react-native';

export interface IngredientSwitchProps {
  /**
   * Serves twice, as the visible text and as the switch's accessibility label, because the switch
   * itself carries no text.
   */
  name: string;
  isKept: boolean;
  onChange: (isKept: boolean) => void;
}

/** An ingredient that can be left out. */
export const IngredientSwitch = ({ name, isKept, onChange }: IngredientSwitchProps) => (
  <IngredientRow name={name}>
    <Switch
      accessibilityLabel={name}
      value={isKept}
      onValueChange={onChange}
      trackColor={{ false: Colors.switchGrey, true: Colors.lightGreen }}
    />
  </IngredientRow>
);

export const IngredientRow = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.row}>
    <AppText style={styles.name}>{name}</AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.Light,
  },
  name: { ...Typography.headline, flex: 1 },
});
