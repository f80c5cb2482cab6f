/*
 * Draws a number in the middle of a disc with a paler ring around it.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { CommonTypography } from '../theme/typography';

/** Stands for several pins at one place. */
export const ClusterBadge = ({ count }: { count: number }) => (
  <View style={styles.halo}>
    <View style={styles.disc}>
      <AppText style={styles.count}>{count}</AppText>
    </View>
  </View>
);

/**
 * Each radius is half a width: 44 / 2 = 22 for the halo, (44 - 2 * 5) / 2 = 17 for the disc.
 * Change size, padding and radii together, or the circles are lost.
 */
const styles = StyleSheet.create({
  halo: {
    width: 44,
    height: 44,
    padding: 5,
    borderRadius: 22,
    backgroundColor: CommonColors.yellowOpacity,
  },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: CommonColors.yellow,
  },
  count: CommonTypography.bodyBold,
});
