import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';

import {
  permissionQuestions,
  type RouteArguments,
  type RouteName,
  type StackRoutes,
  type TabRoutes,
} from './routes';

export const navigationRef = createNavigationContainerRef<StackRoutes>();

const tabs: readonly string[] = ['Home', 'MyZOR'] satisfies (keyof TabRoutes)[];

/** The action that opens a route: an open one is returned to, a tab is found inside "Dashboard". */
function openRoute<Name extends RouteName>(...route: RouteArguments<Name>) {
  const [name, params] = route;
  return tabs.includes(name)
    ? CommonActions.navigate('Dashboard', { screen: name }, { pop: true })
    : CommonActions.navigate(name, params, { pop: true });
}

/** Nobody comes back to these from what opens over them. The scanner leaves with the set-up below it. */
const leftBehind: Partial<Record<string, RouteName[]>> = {
  Barcode: ['Barcode'],
  QRscanner: ['QRscanner', 'OrderSetup'],
  NotificationPermission: ['NotificationPermission'],
  LocationPermissionModal: ['LocationPermissionModal'],
};

/**
 * Opens a route from anywhere. Does nothing before the navigation is ready. All in one change: iPhones
 * can't turn a page that opens over a layer into one that stands by itself.
 */
export function navigate<Name extends RouteName>(...route: RouteArguments<Name>) {
  if (!navigationRef.isReady()) return;
  const [name, params] = route;
  navigationRef.dispatch((state) => {
    const left: string[] = state.routes.flatMap((open) => leftBehind[open.name] ?? []);
    const isOpen = tabs.includes(name) || state.routes.some((open) => open.name === name);
    if (isOpen || !left.length || permissionQuestions.includes(name)) {
      return openRoute<Name>(...route);
    }
    const kept = state.routes.filter((open) => !left.includes(open.name));
    const routes = [...kept, { name, params }];
    return CommonActions.reset({ ...state, routes, index: kept.length } as typeof state);
  });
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
