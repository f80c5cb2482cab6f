/*
 * Wraps the sheet library's panel around scrolling content. The sheet moves between the heights in
 * `snapPoints` and opens at the one `index` names, at once, as the mount animation is off. Dynamic
 * sizing is off too, so the content's own height adds no further stop. `spaceBelow` pads the end
 * of the content, so its last part can be scrolled clear of whatever covers the bottom. A tap on a
 * button inside works while the keyboard is open, instead of just closing it.
 */
import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';

import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';
import { type BottomSheetWithScrollProps, sheetShadow } from './bottomSheet';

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
      style={styles.content}
      contentContainerStyle={{ paddingBottom: spaceBelow }}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </BottomSheetScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { borderRadius: BorderRadius.Regular, boxShadow: sheetShadow },
  handle: { backgroundColor: CommonColors.lightGrey },
  content: { backgroundColor: CommonColors.white },
});
