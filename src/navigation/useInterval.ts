import { useEffect, useEffectEvent } from 'react';

/** Calls the latest callback every `delay` milliseconds; without a delay nothing runs. */
export function useInterval(callback: () => void, delay: number | null | undefined) {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    if (delay === null || delay === undefined) return;
    const timer = setInterval(() => tick(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}
