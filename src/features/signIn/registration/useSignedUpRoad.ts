/*
 * Waits for the login state to report success, then finishes a registration: it reports it, deals
 * with the guest's orders, and leaves for the requested route or, without one, the dashboard.
 * Navigation comes after the store work.
 */
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { t } from '@zor/common/texts';
import { useEffect, useState } from 'react';

import { resetNavigationToDashboard } from '../../../navigation/navigate';
import type { RouteName } from '../../../navigation/routes';
import { leaveSignIn } from '../leaveSignIn';
import { copyGuestOrders, handOverGuestOrders, reportRegistration } from '../newMember';

/** Leaves the screen as soon as the customer is a member. */
export function useSignedUpRoad(registrationNavigatesTo?: RouteName) {
  const store = useAppStore();
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  // The flag itself falls with the first change of the number.
  const [wasExistingUser] = useState(() => store.getState().user.existingUserMobileVerify);

  useEffect(() => {
    if (!isAuthSuccess) return;
    const { dispatch } = store;
    reportRegistration(store);
    handOverGuestOrders(store);
    copyGuestOrders(store);
    if (wasExistingUser) {
      const title = t('UserManagement:existingVerifySuccessToastMessage');
      dispatch(userActions.setMessageToast({ title, iconType: 'check' }));
      // Clearing the flag does not run the effect again, because it depends on the remembered
      // value.
      dispatch(userActions.setExistingUserMobileVerify(false));
    }
    if (registrationNavigatesTo) leaveSignIn(registrationNavigatesTo);
    else resetNavigationToDashboard();
  }, [store, isAuthSuccess, registrationNavigatesTo, wasExistingUser]);
}
