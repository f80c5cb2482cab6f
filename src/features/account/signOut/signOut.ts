import { authActions } from '@zor/common/data/auth/slice';
import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { CollectionType } from '@zor/common/domain/order/constants';
import { clearAsyncStorage } from '@zor/common/platform/storage';

import { navigate, resetNavigationToDashboard } from '../../../navigation/navigate';

export function signOut({ dispatch }: AppStore, from: 'thisDevice' | 'allDevices' = 'thisDevice') {
  dispatch(
    from === 'allDevices' ? authActions.logoutAllDevices() : authActions.logoutCurrentDevice(),
  );
  // Whoever goes on as a guest must not come back to a member's screen.
  resetNavigationToDashboard();
  navigate('Login');
}

/** After a deletion: also what a sign-out leaves for the next guest. */
export function forgetCustomer({ dispatch }: AppStore) {
  // First the state: the device's copy of the orders is written from it.
  dispatch(guestActions.clearGuest());
  dispatch(
    orderActions.setupOrder({ orderCollectionType: CollectionType.PICK_UP, orderASAP: true }),
  );
  void clearAsyncStorage();
}
