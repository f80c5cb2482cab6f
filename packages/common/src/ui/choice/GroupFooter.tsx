/*
 * Draws the line and the button under a shortened list. It keeps no state: showMore decides the
 * text, the chevron and what a screen reader hears, and a press only calls handleShowAll, whose
 * owner then switches showMore.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { GradientLine } from '../content/GradientLine';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type GroupFooterProps = {
  /** The section's name in capitals, such as "EXTRAS". */
  footerTitle: string;
  /** The list is expanded. */
  showMore: boolean;
  /**
   * Counts the whole list, not just the hidden rows: seven extras give "SHOW ALL EXTRAS (7)".
   */
  dataLength: number;
  /**
   * Called for both directions, to expand and to collapse, without saying which.
   */
  handleShowAll: () => void;
};

export const GroupFooter = ({
  footerTitle,
  showMore,
  dataLength,
  handleShowAll,
}: GroupFooterProps) => (
  <Pressable
    role="button"
    aria-expanded={showMore}
    {...testId(`SHOW${footerTitle}Button`)}
    onPress={() => handleShowAll()}
  >
    <GradientLine />
    <View style={styles.row}>
      <AppText style={styles.text}>
        {showMore ? `SHOW LESS ${footerTitle}` : `SHOW ALL ${footerTitle} (${dataLength})`}
      </AppText>
      <Image
        source={showMore ? icons.icon_chevron_up_small : icons.icon_chevron_down_small}
        style={styles.chevron}
      />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: centredOnLine(CommonTypography.titleThree),
  chevron: { width: IconSize.Regular, height: IconSize.Regular, marginLeft: Spacing.ExtraThin },
});
