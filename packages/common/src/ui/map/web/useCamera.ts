/*
 * Holds the camera of the web map and the ways to move it. A measured frame comes first, since an
 * area can be turned into a camera only for a known size. Gestures then change the camera at once
 * or glide to a new one, and a new area from the caller glides too.
 */
import { type RefObject, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { between, type Camera, cameraFor, type Frame } from '../../../domain/map/camera';
import type { MapArea } from '../../../domain/map/mercator';
import { prefersStillness } from '../../animation/prefersStillness';

const MOVE_MS = 600;

const useFrame = (element: RefObject<HTMLElement | null>) => {
  const [frame, setFrame] = useState<Frame>();
  useLayoutEffect(() => {
    if (!element.current) return;
    const observer = new ResizeObserver(([{ contentRect }]) => {
      const { width, height } = contentRect;
      // An element without size is ignored; the last usable frame stays.
      if (width && height) setFrame({ width, height });
    });
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element]);
  return frame;
};

/** The part of the world that the map shows: led by `area`, until the customer moves it. */
export const useCamera = (element: RefObject<HTMLElement | null>, area: MapArea) => {
  const frame = useFrame(element);
  const [camera, setCamera] = useState<Camera>();
  // The newest camera, ahead of the render: two moves before the next render build on each other
  // instead of on the same old state.
  const shown = useRef(camera);
  const move = useRef(0);

  const show = useCallback((next: Camera) => {
    shown.current = next;
    setCamera(next);
  }, []);

  const stop = useCallback(() => cancelAnimationFrame(move.current), []);
  useEffect(() => stop, [stop]);

  /** At once, as under a finger. */
  const change = useCallback(
    (next: (camera: Camera) => Camera) => {
      // Stops a running glide, which would otherwise overwrite this change on its next frame.
      stop();
      if (shown.current) show(next(shown.current));
    },
    [show, stop],
  );

  const glide = useCallback(
    (next: (camera: Camera) => Camera) => {
      stop();
      const from = shown.current;
      if (!from) return;
      const to = next(from);
      if (prefersStillness()) return show(to);
      const start = performance.now();
      const step = (now: number) => {
        // A frame's time may lie slightly before start, hence the lower bound of 0.
        const part = Math.min(1, Math.max(0, now - start) / MOVE_MS);
        // Slows towards the end: after 300 of 600 ms the part is 0.5 and 1 - 0.125 = 0.875 of the
        // way is done.
        show(part === 1 ? to : between(from, to, 1 - (1 - part) ** 3));
        if (part < 1) move.current = requestAnimationFrame(step);
      };
      move.current = requestAnimationFrame(step);
    },
    [show, stop],
  );

  const showArea = useCallback(
    (next: MapArea) => {
      if (frame) glide(() => cameraFor(next, frame));
    },
    [frame, glide],
  );

  // Compared as text, so that a new object with equal values does not pull the map back from where
  // the customer moved it.
  const target = JSON.stringify(area);
  const led = useRef<string>(undefined);
  useLayoutEffect(() => {
    if (!frame || led.current === target) return;
    const next = cameraFor(JSON.parse(target) as MapArea, frame);
    // The first area is shown without a glide, as there is no camera to start from.
    if (led.current) glide(() => next);
    else show(next);
    led.current = target;
  }, [frame, target, glide, show]);

  return { camera, frame, change, glide, showArea };
};
