/*
 * Compares the vertical offset of a scroll event with a fixed threshold and acts only when the
 * page has crossed it: the new state is stored and two opacities cross-fade together over 150 ms.
 * The state and both animated values belong to the caller, which must pass the current ones.
 */
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
} from 'react-native';

import { STICKY_HEADER_DISPLAY_VALUE } from '../../domain/product/constants';

const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: 150,
    easing: Easing.linear,
    useNativeDriver: Platform.OS !== 'web',
  });

/** Swaps a product's large header for the sticky one and back; answers only when it did. */
export const handleProductScroll = (
  { nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>,
  isStickyHeaderShown: boolean,
  setStickyHeaderShown: (isShown: boolean) => void,
  productDetailsOpacity: Animated.Value,
  stickyHeaderOpacity: Animated.Value,
): boolean | undefined => {
  const isPast = nativeEvent.contentOffset.y >= STICKY_HEADER_DISPLAY_VALUE;
  // Scrolling sends many events; without this return each would start both fades again.
  if (isPast === isStickyHeaderShown) return undefined;
  setStickyHeaderShown(isPast);
  Animated.parallel([
    fade(productDetailsOpacity, isPast ? 0 : 1),
    fade(stickyHeaderOpacity, isPast ? 1 : 0),
  ]).start();
  return isPast;
};
