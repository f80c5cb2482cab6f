/*
 * Opens the share sheet for one restaurant, records the event and hands the sheet's result back to
 * the caller.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { BranchPaths } from '@zor/common/domain/links/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { showBranchShareSheet } from '@zor/common/platform/attribution/shareSheet';
import { AppSettings } from '@zor/common/platform/config';
import { t } from '@zor/common/texts';

/** Shares a link that opens the restaurant in the app, or on the web site. */
export const shareRestaurant = ({ id, name }: Pick<StoreRecord, 'id' | 'name'>) => {
  // Not awaited, so the event below is recorded once sharing has been started, whatever the
  // customer then does. For id 42 the fallback address ends in `restaurants/42`; webUrl has to
  // bring its own closing slash.
  const sharing = showBranchShareSheet(
    BranchPaths.Restaurant,
    t('Branch:shareRestaurantDetailsTitle'),
    t('Branch:shareRestaurantDetailsDescription') + name,
    {
      path: BranchPaths.Restaurant,
      id: String(id),
      $fallback_url: `${AppSettings.webUrl}restaurants/${id}`,
    },
  );
  // Skipped without an error when there is no analytics instance.
  AnalyticsInstance?.trackEvent(Events.ShareRestaurant, { store_id: id, store_name: name });
  return sharing;
};
