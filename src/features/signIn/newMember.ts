import { addOrdersToAccount } from '@zor/common/data/order/addOrdersToAccount';
import type { AppStore } from '@zor/common/data/store/store';
import { BranchEvents } from '@zor/common/domain/links/constants';
import { attribution } from '@zor/common/platform/attribution';

import { transferCachedOrdersFromGuest } from '../orders';

/** What the customer ordered as a guest belongs to the account from now on. */
export function handOverGuestOrders(store: AppStore) {
  const { guest, order } = store.getState();
  if (guest.orders.length > 0 && !order.addToAccountLoading) {
    addOrdersToAccount(store, guest.orders);
  }
}

/** The same for the copy on the device, which shows the orders while there is no connection. */
export function copyGuestOrders({ getState }: AppStore) {
  const { phoneNumber } = getState().login.currentUser ?? {};
  if (phoneNumber) void transferCachedOrdersFromGuest(phoneNumber);
}

export function reportRegistration({ getState }: AppStore) {
  const { currentUser } = getState().login;
  if (!currentUser) return;
  void attribution.logBranchEvent('Branch Event', BranchEvents.CompleteRegistration, {
    branchId: currentUser.branchId ?? '',
  });
}
