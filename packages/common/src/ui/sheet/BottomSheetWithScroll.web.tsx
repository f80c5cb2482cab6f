import { type CSSProperties, type PointerEvent, useEffect, useRef, useState } from 'react';

import { followDrag, gliding, unselectable } from '../gesture/followDrag';
import { CommonColors } from '../theme/palette';
import { type BottomSheetWithScrollProps, sheetShadow } from './bottomSheet';

/** How much further the sheet would slide by its own speed. */
const TOSS_SECONDS = 0.2;
/** Below its lowest height the sheet follows ever less. */
const resisted = (beyond: number) => 2.5 * Math.sqrt(Math.max(0, beyond));

/** How far it stands below its full height, also while it glides. */
const topOf = (sheet: HTMLElement) => new DOMMatrix(getComputedStyle(sheet).transform).m42;

/** A panel over the lower part of a screen; the customer drags it higher or lower. */
export const BottomSheetWithScroll = ({
  snapPoints,
  index,
  spaceBelow = 0,
  children,
}: BottomSheetWithScrollProps) => {
  const sheet = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const pressedAt = useRef(0);
  const [heldAt, setHeldAt] = useState<number>();
  const [rest, setRest] = useState(index);
  const [wanted, setWanted] = useState(index);
  if (wanted !== index) {
    setWanted(index);
    setRest(index);
  }
  /** In percent, as far as the sheet stands below its full height. */
  const tops = snapPoints.map((height) => 100 - parseFloat(height));

  const onPointerDown = (press: PointerEvent<HTMLDivElement>) => {
    const { currentTarget: panel, target, clientY } = press;
    pressedAt.current = clientY;
    followDrag(press, 'clientY', () => {
      const points = tops.map((top) => (top * panel.offsetHeight) / 100);
      const [lowest] = points;
      const { current: scroller } = content;
      // What is scrolled comes back to its start before the sheet follows.
      const scrolled = scroller?.contains(target as Node) ? scroller.scrollTop : 0;
      const start = topOf(panel) || -scrolled;
      return {
        onMove: (moved) => {
          const top = Math.max(0, start + moved);
          setHeldAt(Math.min(top, lowest) + resisted(top - lowest));
        },
        onEnd: ({ moved, speed }) => {
          const aim = start + moved + speed * TOSS_SECONDS;
          const distances = points.map((point) => Math.abs(point - aim));
          setRest(distances.indexOf(Math.min(...distances)));
          setHeldAt(undefined);
        },
      };
    });
  };

  // Browsers scroll the content only at the sheet's full height, and not down from its start.
  useEffect(() => {
    const { current: panel } = sheet;
    const { current: scroller } = content;
    if (!panel || !scroller) return;
    const leadFinger = (event: TouchEvent) => {
      const isUpwards = event.touches[0].clientY < pressedAt.current;
      const scrolls =
        topOf(panel) === 0 &&
        scroller.contains(event.target as Node) &&
        (isUpwards || scroller.scrollTop > 0);
      if (!scrolls && event.cancelable) event.preventDefault();
    };
    panel.addEventListener('touchmove', leadFinger, { passive: false });
    return () => panel.removeEventListener('touchmove', leadFinger);
  }, []);

  return (
    <div
      ref={sheet}
      style={{
        ...styles.sheet,
        ...gliding(heldAt !== undefined),
        transform: `translateY(${heldAt === undefined ? `${tops[rest]}%` : `${heldAt}px`})`,
      }}
      onPointerDown={onPointerDown}
      onFocus={({ currentTarget, target }) => {
        const end = currentTarget.parentElement?.getBoundingClientRect().bottom ?? 0;
        const isCovered = target.getBoundingClientRect().bottom > end - spaceBelow;
        const isInside = currentTarget.contains(target);
        if (isInside && isCovered && target.matches(':focus-visible')) setRest(tops.length - 1);
      }}
    >
      <div style={styles.handle}>
        <div style={styles.bar} />
      </div>
      <div ref={content} style={{ ...styles.content, scrollPaddingBottom: spaceBelow }}>
        <div style={{ paddingBottom: spaceBelow }}>{children}</div>
      </div>
    </div>
  );
};

const styles = {
  sheet: {
    ...unselectable,
    position: 'absolute',
    inset: 0,
    display: 'flex',
    flexDirection: 'column',
    // As the phones' sheet has them.
    borderRadius: '15px 15px 0 0',
    backgroundColor: CommonColors.white,
    boxShadow: sheetShadow,
  },
  handle: { padding: 10, cursor: 'pointer' },
  bar: {
    width: '7.5%',
    height: 4,
    margin: 'auto',
    borderRadius: 4,
    backgroundColor: CommonColors.lightGrey,
  },
  content: { flex: 1, overflowY: 'auto', overscrollBehavior: 'contain' },
} satisfies Record<string, CSSProperties>;
