import { useEffect, useState } from 'react';

const UNSEEN_MS = 400;

/**
 * The layer covers the page at once but shows a little later: most waits end sooner, and neither a
 * flash of the layer nor the animation player should cost the customer time.
 */
export const useIsSeen = (isLoading: boolean) => {
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setSeen(true), UNSEEN_MS);
    return () => {
      clearTimeout(timer);
      setSeen(false);
    };
  }, [isLoading]);
  return isSeen;
};
