/*
 * Draws a block of the account page: an optional heading, the children and a line below.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface AccountSectionProps {
  /**
   * Without a title there is no heading, and the children come first.
   */
  title?: string;
  /** No line below. */
  isLast?: boolean;
  children: ReactNode;
}

/**
 * The line is there by default, so the section at the end of a page must pass isLast to leave it
 * out.
 */
export const AccountSection = ({ title, isLast, children }: AccountSectionProps) => (
  <View style={[styles.section, !isLast && styles.line]}>
    {title && (
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: Spacing.Thin, padding: Spacing.Light },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.lightGrey },
  title: { ...Typography.titleTwo, marginTop: Spacing.Thin, marginBottom: Spacing.ExtraThin },
});
