import { useEffect, useRef } from 'react';

/**
 * Runs a step after each drawing in which it or a watched value has changed, until it succeeds. For
 * screens of other apps: those here choose while they open.
 */
export function useUntilHandled(step: () => boolean, watched: readonly unknown[]) {
  const isHandled = useRef(false);
  useEffect(() => {
    if (!isHandled.current) isHandled.current = step();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller knows what to watch
  }, [step, ...watched]);
}
