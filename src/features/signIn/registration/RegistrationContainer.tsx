/*
 * Runs the sign-up from the first answers to the finished membership, joining the form, the mobile
 * code dialog and the store. In the first stage the button checks the answers and asks for a code;
 * once the store says the number is verified, the same button sends the sign-up request. Success
 * is seen through isAuthSuccess in the login state, upon which the registration is reported and
 * the screen is left.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { chainPages } from '@zor/common/data/dashboard/chainPages';
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { useAppDispatch, useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import {
  getRegistrationError,
  isInvalidMobileNumberException,
} from '@zor/common/domain/account/registration';
import { t } from '@zor/common/texts';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { goBack, resetNavigationToDashboard } from '../../../navigation/navigate';
import type { RouteName, StackRoutes } from '../../../navigation/routes';
import { leaveSignIn } from '../leaveSignIn';
import { MobileCodeDialog } from '../MobileCodeDialog';
import { reportRegistration } from '../newMember';
import { useDeviceIds } from '../useDeviceIds';
import { Registration } from './Registration';
import {
  buildSignUp,
  buildSocialSignUp,
  fieldStates,
  fullMobileNumber,
  isFilledIn,
  isNearlyFilledIn,
} from './registrationForm';
import { useMobileCode } from './useMobileCode';
import { useRegistrationForm } from './useRegistrationForm';

/** On Android the stage button makes room for the keyboard. */
function useStageButton() {
  // Starts out shown. The returned function hides the button when a field is touched, and the
  // listener brings it back when the keyboard has gone.
  const [isVisible, setVisible] = useState(true);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => setVisible(true));
    return () => listener.remove();
  }, []);
  // as const makes this a tuple, so the flag and the function keep their own types when taken
  // apart.
  return [isVisible, () => setVisible(false)] as const;
}

/** Leaves the screen as soon as the customer is a member. */
function useAfterSignUp(registrationNavigatesTo?: RouteName) {
  const store = useAppStore();
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  // The flag itself falls with the first change of the number.
  const [wasExistingUser] = useState(() => store.getState().user.existingUserMobileVerify);

  // wasExistingUser is read once and then fixed, so clearing existingUserMobileVerify in here does
  // not start the effect again and report the registration twice.
  useEffect(() => {
    // The effect also runs on mount, before there is any success to act on.
    if (!isAuthSuccess) return;
    const { dispatch } = store;
    reportRegistration(store);
    if (wasExistingUser) {
      const title = t('UserManagement:existingVerifySuccessToastMessage');
      dispatch(userActions.setMessageToast({ title, iconType: 'check' }));
      dispatch(userActions.setExistingUserMobileVerify(false));
    }
    // A route given by whoever opened this screen takes precedence over the dashboard.
    if (registrationNavigatesTo) leaveSignIn(registrationNavigatesTo);
    else resetNavigationToDashboard();
  }, [store, isAuthSuccess, registrationNavigatesTo, wasExistingUser]);
}

/** Makes a customer a member: first the mobile number is verified, then the account is created. */
export function RegistrationContainer() {
  const { params } = useRoute<RouteProp<StackRoutes, 'Registration'>>();
  const dispatch = useAppDispatch();
  const { loading, isVerified, verifyCodeErrorResponse, registerErrorResponse } = useAppSelector(
    (state) => state.registration,
  );
  const existingUserMobileVerify = useAppSelector((state) => state.user.existingUserMobileVerify);
  // shallowEqual compares the links one by one, so a new object holding the same links causes no
  // render.
  const pages = useAppSelector(chainPages, shallowEqual);
  const deviceIds = useDeviceIds() ?? { deviceId: '' };
  const { details, socialUser, errors, isValid, ...form } = useRegistrationForm();
  const { code, isOpen, requestNewCode, dialog } = useMobileCode();
  const [buttonVisible, hideButton] = useStageButton();
  useAfterSignUp(params?.registrationNavigatesTo);
  // Clears the registration state on entering and again on leaving, so that one visit does not
  // start with the outcome of another. The void makes the function return nothing, as an effect's
  // cleanup should.
  useEffect(() => {
    const forgetAnswers = () => void dispatch(RegistrationAction.clearRegistration());
    forgetAnswers();
    return forgetAnswers;
  }, [dispatch]);

  // A refusal comes from the back end, not from the form's own checks. It is merged into the phone
  // error below, so both mark the same field.
  const isNumberRefused = isInvalidMobileNumberException(verifyCodeErrorResponse);

  const onNextPress = () => {
    // Stands before the check, so the reset happens even when the answers turn out wrong and no
    // code is requested.
    dispatch(RegistrationAction.resetMobileVerification());
    if (isValid()) requestNewCode();
  };
  const onRegisterPress = () => {
    // The two kinds of customer need different requests: one is built around socialUser, the other
    // takes the subscription choice as an argument of its own.
    if (socialUser) {
      const request = buildSocialSignUp(details, code, socialUser, deviceIds);
      dispatch(RegistrationAction.registerSocialUser(request));
    } else if (isValid() && details.isAccepted) {
      const request = buildSignUp(details, code, details.isSubscribe, deviceIds);
      dispatch(RegistrationAction.registerUser(request));
    }
  };

  // The button needs the details filled in and, in the second stage, the terms accepted too. A
  // full form without acceptance can therefore ask for a code while isVerified is false, but is
  // held back as soon as it is true.
  return (
    <View style={{ flex: 1 }}>
      <Registration
        {...form}
        {...fieldStates(details, { ...errors, phone: errors.phone || isNumberRefused })}
        acceptTerms={details.isAccepted}
        isSubsribed={details.isSubscribe}
        registerErrorResponse={getRegistrationError(
          isOpen,
          isVerified,
          verifyCodeErrorResponse,
          registerErrorResponse,
        )}
        isSocialUser={!!socialUser}
        isMobileVerified={isVerified}
        existingUserMobileVerify={existingUserMobileVerify}
        linkTermsAndConditions={pages.terms}
        linkPrivacyPolicy={pages.privacy}
        disableButton={!isFilledIn(details) || (isVerified && !details.isAccepted)}
        buttonVisible={buttonVisible}
        showNextButtonAboveKeyboard={isNearlyFilledIn(details)}
        onFormTouch={hideButton}
        onButtonPress={() => {
          Keyboard.dismiss();
          // A press during a running request closes the keyboard and goes no further, so no second
          // code or sign-up is requested.
          if (loading) return;
          if (isVerified) onRegisterPress();
          else onNextPress();
        }}
        onGoBack={goBack}
      />
      <MobileCodeDialog
        {...dialog}
        mobileNumber={fullMobileNumber(details)}
        inputLabel={t('LoginRegistration:verifyCodeLabel')}
        inputPlaceholder={t('LoginRegistration:enterCodeLabel')}
      />
      <LoadingScreen fullscreen loading={loading} />
    </View>
  );
}
