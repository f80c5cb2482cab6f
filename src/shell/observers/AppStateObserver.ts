/*
 * Runs three effects for the whole app and draws nothing. One follows the app state, fetches
 * member data when the app comes back and reports sessions; one stores the signed-in user on the
 * device; one handles an expired session. They share no state of their own but read the same
 * store.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { useAppDispatch, useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { RootState } from '@zor/common/data/store/rootReducer';
import { userActions } from '@zor/common/data/user/slice';
import type { CurrentUser, UserProfile } from '@zor/common/domain/types/user';
import { appState, type AppState } from '@zor/common/platform/appState';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { saveUserInStorage } from '@zor/common/platform/storage/storedUser';
import { useEffect } from 'react';

import { fetchMemberData } from '../memberData';

/**
 * Elsewhere sessions are not reported from here, while member data is still fetched.
 */
const reportsSessions = operatingSystem.name === 'android';

/** What a change of the app state asks for. */
const appStateChange = (previous: AppState, next: AppState) => ({
  isBackInFront: next === 'active' && (previous === 'inactive' || previous === 'background'),
  session:
    previous === 'background' && next === 'active'
      ? Events.SessionStart
      : next === 'background'
        ? Events.SessionEnd
        : undefined,
});

function useForeground() {
  const store = useAppStore();
  useEffect(() => {
    // A plain variable is enough, as no drawing depends on it.
    let previous = appState.current();
    if (reportsSessions) AnalyticsInstance?.trackBrazeEvent(Events.SessionStart);
    return appState.subscribe((next) => {
      // From background by way of inactive to active, the last step compares inactive with active:
      // member data is fetched, but no session start is reported. Straight from background to
      // active does both.
      const { isBackInFront, session } = appStateChange(previous, next);
      // The sign-in is read from the store at the moment of the change, so the subscription need
      // not be renewed when it changes.
      if (isBackInFront && store.getState().login.isAuthSuccess) fetchMemberData(store.dispatch);
      if (session && reportsSessions) AnalyticsInstance?.trackBrazeEvent(session);
      // Set last, as the comparison above needs the state before.
      previous = next;
    });
  }, [store]);
}

/** The user as signed in, with what the member has changed since. */
const withProfile = (user: CurrentUser, profile?: UserProfile | null): CurrentUser =>
  profile
    ? {
        ...user,
        firstName: profile.firstName,
        lastName: profile.lastName,
        email: profile.email || user.email,
        phoneNumber: profile.phoneNumber || user.phoneNumber,
        verifiedEmail: profile.verifiedEmail,
        verifiedMobileNumber: profile.verifiedMobileNumber,
      }
    : user;

/**
 * Hands out the object from the state itself, not a copy, so that the effect below can compare by
 * identity.
 */
const signedInUser = ({ login }: RootState) =>
  login.isAuthSuccess ? login.currentUser : undefined;

/**
 * Stores the user again whenever the user or the profile changes. An empty email or phone number
 * in the profile does not replace the one from the sign-in; names and the verified flags are taken
 * as they are.
 */
function useStoredUser() {
  const { getState } = useAppStore();
  const user = useAppSelector(signedInUser);
  const profile = useAppSelector((state) => state.user.profile);

  useEffect(() => {
    // After a sign-out since the last drawing the user must not be stored again.
    if (user && signedInUser(getState()) === user)
      void saveUserInStorage(withProfile(user, profile));
  }, [getState, user, profile]);
}

function useExpiredSession() {
  const dispatch = useAppDispatch();
  const isExpired = useAppSelector((state) => state.analytics.isAuthTokenExpired);
  useEffect(() => {
    if (!isExpired) return;
    AnalyticsInstance?.trackEvent(Events.ExpiredRefreshToken, {});
    // Lowering the flag makes the effect run once more and stop at its first line. Left raised, a
    // later expiry would be no change and would go unreported.
    dispatch(AnalyticsAction.setAuthTokenExpired(false));
    dispatch(userActions.resetError());
  }, [dispatch, isExpired]);
}

export function AppStateObserver() {
  useForeground();
  useStoredUser();
  useExpiredSession();
  return null;
}
