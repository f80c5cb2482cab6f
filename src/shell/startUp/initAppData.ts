import { authActions } from '@zor/common/data/auth/slice';
import { registerUnauthorizedInterceptor } from '@zor/common/data/http/tokenRefresh';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { mapCurrentUserToUserProfile } from '@zor/common/data/user/userMappers';
import { clearOnFirstRun } from '@zor/common/platform/storage/firstRun';
import {
  deleteCurrentUserFromStorage,
  loadCurrentUserFromStorage,
} from '@zor/common/platform/storage/storedUser';

import { restoreUntakenOrders } from '../../features/orders/cache/orderCache';
import { linkedScreen } from '../../navigation/linkedScreen';

let reportRestored: () => void;

/** Settles once it is known who is signed in. Before that a member would be taken for a guest. */
export const sessionRestored = new Promise<void>((resolve) => {
  reportRestored = resolve;
});

async function signInStoredUser(store: AppStore) {
  const { dispatch, getState } = store;
  const user = await loadCurrentUserFromStorage();
  if (getState().login.isAuthSuccess) return;
  if (!user) {
    dispatch(authActions.unsetToken());
    return;
  }
  dispatch(authActions.setCurrentUserToState(user));
  dispatch(userActions.setUserProfile(mapCurrentUserToUserProfile(user)));
  dispatch(authActions.setTokenStatus(true));
  dispatch(userActions.getUserProfile());
  void restoreUntakenOrders(store);
}

async function loadFirstData(store: AppStore) {
  await clearOnFirstRun(deleteCurrentUserFromStorage);
  await signInStoredUser(store);
  reportRestored();
  // A guest's first screen is drawn before the next requests, unless it waits for a link. A member's requests
  // go out at once: when a refresh of the session began before them and failed, so would they.
  const isGuest = !store.getState().login.isAuthSuccess;
  if (isGuest && !linkedScreen) await new Promise((resolve) => setTimeout(resolve));
  store.dispatch(dashboardActions.getMobileAppConfig());
  const { stores, error, getStoresLoading } = store.getState().store;
  if (!getStoresLoading && !stores.length && !error) store.dispatch(storeActions.getStores());
}

/** The first data of a run: who is signed in, then the restaurants and the chain's settings. */
export function initAppData(store: AppStore) {
  // It must stand before the first request with a token.
  registerUnauthorizedInterceptor(store.dispatch);
  void loadFirstData(store);
}
