import { AppSettings } from '../config';

/** "/Menu?storeId=12" opens what "dedori://Menu?storeId=12" opens in the app. */
export const appLink = ({ pathname, search }: Pick<Location, 'pathname' | 'search'>) => {
  const [, sharedRestaurant] = pathname.match(/\/restaurants\/(\d+)\/?$/) ?? [];
  if (sharedRestaurant) return `${AppSettings.appUrlScheme}://Restaurant?id=${sharedRestaurant}`;
  const path = pathname.slice(pathname.lastIndexOf('/') + 1);
  return path && `${AppSettings.appUrlScheme}://${path}${search}`;
};

// Read at load: soon after, the navigation writes its own address.
const startLink = appLink(window.location);
let isStartLinkOpened = false;

/** A page has one link from outside: the address it was loaded with. */
export const subscribeToSystemLinks = (open: (url: string) => void) => {
  if (startLink && !isStartLinkOpened) {
    isStartLinkOpened = true;
    open(startLink);
  }
  return () => {};
};
