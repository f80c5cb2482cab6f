import { useEffect, useState } from 'react';

/** Whether something has been so for that many milliseconds. */
export function useHasLasted(isSo: boolean, ms: number) {
  const [hasLasted, setLasted] = useState(false);
  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setLasted(true), ms);
    return () => {
      clearTimeout(timer);
      setLasted(false);
    };
  }, [isSo, ms]);
  return hasLasted;
}
