/*
 * Lays out a row with a heading at the left and, when a press handler is given, a link with a
 * chevron at the right. The handler alone decides whether the link is drawn; the link's text plays
 * no part in that.
 */
import { Image, StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { PressableOpacity } from '../buttons/PressableOpacity';
import { AppText } from '../text/AppText';
import { Typography } from '../theme/app/typography';
import { IconSize, Spacing } from '../theme/scales';

export interface SectionHeaderProps {
  title: string;
  /** At the right, with a chevron; it leads to more of the same. */
  link?: string;
  /**
   * Without it no link appears, even when `link` is set; with it and no `link`, the chevron stands
   * alone.
   */
  onLinkPress?: () => void;
}

/** Stands over a section of a page. */
export const SectionHeader = ({ title, link, onLinkPress }: SectionHeaderProps) => (
  <View style={styles.row}>
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    {onLinkPress && (
      <PressableOpacity onPress={onLinkPress} hitSlop={10} style={styles.link}>
        <AppText style={Typography.bodyTwoBold}>{link}</AppText>
        <Image source={icons.icon_chevron_right_small} style={styles.chevron} />
      </PressableOpacity>
    )}
  </View>
);

/**
 * The title may shrink, so a long one gives way to the link instead of pushing it out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacing.Light,
    marginHorizontal: Spacing.Light,
    marginBottom: Spacing.Thin,
  },
  title: { ...Typography.titleThree, flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center' },
  chevron: { width: IconSize.Regular, height: IconSize.Regular },
});
