import { useAppStore } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

import { sessionRestored } from '../startUp/initAppData';
import { followDeepLinks } from './deepLinks';

/** Many links lead members elsewhere than guests, and a sign-in must not come before the start's. */
export function useDeepLinkHandler() {
  const store = useAppStore();
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;
    sessionRestored.then(() => {
      if (!isGone) stop = followDeepLinks(store);
    });
    return () => {
      isGone = true;
      stop?.();
    };
  }, [store]);
}
