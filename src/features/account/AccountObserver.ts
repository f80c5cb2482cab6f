import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';

import { resetNavigationToDashboard } from '../../navigation/navigate';
import { reportChangedDetails, reportSuccess } from './reports';
import { forgetCustomer } from './signOut/signOut';
import { useWhenRaised } from './useWhenRaised';

/** Tells what was changed in the account, wherever the customer is when the answer comes. */
export function AccountObserver() {
  const store = useAppStore();
  const { dispatch } = store;
  const {
    isUpdateUserSuccess,
    isEmailUpdated,
    isMobileNumberUpdated,
    isPasswordUpdated,
    isAccountDeleted,
  } = useAppSelector((state) => state.user);

  useWhenRaised(isUpdateUserSuccess, () => {
    reportChangedDetails(store);
    reportSuccess(store, 'UserManagement:userAccountUpdateSuccess');
    dispatch(userActions.resetUserAccount());
  });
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
  useWhenRaised(!!isAccountDeleted, () => {
    resetNavigationToDashboard();
    forgetCustomer(store);
    reportSuccess(store, 'UserManagement:deleteSuccessModal');
    dispatch(userActions.verifyDeleteAccountCodeSuccess(false));
  });
  return null;
}
