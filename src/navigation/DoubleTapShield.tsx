import { useIsFocused } from '@react-navigation/native';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useHasSettled } from '@zor/common/ui/gesture/useHasSettled';
import { useIsCovered } from '@zor/common/ui/modal/modalOrder';
import { StyleSheet, View } from 'react-native';

/** How far from each other the taps of a double tap land. */
const REACH = 40;

interface Press {
  nativeEvent: { pageX: number; pageY: number };
  currentTarget: { getBoundingClientRect?: () => { left: number; top: number } };
}

let place: { left: number; top: number } | undefined;

const notePlace = ({ nativeEvent: { pageX, pageY }, currentTarget }: Press) => {
  // In a wide window the app stands in the middle.
  const root = currentTarget.getBoundingClientRect?.() ?? { left: 0, top: 0 };
  place = { left: pageX - root.left - REACH, top: pageY - root.top - REACH };
};

/** For the root, which hears of every press. */
export const pressListener =
  operatingSystem.name === 'web' ? { onPointerDown: notePlace } : { onTouchStart: notePlace };

/**
 * Lies where the last press was when a screen has just come into view, also from under a dialog: the
 * second half of a double tap ends here.
 */
export function DoubleTapShield() {
  const isCovered = useIsCovered();
  const isSettled = useHasSettled(useIsFocused() && !isCovered);
  return !isSettled && place && <View style={[styles.shield, place]} />;
}

const styles = StyleSheet.create({
  shield: { position: 'absolute', zIndex: 1000, width: 2 * REACH, height: 2 * REACH },
});
