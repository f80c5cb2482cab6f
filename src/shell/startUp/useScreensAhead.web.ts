import { monitoring } from '@zor/common/platform/monitoring';
import { useEffect } from 'react';

import { screens } from '../stack/screens';

/** What customers open from the home page, and then. */
const next = [
  'OrderSetup',
  'Menu',
  'SimpleCustomisableProduct',
  'NonCustomisableProduct',
  'CustomizableProduct',
  'VUVIProduct',
  'Order',
  // Also for those who lose their connection while they pay.
  'Status',
  'NotificationPermission',
  'Restaurants',
  'Login',
] as const;

/** The home page with its data comes first. */
const START_MS = 1500;

/** Has the next screens there before they are asked for. */
export function useScreensAhead() {
  useEffect(() => {
    const timer = setTimeout(async () => {
      try {
        for (const name of next) await screens[name].load?.();
      } catch (error) {
        monitoring.debug(`A screen could not be loaded ahead: ${error}`);
      }
    }, START_MS);
    return () => clearTimeout(timer);
  }, []);
}
