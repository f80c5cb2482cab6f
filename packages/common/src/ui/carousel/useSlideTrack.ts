import {
  type FocusEvent,
  type PointerEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';

import { followDrag } from '../gesture/followDrag';
import { type CarouselProps, slideAt } from './slides';

const SETTLE_MS = 300;
/** Part of a slide's width that turns the page on its own; a quick flick needs less. */
const TURNING_PART = 0.3;
const FLICK_MS = 250;
/** Without a move for so long, two fingers on a trackpad have ended theirs. */
const ROLLED_OUT_MS = 150;

type Track = Pick<CarouselProps<unknown>, 'ref' | 'setCurrentSlide'> & {
  count: number;
  loops: boolean;
};

/** Moves the children of one element as slides, by finger, mouse, trackpad, keyboard or command. */
export const useSlideTrack = ({ ref, setCurrentSlide, count, loops }: Track) => {
  const track = useRef<HTMLDivElement>(null);
  /** Counted in slides; runs on in both directions when looping. */
  const position = useRef(0);
  const current = useRef<number>(undefined);
  const frame = useRef(0);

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

  const roll = useRef<ReturnType<typeof setTimeout>>(undefined);
  const turnByTrackpad = useEffectEvent((event: WheelEvent) => {
    if (Math.abs(event.deltaX) <= Math.abs(event.deltaY)) return;
    // The browser would leave the page.
    event.preventDefault();
    if (!roll.current) settleAt(Math.round(position.current) + Math.sign(event.deltaX));
    clearTimeout(roll.current);
    roll.current = setTimeout(() => (roll.current = undefined), ROLLED_OUT_MS);
  });
  useEffect(() => {
    const element = track.current;
    const onWheel = (event: WheelEvent) => turnByTrackpad(event);
    element?.addEventListener('wheel', onWheel, { passive: false });
    return () => element?.removeEventListener('wheel', onWheel);
  }, []);

  const handlers = {
    onPointerDown: (press: PointerEvent<HTMLDivElement>) => {
      followDrag(press, 'clientX', () => {
        cancelAnimationFrame(frame.current);
        const from = position.current;
        const start = Math.round(from);
        return {
          onMove: (moved) => {
            const width = track.current?.firstElementChild?.clientWidth || 1;
            latestMoveTo.current(from - moved / width);
          },
          onEnd: ({ time }) => {
            const turned = position.current - start;
            const isTurned = time < FLICK_MS || Math.abs(turned) > TURNING_PART;
            settleAt(start + (isTurned ? Math.sign(turned) : 0));
          },
        };
      });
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
