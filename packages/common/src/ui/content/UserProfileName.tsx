/*
 * Draws a person's initials in a yellow circle, with the full name in capitals beside it.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type UserProfileNameProps = { firstName?: string; lastName?: string };

/**
 * Both names default to empty, so a missing one adds no initial: "Ada" alone gives "A" in the
 * circle. The circle is hidden from screen readers, as the name next to it says the same.
 */
export const UserProfileName = ({ firstName = '', lastName = '' }: UserProfileNameProps) => (
  <View style={styles.row}>
    <View aria-hidden style={styles.circle}>
      <AppText style={styles.title}>{firstName.charAt(0) + lastName.charAt(0)}</AppText>
    </View>
    <AppText style={[styles.title, styles.name]}>
      {`${firstName.toUpperCase()} ${lastName.toUpperCase()}`}
    </AppText>
  </View>
);

/**
 * The radius is half of the 48-point side, which makes the box round; change them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: 48,
    height: 48,
    borderRadius: 24,
    marginRight: Spacing.Light,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonColors.yellow,
  },
  title: centredOnLine(CommonTypography.titleTwo),
  name: { flex: 1 },
});
