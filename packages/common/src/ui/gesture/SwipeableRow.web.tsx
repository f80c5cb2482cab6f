import { type CSSProperties, type PointerEvent, useRef, useState } from 'react';

import { followDrag, GLIDE_MS, gliding, unselectable } from './followDrag';
import { type GrowingActionProps, GROWN, type SwipeableRowProps } from './swipeableRowProps';

/** How much further a row would slide by its own speed. */
const TOSS_SECONDS = 0.05;

export type DragX = { distance: number; isHeld: boolean };

/** A row that is drawn to the left, as far as its action is wide; a tap closes it. */
export const SwipeableRow = ({
  enabled,
  renderRightAction,
  children,
}: SwipeableRowProps<DragX>) => {
  const action = useRef<HTMLDivElement>(null);
  const [dragX, setDragX] = useState<DragX>({ distance: 0, isHeld: false });
  const { distance, isHeld } = dragX;

  const onPointerDown = (press: PointerEvent<HTMLDivElement>) => {
    if (!enabled) return;
    followDrag(press, 'clientX', () => {
      const width = action.current?.offsetWidth ?? 0;
      return {
        onMove: (moved) =>
          setDragX({ distance: Math.min(0, Math.max(-width, distance + moved)), isHeld: true }),
        onEnd: ({ moved, speed }) => {
          const isOpen = distance + moved + speed * TOSS_SECONDS < -width / 2;
          setDragX({ distance: isOpen ? -width : 0, isHeld: false });
        },
      };
    });
  };
  return (
    <div style={styles.row} onPointerDown={onPointerDown}>
      <div ref={action} style={{ ...styles.action, ...(distance ? {} : styles.unseen) }}>
        {renderRightAction(dragX)}
      </div>
      <div
        style={{ transform: `translateX(${distance}px)`, ...gliding(isHeld) }}
        onClick={() => setDragX({ distance: 0, isHeld: false })}
      >
        <div style={{ pointerEvents: distance ? 'none' : 'auto' }}>{children}</div>
      </div>
    </div>
  );
};

/** Comes into view, and grows, as the row over it is drawn aside. */
export const GrowingAction = ({ dragX, width, children }: GrowingActionProps<DragX>) => {
  const scale = (GROWN * -dragX.distance) / width;
  return (
    <div style={{ ...styles.column, transform: `scale(${scale})`, ...gliding(dragX.isHeld) }}>
      {children}
    </div>
  );
};

const styles = {
  row: {
    ...unselectable,
    position: 'relative',
    overflow: 'hidden',
    touchAction: 'pan-y',
  },
  action: { position: 'absolute', inset: '0 0 0 auto', display: 'flex' },
  // Once covered: its colour would shine through at the card's round corners.
  unseen: { opacity: 0, transition: `opacity 0s ${GLIDE_MS}ms` },
  column: { display: 'flex', flexDirection: 'column', alignItems: 'center' },
} satisfies Record<string, CSSProperties>;
