import { authActions } from '@zor/common/data/auth/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { deleteCurrentUserFromStorage } from '@zor/common/platform/storage/storedUser';
import { survey } from '@zor/common/platform/survey';

import { navigate, resetNavigationToDashboard } from '../../../navigation/navigate';

/** The next start must not sign the member in again, nor the next survey be theirs. */
export function forgetMember() {
  void deleteCurrentUserFromStorage();
  survey.reset();
}

export function signOut({ dispatch }: AppStore, from: 'thisDevice' | 'allDevices' = 'thisDevice') {
  forgetMember();
  dispatch(
    from === 'allDevices' ? authActions.logoutAllDevices() : authActions.logoutCurrentDevice(),
  );
  // Whoever goes on as a guest must not come back to a member's screen.
  resetNavigationToDashboard();
  navigate('Login');
}
