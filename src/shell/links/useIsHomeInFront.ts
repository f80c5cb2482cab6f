import { findFocusedRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { navigationRef } from '../../navigation/navigate';
import { permissionQuestions } from '../../navigation/routes';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** Whether the customer looks at the home page, be it behind a question about a permission. */
export const useIsHomeInFront = () =>
  useSyncExternalStore(subscribe, () => {
    if (!navigationRef.isReady()) return true;
    const seen = navigationRef
      .getRootState()!
      .routes.filter(({ name }) => !permissionQuestions.includes(name));
    const name = findFocusedRoute({ routes: seen })?.name;
    // The tabs are not there yet at first.
    return !name || name === 'Home' || name === 'Dashboard';
  });
