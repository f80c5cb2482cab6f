import { useEffect, useState } from 'react';

/** Longer than the pause between the taps of a double tap. */
const SETTLING_MS = 400;

/** Whether a press is meant for what is shown now, not the second half of a double tap on what was. */
export function useHasSettled(isShown = true) {
  const [hasSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setSettled(true), SETTLING_MS);
    return () => {
      clearTimeout(timer);
      setSettled(false);
    };
  }, [isShown]);
  return hasSettled;
}
