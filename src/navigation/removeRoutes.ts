import { CommonActions } from '@react-navigation/native';

import { navigationRef } from './navigate';
import type { StackRoutes } from './routes';

/** Takes screens out of the stack, so that going back passes them over. The current one stays. */
export function removeRoutes(...names: (keyof StackRoutes)[]) {
  if (!navigationRef.isReady()) return;
  const removed: string[] = names;
  navigationRef.dispatch((state) => {
    const current = state.routes.at(-1);
    const routes = state.routes.filter(
      (route) => route === current || !removed.includes(route.name),
    );
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
