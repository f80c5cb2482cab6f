import { findFocusedRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { navigationRef } from '../../navigation/navigate';
import { permissionQuestions } from '../../navigation/routes';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** What the customer looks at, be it behind a question about a permission; nothing at the very start. */
export const usePageInFront = () =>
  useSyncExternalStore(subscribe, () => {
    if (!navigationRef.isReady()) return undefined;
    const routes = navigationRef.getRootState()!.routes;
    return findFocusedRoute({
      routes: routes.filter(({ name }) => !permissionQuestions.includes(name)),
    });
  });
