import { appState } from '@zor/common/platform/appState';
import { useSyncExternalStore } from 'react';

/** Whether the app is in front, not behind another one or another tab. */
export const useIsAppActive = () =>
  useSyncExternalStore(appState.subscribe, appState.current) === 'active';
