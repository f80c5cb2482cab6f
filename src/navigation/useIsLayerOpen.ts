import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useSyncExternalStore } from 'react';

import { navigationRef } from './navigate';

const subscribe = (onChange: () => void) => navigationRef.addListener('options', onChange);

/** Whether the current route is a layer over others. iOS shows no dialog of theirs meanwhile. */
export const useIsLayerOpen = () =>
  useSyncExternalStore(subscribe, () => {
    if (!navigationRef.isReady()) return false;
    const options: NativeStackNavigationOptions = navigationRef.getCurrentOptions() ?? {};
    return !!options.presentation;
  });
