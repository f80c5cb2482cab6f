import { StyleSheet } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { type GrowingActionProps, GROWN, type SwipeableRowProps } from './swipeableRowProps';

export type DragX = SharedValue<number>;

/** A row that is drawn to the left, as far as its action is wide. */
export const SwipeableRow = ({
  enabled,
  renderRightAction,
  children,
}: SwipeableRowProps<DragX>) => (
  <Swipeable
    enabled={enabled}
    overshootRight={false}
    renderRightActions={(_, dragX) => renderRightAction(dragX)}
  >
    {children}
  </Swipeable>
);

/** Comes into view, and grows, as the row over it is drawn aside. */
export const GrowingAction = ({ dragX, width, children }: GrowingActionProps<DragX>) => {
  const growing = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(dragX.value, [-width, 0], [GROWN, 0], 'clamp') }],
  }));
  return <Animated.View style={[styles.column, growing]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
