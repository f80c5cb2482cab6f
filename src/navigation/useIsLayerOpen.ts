import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useEffect, useState } from 'react';

import { navigationRef } from './navigate';

const isLayer = ({ presentation }: NativeStackNavigationOptions = {}) =>
  operatingSystem.name === 'ios' && !!presentation;

/** Whether the current route lies in a layer over others, where iOS shows no dialog from outside of it. */
export function useIsLayerOpen() {
  const [isOpen, setOpen] = useState(
    () => navigationRef.isReady() && isLayer(navigationRef.getCurrentOptions()),
  );
  useEffect(
    // The event alone has the new options: the navigation still answers with the old ones then.
    () => navigationRef.addListener('options', ({ data }) => setOpen(isLayer(data.options))),
    [],
  );
  return isOpen;
}
