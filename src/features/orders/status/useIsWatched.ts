import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { appState } from '@zor/common/platform/appState';
import { useSyncExternalStore } from 'react';

/** Whether the customer sees the screen, be it behind the question about notifications. */
export function useIsWatched() {
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const isBehindQuestion = useNavigationState(({ routes }) => {
    const [below, top] = routes.slice(-2);
    return below.key === key && top?.name === 'NotificationPermission';
  });
  const isAppActive = useSyncExternalStore(appState.subscribe, appState.current) === 'active';
  return isAppActive && (isFocused || isBehindQuestion);
}
