import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { CollectionType } from '@zor/common/domain/order/constants';
import { clearAsyncStorage } from '@zor/common/platform/storage';

import { forgetMember } from './signOut';

/** After a deletion: also what a sign-out leaves for the next guest. */
export function forgetCustomer({ dispatch }: AppStore) {
  // First the state: the device's copy of the orders is written from it.
  dispatch(guestActions.clearGuest());
  dispatch(
    orderActions.setupOrder({ orderCollectionType: CollectionType.PICK_UP, orderASAP: true }),
  );
  void clearAsyncStorage();
  forgetMember();
}
