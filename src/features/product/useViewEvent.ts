import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

/** Reports that a product is looked at: when the screen first shows and when a detail changes. */
export function useViewEvent(event: string, details: Record<string, string | number | undefined>) {
  const storeId = useAppSelector((state) => state.store.selectedStore?.id);
  const storeName = useAppSelector((state) => state.store.selectedStore?.name);
  const payload = JSON.stringify({ ...details, store_id: storeId, store_name: storeName });
  useEffect(() => AnalyticsInstance?.trackEvent(event, JSON.parse(payload)), [event, payload]);
}
