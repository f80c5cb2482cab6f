/*
 * Draws a thin grey line, or two halves with words between them when a title is given. An empty
 * title counts as none.
 */
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

/** A line between two ways on, with words in its middle where they are given. */
export const Divider = ({ title }: { title?: string }) =>
  title ? (
    <View style={styles.titled}>
      <View style={styles.half} />
      <AppText style={styles.title}>{title}</AppText>
      <View style={styles.half} />
    </View>
  ) : (
    <View style={styles.plain} />
  );

/**
 * The halves share equally what the title and its margins leave, which keeps the words centred:
 * with 200 left over, each is 100 wide.
 */
const styles = StyleSheet.create({
  titled: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: Spacing.Regular,
    marginBottom: Spacing.Thin,
  },
  half: { flex: 1, height: 1, backgroundColor: Colors.lightGrey },
  title: { ...Typography.titleThree, marginHorizontal: Spacing.Light },
  plain: { height: 1, marginVertical: Spacing.Light, backgroundColor: Colors.lightGrey },
});
