import { CustomAttribute, DeviceSource, Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { payOrderPayload } from '@zor/common/analytics/payloads/cart';
import type { RootState } from '@zor/common/data/store/rootReducer';
import { BranchEvents } from '@zor/common/domain/links/constants';
import { attribution } from '@zor/common/platform/attribution';

export const reportPaidOrder = ({ analytics }: RootState, details = {}) =>
  AnalyticsInstance?.trackEvent(Events.PayOrder, {
    ...payOrderPayload(analytics, DeviceSource.APP),
    ...details,
  });

/** The restaurant and the purchase, for whoever brought the customer here. */
export function reportPurchase({ login, store, user }: RootState) {
  void attribution.logStandardEvent(BranchEvents.Purchase, 'Branch Event', {
    branchId: user.profile?.branchId ?? '',
  });
  const restaurant = store.selectedStore?.name;
  if (login.isAuthSuccess && restaurant) {
    AnalyticsInstance?.setCustomAttribute(CustomAttribute.LastStoreOrdered, restaurant);
  }
}
