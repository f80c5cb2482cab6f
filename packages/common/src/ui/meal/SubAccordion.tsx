/*
 * Puts a heading bar and a dividing line above its children, without any folding or state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientLine } from '../content/GradientLine';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

/**
 * The title is also part of the block's test id, so new wording changes that id as well.
 */
export type SubAccordionProps = { title: string; children?: ReactNode };

/** A titled block that is always open. */
export const SubAccordion = ({ title, children }: SubAccordionProps) => (
  <View {...testId(`${title} SubAccordionTitle`)}>
    <View style={styles.bar}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
    </View>
    <GradientLine />
    {children}
  </View>
);

/**
 * A minimum height, not a fixed one, lets the bar grow when a long title wraps.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 74, justifyContent: 'center', paddingHorizontal: Spacing.Light },
  title: centredOnLine(CommonTypography.titleFour),
});
