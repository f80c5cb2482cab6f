import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { socialActions } from '@zor/common/data/social/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { socialReturnAddress } from '@zor/common/platform/links';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect } from 'react';
import { View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import type { RouteName, StackRoutes } from '../../../navigation/routes';
import { FormPage } from '../FormPage';
import { leaveSignIn } from '../leaveSignIn';
import { reportRegistration } from '../newMember';
import { useDeviceIds } from '../useDeviceIds';

/** Exchanges the provider's code for an account and goes on from there. Answers whether it works. */
function useSocialLanding() {
  const store = useAppStore();
  const { dispatch } = store;
  const navigation = useNavigation<NativeStackNavigationProp<StackRoutes, 'Social'>>();
  const code = useRoute<RouteProp<StackRoutes, 'Social'>>().params?.code;
  const deviceIds = useDeviceIds();
  const { isSocialRegister, isLoading } = useAppSelector((state) => state.social);
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  const isBusy = !!code || isLoading;
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!code || !deviceIds) return;
    const token = String(code);
    dispatch(socialActions.addSocialCode(token));
    // A sign-up that was given up earlier may have been somebody else's.
    dispatch(socialActions.setSocialRegister(false));
    dispatch(userActions.setExistingUserMobileVerify(false));
    dispatch(
      socialActions.getSocialSignIn({ token, redirectUri: socialReturnAddress(), ...deviceIds }),
    );
    navigation.setParams({ code: undefined });
  }, [dispatch, navigation, code, deviceIds]);

  useEffect(() => {
    // A sign-in on a screen above is not the one that was started here.
    if (isBusy || !isFocused) return;
    // Only the sign-in screen writes it, and it writes a route's name.
    const navigatesTo = store.getState().social.navigatesTo as RouteName | undefined;
    if (isAuthSuccess) {
      reportRegistration(store);
      leaveSignIn(navigatesTo ?? 'Home');
    } else if (isSocialRegister) {
      navigation.replace('Registration', { registrationNavigatesTo: navigatesTo });
    }
  }, [store, navigation, isBusy, isFocused, isAuthSuccess, isSocialRegister]);

  return isBusy;
}

/** Where a customer arrives from the page of an identity provider. */
export function SocialContainer() {
  const isBusy = useSocialLanding();
  const error = useAppSelector((state) => state.social.isError);
  return (
    <View style={{ flex: 1 }}>
      {!isBusy && error && (
        <FormPage onGoBack={() => navigate('Login', { loginNavigatesTo: 'Home' })}>
          <ErrorView heading={error.heading} message={error.message} />
        </FormPage>
      )}
      <LoadingScreen fullscreen loading={isBusy} />
    </View>
  );
}
