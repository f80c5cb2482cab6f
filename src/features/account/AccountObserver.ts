/*
 * Watches the account flags in the store and reports each outcome, drawing nothing itself. A flag
 * goes up when an answer arrives, its callback reports it, and for the user's own flags a dispatch
 * then clears the state behind it. Reporting comes before clearing, since the clearing actions
 * touch the state the outcome came from.
 */
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { errorText } from '@zor/common/domain/format/errorText';

import { resetNavigationToDashboard } from '../../navigation/navigate';
import { useIsRouteInFront } from '../../navigation/pageInFront';
import { reportChangedDetails, reportFailure, reportSuccess } from './reports';
import { forgetCustomer } from './signOut/signOut';
import { useWhenRaised } from './useWhenRaised';

/** While one of these pages is in front, it shows itself why its change was refused. */
const changePages = {
  details: 'UserManagement',
  email: 'UpdateEmail',
  password: 'ChangePassword',
} as const;

/** Tells what was changed in the account, wherever the customer is when the answer comes. */
export function AccountObserver() {
  // The reports get the store itself, so they can read the state as it is when they run and not as
  // it was at this render.
  const store = useAppStore();
  const { dispatch } = store;
  const {
    errorMessage,
    isUpdateUserSuccess,
    refusedChange,
    isEmailUpdated,
    isMobileNumberUpdated,
    isPasswordUpdated,
    isAccountDeleted,
  } = useAppSelector((state) => state.user);
  const notifications = useAppSelector((state) => state.notificationsCenter);
  // A hook has to run at every render, so 'details' stands in while nothing is refused. The result
  // is used only when there is a refusal.
  const isRefusalSeen = useIsRouteInFront(changePages[refusedChange ?? 'details']);

  useWhenRaised(isUpdateUserSuccess, () => {
    reportChangedDetails(store);
    reportSuccess(store, 'UserManagement:userAccountUpdateSuccess');
    dispatch(userActions.resetUserAccount());
  });
  useWhenRaised(!!refusedChange, () => {
    // Returns before the reset as well, so the error stays in the state for the page that shows
    // it.
    if (isRefusalSeen) return;
    reportFailure(store, errorText(errorMessage));
    dispatch(userActions.resetError());
  });
  useWhenRaised(notifications.isUpdateSuccess, () =>
    reportSuccess(store, 'Notifications:changesUpdated'),
  );
  useWhenRaised(!!notifications.errorResponse, () =>
    reportFailure(store, notifications.errorResponse?.message),
  );
  useWhenRaised(isEmailUpdated, () => {
    reportChangedDetails(store);
    reportSuccess(store, 'UserManagement:updateEmailToast');
    dispatch(userActions.updateUserEmailSuccess(null));
  });
  useWhenRaised(isMobileNumberUpdated, () => {
    reportChangedDetails(store);
    reportSuccess(store, 'UserManagement:mobileNoSavedSuccess');
    dispatch(userActions.setIsMobileNumberUpdated(false));
  });
  useWhenRaised(isPasswordUpdated, () => {
    reportSuccess(store, 'UserManagement:passwordUpdateSuccess');
    dispatch(userActions.resetUserAccount());
  });
  // Navigation is reset to the dashboard before the customer is forgotten, and the report follows
  // both. The flag is lowered last.
  useWhenRaised(!!isAccountDeleted, () => {
    resetNavigationToDashboard();
    forgetCustomer(store);
    reportSuccess(store, 'UserManagement:deleteSuccessModal');
    dispatch(userActions.verifyDeleteAccountCodeSuccess(false));
  });
  return null;
}
