/*
 * Renders a component again when the answer for its route changes; before the navigation is ready
 * the answer is false. A permission question counts as the route in front here.
 */
import { useSyncExternalStore } from 'react';

import { navigationRef } from './navigate';
import type { RouteName } from './routes';

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** For what stands outside of all pages. */
export const useIsRouteInFront = (name: RouteName) =>
  useSyncExternalStore(
    subscribe,
    () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === name,
  );
