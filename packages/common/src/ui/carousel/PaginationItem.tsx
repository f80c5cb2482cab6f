/*
 * Draws one pagination dot, highlighted when its index equals activeIndex, and supplies the gap
 * that follows it. Only a type is imported from Pagination, so no import is left at run time.
 */
import { View } from 'react-native';

import type { PaginationProps } from './Pagination';

export type PaginationItemProps = Omit<PaginationProps, 'style'> &
  Required<Pick<PaginationProps, 'activeColor' | 'inactiveColor' | 'dotSize'>> & { index: number };

export const spaceAfterDot = (dotSize: number) => dotSize * 1.2;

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
  // The state's colours, opacity and scale come after dotStyle and override it, while the size,
  // border width and margin before it can be replaced.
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
