import { useEffect, useRef } from 'react';

/** Calls the latest callback every `delay` milliseconds; without a delay nothing runs. */
export function useInterval(callback: () => void, delay: number | null | undefined) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (delay === null || delay === undefined) return;
    const timer = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}
