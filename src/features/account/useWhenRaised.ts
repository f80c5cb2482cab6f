import { useEffect, useRef } from 'react';

/**
 * Calls back when the flag turns true while the screen is open. One that was left raised earlier,
 * by a screen that did not wait for the answer, says nothing about this visit.
 */
export function useWhenRaised(flag: boolean, callback: () => void) {
  const latest = useRef(callback);
  const previous = useRef(flag);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (flag && !previous.current) latest.current();
    previous.current = flag;
  }, [flag]);
}
