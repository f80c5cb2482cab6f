/*
 * Puts a name and a control on one line: the name takes the free width, which pushes whatever is
 * passed as children to the right edge. Nothing is stored here, so the control's value and events
 * stay with the caller.
 */
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface IngredientRowProps {
  name: string;
  /**
   * Goes on the text of the name, not on the row; when it is absent or empty, the text carries no
   * test id.
   */
  nameTestId?: string;
  children: ReactNode;
}

/** An ingredient that can be left out, with its switch at the right. */
export const IngredientRow = ({ name, nameTestId, children }: IngredientRowProps) => (
  <View style={styles.row}>
    <AppText style={styles.name} {...(nameTestId && testId(nameTestId))}>
      {name}
    </AppText>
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
  name: { ...Typography.bodyBold, flex: 1 },
});
