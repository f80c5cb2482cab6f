import type { ReactNode } from 'react';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import type { SharedValue } from 'react-native-reanimated';

export type SwipeableRowProps = {
  enabled: boolean;
  /** Lies under the row's right end; `dragX` is negative while the row is drawn to the left. */
  renderRightAction: (dragX: SharedValue<number>) => ReactNode;
  children: ReactNode;
};

/** A row that is drawn to the left, as far as its action is wide. */
export const SwipeableRow = ({ enabled, renderRightAction, children }: SwipeableRowProps) => (
  <Swipeable
    enabled={enabled}
    overshootRight={false}
    renderRightActions={(_, dragX) => renderRightAction(dragX)}
  >
    {children}
  </Swipeable>
);
