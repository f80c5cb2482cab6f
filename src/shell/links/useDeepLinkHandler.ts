import { useAppStore } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

import { followDeepLinks } from './deepLinks';

export function useDeepLinkHandler() {
  const store = useAppStore();
  useEffect(() => followDeepLinks(store), [store]);
}
