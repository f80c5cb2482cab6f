/*
 * Combines the app state, the focus and the top of the navigation stack into one boolean.
 */
import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { appState } from '@zor/common/platform/appState';
import { useSyncExternalStore } from 'react';

import { permissionQuestions } from '../../../navigation/routes';

/** Whether the customer sees the screen, be it behind a question about a permission. */
export function useIsWatched() {
  const { key } = useRoute();
  const isFocused = useIsFocused();
  // With this screen second to last and a permission question on top, it still counts as seen. A
  // single route leaves top undefined, so isFocused decides.
  const isBehindQuestion = useNavigationState(({ routes }) => {
    const [below, top] = routes.slice(-2);
    return below.key === key && permissionQuestions.includes(top?.name);
  });
  const isAppActive = useSyncExternalStore(appState.subscribe, appState.current) === 'active';
  return isAppActive && (isFocused || isBehindQuestion);
}
