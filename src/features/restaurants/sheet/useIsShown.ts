import { useCallback, useEffect, useRef } from 'react';

/** Tells a late answer whether the component that asked is still there. */
export function useIsShown() {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useCallback(() => isShown.current, []);
}
