/*
 * Gives a navigation container its two callbacks, which report the page in front. The page at the
 * start goes to monitoring alone; later ones go to analytics as well. Refs hold the last reported
 * name and the restart lock, so that a change draws nothing anew.
 */
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { liveUpdates } from '@zor/common/platform/liveUpdates';
import { monitoring } from '@zor/common/platform/monitoring';
import { useRef } from 'react';

import { navigationRef } from '../../navigation/navigate';

/** An order that is being paid must not be cut off by an update. */
const checkoutRoutes = ['Order', 'GuestDetail'];

export function useRouteReports() {
  const previous = useRef<string | undefined>(undefined);
  const isRestartDisallowed = useRef(false);

  const onReady = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    if (name) monitoring.startView(name);
  };

  const onStateChange = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    // New params, or Order pushed over Order, change the state but not the name.
    if (!name || name === previous.current) return;
    if (checkoutRoutes.includes(name) && !isRestartDisallowed.current) {
      isRestartDisallowed.current = true;
      liveUpdates.disallowRestart();
    }
    AnalyticsInstance?.trackView(name);
    monitoring.startView(name);
    previous.current = name;
  };

  return { onReady, onStateChange };
}
