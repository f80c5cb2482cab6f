import type { CSSProperties, PointerEvent as Press } from 'react';

import { prefersStillness } from '../animation/prefersStillness';

/** How far a pointer moves before it drags; less is a press. */
const DRAG_START = 10;
/** Only its last moves tell how fast it is let go. */
const LAST_MS = 100;

type Drag = {
  onMove: (moved: number) => void;
  /** Moved since the press, in `time` milliseconds; `speed` is in points per second. */
  onEnd: (end: { moved: number; speed: number; time: number }) => void;
};

/** The click that ends a drag is no press on what lies there; it comes at once. */
const swallowClick = () => {
  const listening = new AbortController();
  const swallow = (event: MouseEvent) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', swallow, { capture: true, signal: listening.signal });
  setTimeout(() => listening.abort());
};

/** Follows finger or mouse along one axis; `begin` is called once a press becomes a drag. */
export const followDrag = (
  { nativeEvent: press, currentTarget }: Press<HTMLElement>,
  axis: 'clientX' | 'clientY',
  begin: () => Drag,
) => {
  // React also tells of presses in dialogs that were opened from inside the element.
  const isInside = currentTarget.contains(press.target as Node);
  if (!isInside || !press.isPrimary || press.button !== 0) return;
  const listening = new AbortController();
  const moves = [press];
  let drag: Drag | undefined;
  let from = 0;

  const release = ({ type, timeStamp }: PointerEvent) => {
    listening.abort();
    if (!drag) return;
    swallowClick();
    const last = moves[moves.length - 1];
    const recent = moves.find((move) => timeStamp - move.timeStamp < LAST_MS) ?? last;
    const speed = (last[axis] - recent[axis]) / Math.max(1, timeStamp - recent.timeStamp);
    drag.onEnd({
      moved: last[axis] - press[axis],
      // Browsers cancel a drag to scroll instead.
      speed: type === 'pointercancel' ? 0 : speed * 1000,
      time: timeStamp - press.timeStamp,
    });
  };

  const follow = (event: PointerEvent) => {
    if (event.pointerId !== press.pointerId) return;
    // A move without a button: the mouse was let go where no page was told.
    if (event.type !== 'pointermove' || !event.buttons) return release(event);
    moves.push(event);
    if (!drag) {
      if (Math.abs(event[axis] - press[axis]) < DRAG_START) return;
      // From where it is now, or what is dragged would jump.
      from = event[axis];
      currentTarget.setPointerCapture(press.pointerId);
      drag = begin();
    }
    drag.onMove(event[axis] - from);
  };

  // A quick mouse leaves the element before it counts as dragging.
  for (const type of ['pointermove', 'pointerup', 'pointercancel'] as const) {
    window.addEventListener(type, follow, { signal: listening.signal });
  }
};

/** A mouse would mark the text that it drags. */
export const unselectable: CSSProperties = { userSelect: 'none', WebkitUserSelect: 'none' };

export const GLIDE_MS = 300;

/** For what follows the pointer while it is held, then glides to its place. */
export const gliding = (isHeld: boolean): CSSProperties => ({
  transition: isHeld || prefersStillness() ? 'none' : `transform ${GLIDE_MS}ms ease-out`,
});
