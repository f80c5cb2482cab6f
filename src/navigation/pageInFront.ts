import { findFocusedRoute } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

import { navigationRef } from './navigate';
import { permissionQuestions, type RouteName } from './routes';

/** What the customer looks at, be it behind a question about a permission. */
export const pageInFrontOf = ({ routes }: Parameters<typeof findFocusedRoute>[0]) =>
  findFocusedRoute({ routes: routes.filter(({ name }) => !permissionQuestions.includes(name)) });

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange);
export const pageInFront = () =>
  navigationRef.isReady() ? pageInFrontOf(navigationRef.getRootState()!) : undefined;

/** For what stands outside of all pages. None at the very start. */
export const usePageInFront = () => useSyncExternalStore(subscribe, pageInFront);

export const useIsRouteInFront = (name: RouteName) =>
  useSyncExternalStore(subscribe, () => pageInFront()?.name === name);
