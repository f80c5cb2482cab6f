import {
  type FocusEvent,
  type MouseEvent,
  type PointerEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';

import { type CarouselProps, PAN_START, slideAt } from './slides';

const SETTLE_MS = 300;
/** Part of a slide's width that turns the page on its own; a quick flick needs less. */
const TURNING_PART = 0.3;
const FLICK_MS = 250;

type Track = Pick<CarouselProps<unknown>, 'ref' | 'setCurrentSlide'> & {
  count: number;
  loops: boolean;
};

/** Moves the children of one element as slides, by finger, mouse, keyboard or command. */
export const useSlideTrack = ({ ref, setCurrentSlide, count, loops }: Track) => {
  const track = useRef<HTMLDivElement>(null);
  /** Counted in slides; runs on in both directions when looping. */
  const position = useRef(0);
  const current = useRef(0);
  const frame = useRef(0);
  const drag = useRef<{ x: number; from: number; time: number; isMoving: boolean }>(null);
  const wasDragged = useRef(false);

  /** Of two slides, the other one has to show on both sides in turn. */
  const leftmost = count > 2 ? -1.4 : -0.96;
  const moveTo = (wanted: number) => {
    const next = loops ? wanted : Math.min(Math.max(wanted, 0), count - 1);
    position.current = next;
    Array.from(track.current?.children ?? []).forEach((slide, index) => {
      let offset = index - next;
      // A looping slide stands wherever it shows next, on the left or on the right.
      if (loops) offset -= count * Math.floor((offset - leftmost) / count);
      (slide as HTMLElement).style.transform = `translateX(${offset * 100}%)`;
    });
    const index = slideAt(next, count);
    if (index === current.current) return;
    current.current = index;
    setCurrentSlide?.(index);
  };

  /** Slides may come and go while one settles. */
  const latestMoveTo = useRef(moveTo);
  useLayoutEffect(() => {
    latestMoveTo.current = moveTo;
    moveTo(position.current);
  });

  const settleAt = (target: number) => {
    const from = position.current;
    const start = performance.now();
    const step = (now: number) => {
      const rest = Math.max(0, 1 - (now - start) / SETTLE_MS);
      latestMoveTo.current(target + (from - target) * rest ** 3);
      if (rest > 0) frame.current = requestAnimationFrame(step);
    };
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(step);
  };

  useLayoutEffect(() => () => cancelAnimationFrame(frame.current), []);
  useImperativeHandle(ref, () => ({
    scrollToNextItem: () => settleAt(Math.round(position.current) + 1),
  }));

  const release = ({ clientX, timeStamp }: PointerEvent<HTMLDivElement>) => {
    const { current: held } = drag;
    drag.current = null;
    // Only the click that ends the drag is swallowed; it comes at once.
    setTimeout(() => (wasDragged.current = false));
    if (!held) return;
    const start = Math.round(held.from);
    const moved = position.current - start;
    const isFlick = held.isMoving && timeStamp - held.time < FLICK_MS && clientX !== held.x;
    settleAt(start + (isFlick || Math.abs(moved) > TURNING_PART ? Math.sign(moved) : 0));
  };

  const handlers = {
    onPointerDown: ({ clientX, timeStamp, button }: PointerEvent<HTMLDivElement>) => {
      if (button !== 0 || count < 2) return;
      cancelAnimationFrame(frame.current);
      drag.current = { x: clientX, from: position.current, time: timeStamp, isMoving: false };
    },
    onPointerMove: ({ clientX, pointerId, currentTarget }: PointerEvent<HTMLDivElement>) => {
      const { current: held } = drag;
      if (!held) return;
      const moved = clientX - held.x;
      if (!held.isMoving) {
        if (Math.abs(moved) < PAN_START) return;
        held.isMoving = true;
        // From where it is now, or the slide would jump.
        held.x = clientX;
        wasDragged.current = true;
        currentTarget.setPointerCapture(pointerId);
        return;
      }
      moveTo(held.from - moved / (track.current?.firstElementChild?.clientWidth || 1));
    },
    onPointerUp: release,
    onPointerCancel: release,
    onClickCapture: (event: MouseEvent) => {
      if (wasDragged.current) {
        event.preventDefault();
        event.stopPropagation();
      }
    },
    onFocus: ({ target }: FocusEvent) => {
      // A press moves the focus too, and the slide must not run away under it.
      if (!target.matches(':focus-visible')) return;
      const slides = Array.from(track.current?.children ?? []);
      settleAt(slides.findIndex((slide) => slide.contains(target)));
    },
  };
  return { track, handlers };
};
