/*
 * Holds the styles of the progress bar and the texts around it. Those that depend on the points,
 * the measured width or the estimated status come from functions, the others from one fixed sheet.
 */
import { calculateVorlaPercentageBar } from '@zor/common/domain/format/loyaltyCard';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { centredOnLine } from '@zor/common/ui/theme/dazo';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet } from 'react-native';

/**
 * Shared by the track and the fill, so the fill covers the track from top to bottom.
 */
const HEIGHT = 16;
/**
 * One choice for the fill, the arrow head and the points text, so the three match.
 */
const colourOf = (isEstimated: boolean) => (isEstimated ? Colors.starburst : Colors.yellow);

/** The fill may be wider than the track, which then shows it full. */
export const progressBarStyle = (
  isEstimatedStatus: boolean,
  loyaltyMaxPoints: number,
  barWidth: number,
  points: number,
) => {
  const width = calculateVorlaPercentageBar(loyaltyMaxPoints, barWidth, points);
  const backgroundColor = colourOf(isEstimatedStatus);
  // The arrow head is a box of no size: borders of 8 make a triangle 16 wide and 8 high that
  // points up, and the quarter turn points it right. Its left edge moves with the fill's width,
  // and the track's hidden overflow cuts off what goes beyond.
  return StyleSheet.create({
    track: {
      flex: 1,
      height: HEIGHT,
      overflow: 'hidden',
      borderRadius: BorderRadius.Light,
      backgroundColor: Colors.midGrey,
    },
    fill: { position: 'absolute', left: 0, height: HEIGHT, width, backgroundColor },
    arrowHead: {
      position: 'absolute',
      left: width - Spacing.ExtraThin,
      top: Spacing.ExtraThin,
      width: 0,
      height: 0,
      borderLeftWidth: 8,
      borderRightWidth: 8,
      borderBottomWidth: 8,
      borderLeftColor: Colors.transparent,
      borderRightColor: Colors.transparent,
      borderBottomColor: backgroundColor,
      transform: [{ rotate: '90deg' }],
    },
  });
};

export const pointsStyle = (isEstimatedStatus: boolean) => ({
  ...Typography.btnPrice,
  color: colourOf(isEstimatedStatus),
});

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.ExtraThin,
    marginTop: Spacing.Thin,
  },
  end: {
    ...centredOnLine({ ...Typography.titleThree, lineHeight: 18 }),
    color: Colors.yellow,
  },
  texts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacing.Narrow,
  },
  conversion: { ...Typography.bodyTwo, color: Colors.uiGrey, textAlign: 'right' },
});
