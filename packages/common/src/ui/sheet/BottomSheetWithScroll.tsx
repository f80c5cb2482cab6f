import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { softShadow } from '../content/softShadow';
import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';

export type BottomSheetWithScrollProps = {
  /** Heights at which it rests, such as "40%" of the space that it stands in. */
  snapPoints: string[];
  /** Position of the height that it starts with. */
  index: number;
  /** Kept free below the content, for what lies over the sheet's end: points. */
  spaceBelow?: number;
  children: ReactNode;
};

/** Browsers scroll a focused element just into the panel, where it would lie behind the rest. */
const keepsFocusAbove = (scrollPaddingBottom: number) =>
  Platform.OS === 'web' && ({ scrollPaddingBottom } as ViewStyle);

/** A panel over the lower part of a screen; the customer drags it higher or lower. */
export const BottomSheetWithScroll = ({
  snapPoints,
  index,
  spaceBelow = 0,
  children,
}: BottomSheetWithScrollProps) => (
  <BottomSheet
    index={index}
    snapPoints={snapPoints}
    enableDynamicSizing={false}
    animateOnMount={false}
    style={styles.sheet}
    handleIndicatorStyle={styles.handle}
  >
    <BottomSheetScrollView
      style={[styles.content, keepsFocusAbove(spaceBelow)]}
      contentContainerStyle={{ paddingBottom: spaceBelow }}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </BottomSheetScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: {
    borderRadius: BorderRadius.Regular,
    boxShadow: softShadow(10, 'rgba(0, 0, 0, 0.1)', [2, 2]),
  },
  handle: { backgroundColor: CommonColors.lightGrey },
  content: { backgroundColor: CommonColors.white },
});
