import { useEffect, useState } from 'react';

const MOMENT_MS = 2000;

/** True while the flag is, but no longer than a moment. */
export function useForAMoment(flag: boolean) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setOver, flag ? MOMENT_MS : 0, flag);
    return () => clearTimeout(timer);
  }, [flag]);
  return flag && !isOver;
}
