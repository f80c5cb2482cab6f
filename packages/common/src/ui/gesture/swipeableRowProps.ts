import type { ReactNode } from 'react';

export type SwipeableRowProps<DragX> = {
  enabled: boolean;
  /** Lies under the row's right end; `dragX` is negative while the row is drawn to the left. */
  renderRightAction: (dragX: DragX) => ReactNode;
  children: ReactNode;
};

export type GrowingActionProps<DragX> = {
  dragX: DragX;
  /** Of the whole action: the row is drawn no further. */
  width: number;
  children: ReactNode;
};

/** Of its size, when the row is drawn as far as it goes. */
export const GROWN = 0.9;
