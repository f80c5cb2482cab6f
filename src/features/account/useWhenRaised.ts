import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls back when the flag turns true while the screen is open. One that was left raised earlier,
 * by a screen that did not wait for the answer, says nothing about this visit.
 */
export function useWhenRaised(flag: boolean, callback: () => void) {
  const onRaised = useEffectEvent(callback);
  const previous = useRef(flag);
  useEffect(() => {
    if (flag && !previous.current) onRaised();
    previous.current = flag;
  }, [flag]);
}
