/*
 * Draws a grey bar with a title and, if given, children such as a button at its right edge. The
 * title is exposed as a heading, so screen readers can announce it as one. It takes the free
 * width, which pushes the children to the right and lets it fill the bar when there are none.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The title of options that cannot be folded away. */
export const SectionTitleBar = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.bar}>
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 74,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.Light,
    backgroundColor: Colors.lightestGrey,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  title: { ...Typography.titleTwo, flex: 1 },
});
