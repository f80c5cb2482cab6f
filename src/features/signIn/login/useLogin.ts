/*
 * Supplies the sign-in screen with its selected tab and the handlers for its buttons, and leaves
 * the screen once a sign-in has succeeded. Handlers dispatch to the store, and the outcome comes
 * back through isAuthSuccess, which useAfterSignIn watches. The route's loginNavigatesTo runs
 * through everything: it decides where leave goes and is passed on to registration and to the
 * social sign-in. Opening and closing the screen also reset shared state, so that nothing of one
 * attempt is carried into the next.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { Events, RegistrationSource } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { authActions } from '@zor/common/data/auth/slice';
import { RegistrationDetailsAction } from '@zor/common/data/registrationDetails/slice';
import { socialActions } from '@zor/common/data/social/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { AppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import type { SocialPlatform } from '@zor/common/domain/account/constants';
import { setAppIconBadgeCount } from '@zor/common/platform/iconBadge';
import { monitoring } from '@zor/common/platform/monitoring';
import { t } from '@zor/common/texts';
import { ActiveTabType } from '@zor/common/ui/choice/ToggleSelect';
import { useEffect, useState } from 'react';

import { goBack, navigate } from '../../../navigation/navigate';
import { AuthMode, type RouteName, type StackRoutes } from '../../../navigation/routes';
import { leaveSignIn } from '../leaveSignIn';
import { SocialButtonType, startSocialSignIn } from './socialSignIn';

/** Who gives up the sign-up through a provider and registers by e-mail starts with an empty form. */
function forgetSocialSignUp({ dispatch, getState }: AppStore) {
  dispatch(userActions.setExistingUserMobileVerify(false));
  // Without a provider sign-up under way, the details entered so far are kept.
  if (!getState().social.currentSocialUser) return;
  dispatch(socialActions.clearSocialState());
  dispatch(RegistrationDetailsAction.clearUserDetails());
}

const tabs: Record<AuthMode, ActiveTabType> = {
  [AuthMode.LOGIN]: ActiveTabType.LEFT,
  [AuthMode.REGISTER]: ActiveTabType.RIGHT,
};

/**
 * The one way out, for success, back and guest alike. The demand for a code is dropped first, so a
 * half-finished sign-in does not reopen at the code step. With a destination the sign-in routes
 * are removed as well; without one it is a plain step back.
 */
const leave = ({ dispatch }: AppStore, loginNavigatesTo?: RouteName) => {
  dispatch(authActions.setDoesNotRequireOTP());
  if (loginNavigatesTo) leaveSignIn(loginNavigatesTo);
  else goBack();
};

/** Leaves the screen as soon as somebody is signed in. */
const useAfterSignIn = (store: AppStore, loginNavigatesTo?: RouteName) => {
  const isFocused = useIsFocused();
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  useEffect(() => {
    if (isFocused) void setAppIconBadgeCount(0);
  }, [isFocused]);
  useEffect(() => {
    // While another screen lies on top, a success must not navigate from here. Focus is a
    // dependency, so the check runs again when this screen returns to the front.
    if (!isFocused || !isAuthSuccess) return;
    leave(store, loginNavigatesTo);
  }, [store, isFocused, isAuthSuccess, loginNavigatesTo]);
};

/** Each opening may ask for a tab, also for the one it asked for before. */
const useSelectedMode = (params: StackRoutes['Login']) => {
  const [selectedMode, setSelectedMode] = useState(ActiveTabType.LEFT);
  const [knownParams, setKnownParams] = useState<typeof params>();
  // Compares by identity, so an opening with equal values in a new object counts as new. With
  // activeTab REGISTER the first render finds params unlike undefined, stores them and selects
  // RIGHT. React then renders again at once, finds them equal and stops. Without storing them this
  // would loop. Params without a tab leave the selection as it is.
  if (params !== knownParams) {
    setKnownParams(params);
    if (params?.activeTab) setSelectedMode(tabs[params.activeTab]);
  }
  return [selectedMode, setSelectedMode] as const;
};

export function useLogin(deviceId: string) {
  const { params } = useRoute<RouteProp<StackRoutes, 'Login'>>();
  const loginNavigatesTo = params?.loginNavigatesTo;
  const store = useAppStore();
  const { dispatch, getState } = store;
  const [selectedMode, setSelectedMode] = useSelectedMode(params);
  useAfterSignIn(store, loginNavigatesTo);

  // dispatch does not change, so this runs once on mount and its cleanup once on unmount.
  // Registration opened on top leaves this screen mounted and does not trigger the cleanup.
  useEffect(() => {
    dispatch(RegistrationDetailsAction.clearUserDetails());
    return () => {
      dispatch(AnalyticsAction.setIsFirstTimeUser(false));
      dispatch(authActions.clearError());
      dispatch(authActions.setDoesNotRequireOTP());
    };
  }, [dispatch]);

  const onGoBack = () => leave(store, loginNavigatesTo);

  return {
    selectedMode,
    onGoBack,
    updateMode: (current: ActiveTabType) => {
      // An error tells of what was entered on the tab that is left.
      dispatch(authActions.clearError());
      // The argument is the tab that is open, so the other one is chosen: LEFT gives RIGHT.
      setSelectedMode(current === ActiveTabType.LEFT ? ActiveTabType.RIGHT : ActiveTabType.LEFT);
    },

    onLoginPress: (username: string, password: string) => {
      // Read from the store at the moment of the press, because values from the last render could
      // be out of date. A press during a running login is dropped.
      const { isLoading, loginErrorResponse } = getState().login;
      if (isLoading) return;
      if (loginErrorResponse) dispatch(authActions.clearError());
      dispatch(authActions.login({ username, password, deviceId }));
      AnalyticsInstance?.trackEvent(Events.LoginWithEmail, {});
      monitoring.debug('Pressed login button');
    },

    onSocialLogin: (kind: SocialButtonType, provider: SocialPlatform) => {
      // A social sign-in from the join tab is counted as a registration.
      const event = kind === SocialButtonType.LOGIN ? Events.LoginThirdParty : Events.Registration;
      AnalyticsInstance?.trackEvent(event, { login_type: provider });
      // The provider's answer arrives as a link and not in this handler, so the destination has to
      // be in the store before the page opens.
      dispatch(socialActions.setNavigatesTo(loginNavigatesTo));
      monitoring.debug('Pressed social login button', { provider });
      startSocialSignIn(provider).catch(() => {
        // If somebody is signed in by the time the start fails, an error would only confuse.
        if (getState().login.isAuthSuccess) return;
        const heading = t('LoginRegistration:loginUnexpectedError');
        dispatch(authActions.loginError({ heading }));
      });
    },

    onForgotPasswordPress: () => {
      monitoring.debug('Pressed forgot password button');
      navigate('ForgotPassword');
    },

    onGoRegister: () => {
      const screen_origin =
        selectedMode === ActiveTabType.LEFT ? RegistrationSource.Login : RegistrationSource.JoinZOR;
      AnalyticsInstance?.trackEvent(Events.Registration, { screen_origin });
      // Has to come before navigating, so that the form does not open with the provider's details.
      forgetSocialSignUp(store);
      navigate('Registration', { registrationNavigatesTo: loginNavigatesTo });
    },

    onGoAsGuest: () => {
      // Must be read before leaving, because the cleanup on unmount sets the flag to false.
      if (getState().analytics.isFirstTimeUser) {
        AnalyticsInstance?.trackEvent(Events.ContinueAsGuest, {});
      }
      onGoBack();
    },
  };
}
