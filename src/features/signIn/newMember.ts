/*
 * Logs a completed registration as an attribution event for the user now in the login state, and
 * does nothing while there is none.
 */
import type { AppStore } from '@zor/common/data/store/store';
import { BranchEvents } from '@zor/common/domain/links/constants';
import { attribution } from '@zor/common/platform/attribution';

export function reportRegistration({ getState }: AppStore) {
  const { currentUser } = getState().login;
  if (!currentUser) return;
  void attribution.logBranchEvent('Branch Event', BranchEvents.CompleteRegistration, {
    branchId: currentUser.branchId ?? '',
  });
}
