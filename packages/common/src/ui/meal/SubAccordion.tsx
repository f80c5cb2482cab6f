import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { GradientLine } from '../content/GradientLine';
import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { Spacing } from '../theme/scales';
import { Typography } from '../theme/typography';

export type SubAccordionProps = { title: string; children?: ReactNode };

/** A titled block that is always open. */
export const SubAccordion = ({ title, children }: SubAccordionProps) => (
  <View {...generateTestID(Platform.OS, `${title} SubAccordionTitle`)}>
    <View style={styles.bar}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
    </View>
    <GradientLine />
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: { minHeight: 74, justifyContent: 'center', paddingHorizontal: Spacing.Light },
  title: centredOnLine(Typography.titleFour),
});
