/*
 * Draws a row of dots with the one at activeIndex highlighted. Pagination fills in the defaults,
 * limits the number of dots and hands the same settings to each PaginationItem, which picks its
 * look by comparing its index with activeIndex. Nothing here takes touches or keeps state.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors } from '../theme/palette';
import { CAROUSEL_DISPLAY_LIMIT } from './slides';

export type PaginationProps = {
  length: number;
  activeIndex: number;
  activeColor?: string;
  inactiveColor?: string;
  dotSize?: number;
  activeScaleSize?: number;
  inactiveScaleSize?: number;
  activeOpacity?: number;
  inactiveOpacity?: number;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
};

/**
 * The colours and the size have no defaults in the item, so they are required here; the row's own
 * style is left out.
 */
type PaginationItemProps = Omit<PaginationProps, 'style'> &
  Required<Pick<PaginationProps, 'activeColor' | 'inactiveColor' | 'dotSize'>> & { index: number };

/**
 * Grows with the dot: a size of 9 leaves a gap of 10.8.
 */
const spaceAfterDot = (dotSize: number) => dotSize * 1.2;

export const PaginationItem = ({
  index,
  activeIndex,
  activeColor,
  inactiveColor,
  dotSize,
  activeScaleSize = 1,
  inactiveScaleSize = 1,
  activeOpacity = 1,
  inactiveOpacity = 0.3,
  dotStyle,
}: PaginationItemProps) => {
  // The later style wins: dotStyle can change size, border width and spacing, but not the colours,
  // opacity or transform set by the state. Scaling leaves the layout alone, so a dot of 9 at 0.8
  // is drawn 7.2 wide and still takes up 9.
  const isActive = index === activeIndex;
  return (
    <View
      style={[
        {
          width: dotSize,
          height: dotSize,
          borderWidth: 1,
          borderRadius: dotSize / 2,
          marginRight: spaceAfterDot(dotSize),
        },
        dotStyle,
        {
          backgroundColor: isActive ? activeColor : inactiveColor,
          borderColor: isActive ? 'transparent' : inactiveColor,
          opacity: isActive ? activeOpacity : inactiveOpacity,
          transform: [{ scale: isActive ? activeScaleSize : inactiveScaleSize }],
        },
      ]}
    />
  );
};

/** The dots under a carousel. */
export const Pagination = ({
  length,
  activeIndex,
  activeColor = Colors.black,
  inactiveColor = Colors.uiGrey,
  dotSize = 9,
  activeScaleSize = 1,
  inactiveScaleSize = 0.8,
  activeOpacity = 1,
  inactiveOpacity = 0.5,
  style,
  dotStyle,
}: PaginationProps) => {
  // A single slide needs no dots, and neither does an empty list.
  if (length <= 1) return null;
  const dots = {
    length,
    activeIndex,
    activeColor,
    inactiveColor,
    dotSize,
    activeScaleSize,
    inactiveScaleSize,
    activeOpacity,
    inactiveOpacity,
    dotStyle,
  };
  // The last dot has a gap after it too; the same amount as left padding keeps the dots in the
  // middle. An activeIndex past the display limit highlights none of them.
  return (
    <View style={[styles.row, { paddingLeft: spaceAfterDot(dotSize) }, style]}>
      {Array.from({ length: Math.min(length, CAROUSEL_DISPLAY_LIMIT) }, (_, index) => (
        <PaginationItem key={index} index={index} {...dots} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', pointerEvents: 'none' },
});
