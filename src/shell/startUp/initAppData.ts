import { authActions } from '@zor/common/data/auth/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { mapCurrentUserToUserProfile } from '@zor/common/data/user/userMappers';
import { isFirstRunAfterInstall } from '@zor/common/platform/storage/firstRun';
import {
  deleteCurrentUserFromStorage,
  loadCurrentUserFromStorage,
} from '@zor/common/platform/storage/storedUser';

async function signInStoredUser({ dispatch }: AppStore) {
  const user = await loadCurrentUserFromStorage();
  if (!user) {
    dispatch(authActions.unsetToken());
    return;
  }
  dispatch(authActions.setCurrentUserToState(user));
  dispatch(userActions.setUserProfile(mapCurrentUserToUserProfile(user)));
  dispatch(authActions.setTokenStatus(true));
  dispatch(userActions.getUserProfile());
}

/** The first data of a run: who is signed in, then the restaurants. */
export async function initAppData(store: AppStore) {
  const { stores, error } = store.getState().store;
  // Secure storage of iOS outlives the app: a new install must not sign the last customer in.
  if (await isFirstRunAfterInstall()) await deleteCurrentUserFromStorage();
  await signInStoredUser(store);
  if (!stores.length && !error) store.dispatch(storeActions.getStores());
}
