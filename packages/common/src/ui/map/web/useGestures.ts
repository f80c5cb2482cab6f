/*
 * Turns pointer, wheel, scroll and key events on the map's element into functions from camera to
 * camera. Moves that follow the hand go to change, single steps by key or double click go to
 * glide. The fingers that are down, the starting point and the drag flag live inside the effect
 * and are shared by its handlers.
 */
import { type RefObject, useEffect } from 'react';

import { type Camera, dragged, zoomed } from '../../../domain/map/camera';
import type { WorldPoint } from '../../../domain/map/mercator';

type Change = (next: (camera: Camera) => Camera) => void;

/** A finger that trembles less than this presses and does not drag. */
const DRAG_START = 6;
const KEY_STEP = 80;
/**
 * The exponent makes turns multiply: a deltaY of 100 gives exp(-0.2), about 0.82, and twice 100
 * the same as once 200.
 */
const WHEEL_SPEED = 0.002;

const middle = (points: WorldPoint[]) => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});
/**
 * One finger has a spread of 1 before and after, so the ratio is 1 and nothing zooms.
 */
const spread = ([a, b]: WorldPoint[]) => (b ? Math.hypot(a.x - b.x, a.y - b.y) : 1);

/**
 * The ground moves against the arrow: for the left arrow it is dragged 80 to the right, which
 * brings what lies left into view.
 */
const keySteps: Record<string, (camera: Camera) => Camera> = {
  ArrowLeft: (camera) => dragged(camera, KEY_STEP, 0),
  ArrowRight: (camera) => dragged(camera, -KEY_STEP, 0),
  ArrowUp: (camera) => dragged(camera, 0, KEY_STEP),
  ArrowDown: (camera) => dragged(camera, 0, -KEY_STEP),
  '+': (camera) => zoomed(camera, 2),
  '=': (camera) => zoomed(camera, 2),
  '-': (camera) => zoomed(camera, 0.5),
};

/** Moves the map with mouse, fingers and keys. In a scrolling page one finger scrolls the page. */
export const useGestures = (
  element: RefObject<HTMLElement | null>,
  isEmbedded: boolean,
  change: Change,
  glide: Change,
) => {
  useEffect(() => {
    const map = element.current;
    if (!map) return;
    // By pointer id. Setting a known id keeps its order, so the positions before and after a move
    // belong to the same fingers.
    const fingers = new Map<number, WorldPoint>();
    let start: WorldPoint | undefined;
    let isDragging = false;

    const fromMiddle = ({ clientX, clientY }: MouseEvent) => {
      const { left, top, width, height } = map.getBoundingClientRect();
      return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
    };

    const onDown = (event: PointerEvent) => {
      // A second finger must not reset the start or a drag under way.
      if (fingers.size === 0) {
        start = fromMiddle(event);
        isDragging = false;
      }
      fingers.set(event.pointerId, fromMiddle(event));
    };
    const onMove = (event: PointerEvent) => {
      // A mouse also moves without being pressed; such moves have no entry here.
      if (!fingers.has(event.pointerId) || !start) return;
      const before = [...fingers.values()];
      const point = fromMiddle(event);
      isDragging ||= Math.hypot(point.x - start.x, point.y - start.y) > DRAG_START;
      // Until the drag begins the stored point stays as it was, so the first change makes up for
      // the whole distance and the ground does not lag behind the finger.
      if (!isDragging || (isEmbedded && before.length < 2)) return;
      // From here on moves arrive even when the pointer leaves the map.
      map.setPointerCapture(event.pointerId);
      fingers.set(event.pointerId, point);
      const after = [...fingers.values()];
      const [from, to] = [middle(before), middle(after)];
      // Drag first, then zoom around the new middle, so the ground stays under the fingers. Going
      // from 100 to 150 apart zooms by 1.5.
      change((camera) =>
        zoomed(dragged(camera, to.x - from.x, to.y - from.y), spread(after) / spread(before), to),
      );
    };
    const onUp = (event: PointerEvent) => fingers.delete(event.pointerId);

    // The end of a drag is no press on what lies under the finger.
    const onClick = (event: MouseEvent) => {
      if (isDragging) event.stopPropagation();
      isDragging = false;
    };
    const onWheel = (event: WheelEvent) => {
      // With the control key, as browsers report a pinch on a touch pad.
      if (isEmbedded && !event.ctrlKey) return;
      event.preventDefault();
      change((camera) => zoomed(camera, Math.exp(-event.deltaY * WHEEL_SPEED), fromMiddle(event)));
    };
    // Browsers scroll to what gets the focus: the map follows instead.
    const onScroll = () => {
      // Read before the reset, which sets both to 0.
      const { scrollLeft, scrollTop } = map;
      map.scrollTo(0, 0);
      change((camera) => dragged(camera, -scrollLeft, -scrollTop));
    };
    const onDoubleClick = (event: MouseEvent) =>
      glide((camera) => zoomed(camera, 2, fromMiddle(event)));
    const onKey = (event: KeyboardEvent) => {
      const step = keySteps[event.key];
      // Other keys, and shortcuts such as the browser's own zoom, keep their usual effect.
      if (!step || event.ctrlKey || event.metaKey || event.altKey) return;
      event.preventDefault();
      glide(step);
    };

    const listening = new AbortController();
    const { signal } = listening;
    map.addEventListener('pointerdown', onDown, { signal });
    map.addEventListener('pointermove', onMove, { signal });
    map.addEventListener('pointerup', onUp, { signal });
    // The browser cancels a finger when it takes over to scroll the page; left in the map, that
    // finger would count as the first of two.
    map.addEventListener('pointercancel', onUp, { signal });
    // In the capture phase, so it comes before the handlers of pins and of the map.
    map.addEventListener('click', onClick, { signal, capture: true });
    // Must not be passive, or preventDefault would have no effect and the page would scroll or
    // zoom as well.
    map.addEventListener('wheel', onWheel, { signal, passive: false });
    map.addEventListener('scroll', onScroll, { signal });
    map.addEventListener('dblclick', onDoubleClick, { signal });
    map.addEventListener('keydown', onKey, { signal });
    return () => listening.abort();
  }, [element, isEmbedded, change, glide]);
};
