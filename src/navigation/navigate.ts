import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';

import type { RouteArguments, RouteName, StackRoutes, TabRoutes } from './routes';

export const navigationRef = createNavigationContainerRef<StackRoutes>();

const tabs: readonly string[] = ['Home', 'MyZOR'] satisfies (keyof TabRoutes)[];

/** The action that opens a route: an open one is returned to, a tab is found inside "Dashboard". */
function openRoute<Name extends RouteName>(...route: RouteArguments<Name>) {
  const [name, params] = route;
  return tabs.includes(name)
    ? CommonActions.navigate('Dashboard', { screen: name }, { pop: true })
    : CommonActions.navigate(name, params, { pop: true });
}

/** Opens a route from anywhere. Does nothing before the navigation is ready. */
export function navigate<Name extends RouteName>(...route: RouteArguments<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(openRoute<Name>(...route));
}

/** Opens one more screen of a route, even when that route is open already. */
export function push<Name extends keyof StackRoutes>(...route: RouteArguments<Name>) {
  const [name, params] = route;
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

/** Opens a route in place of the current screen. */
export function replace<Name extends keyof StackRoutes>(...route: RouteArguments<Name>) {
  const [name, params] = route;
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

export function resetNavigationToDashboard() {
  // Tabs can go back, too, but have nothing above them.
  if (navigationRef.isReady() && navigationRef.getRootState()?.index) {
    navigationRef.dispatch(StackActions.popToTop());
  }
}
