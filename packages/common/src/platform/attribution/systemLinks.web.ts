import { AppSettings } from '../config';

/** "/Menu?storeId=12" opens what "dedori://Menu?storeId=12" opens in the app. */
export const appLink = ({ pathname, search }: Pick<Location, 'pathname' | 'search'>) => {
  const [, sharedRestaurant] = pathname.match(/\/restaurants\/(\d+)\/?$/) ?? [];
  if (sharedRestaurant) return `${AppSettings.appUrlScheme}://Restaurant?id=${sharedRestaurant}`;
  const path = pathname.slice(pathname.lastIndexOf('/') + 1);
  return path && `${AppSettings.appUrlScheme}://${path}${search}`;
};

/** The address that the page was loaded with; the navigation has soon written its own over it. */
const startAddress = () => {
  const [load] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (!load) return window.location;
  const address = new URL(load.name);
  // A reload keeps the page but not what had been set up on it.
  if (load.type !== 'navigate') address.searchParams.set('isOwnAddress', 'true');
  return address;
};

/** Whether the page was loaded to open something. */
export const hasStartLink = () => !!appLink(startAddress());

let isStartLinkOpened = false;

/** A page has one link from outside: the address it was loaded with. */
export const hearSystemLinks = (open: (url: string) => void) => {
  if (isStartLinkOpened) return;
  isStartLinkOpened = true;
  const link = appLink(startAddress());
  if (link) open(link);
};

export const forgetStartLink = () => {};

/** It is opened as soon as somebody listens. */
export const startLinkRead = async () => {};
