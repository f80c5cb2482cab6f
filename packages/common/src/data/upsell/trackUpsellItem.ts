/*
 * Reports a selection of upsell items to analytics as one event, in which each item is reduced to
 * the id and name of its entry.
 */
import { Events } from '../../analytics/events';
import { AnalyticsInstance } from '../../analytics/instance';
import { entryOf } from '../../domain/upsell/upsellItems';
import type { UpsellSource } from '../../domain/types/cart';
import type { UpsellItem } from '../../domain/types/config';

export interface UpsellSelection {
  /** The member's id at the engagement service. */
  userId?: string;
  basketId?: string | null;
  upsellItems: UpsellItem[];
  source: UpsellSource;
}

export const trackUpsellItem = ({ userId, basketId, upsellItems, source }: UpsellSelection) => {
  const products = upsellItems.map((item) => {
    const entry = entryOf(item);
    // An item without an entry keeps its place in the list, with both fields undefined.
    return { id: entry?.id, name: entry?.name };
  });
  AnalyticsInstance?.trackEvent(Events.UpsellSelection, { userId, basketId, products, source });
};
