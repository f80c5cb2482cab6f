import { type RouteProp, useRoute } from '@react-navigation/native';
import { chainPages } from '@zor/common/data/dashboard/chainPages';
import { RegistrationAction } from '@zor/common/data/registration/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import {
  getRegistrationError,
  isInvalidMobileNumberException,
} from '@zor/common/domain/account/registration';
import { t } from '@zor/common/texts';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect } from 'react';
import { Keyboard, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { goBack } from '../../../navigation/navigate';
import type { StackRoutes } from '../../../navigation/routes';
import { MobileCodeDialog } from '../MobileCodeDialog';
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
import { useSignedUpRoad } from './useSignedUpRoad';
import { useStageButton } from './useStageButton';

/** Makes a customer a member: first the mobile number is verified, then the account is created. */
export function RegistrationContainer() {
  const { params } = useRoute<RouteProp<StackRoutes, 'Registration'>>();
  const dispatch = useAppDispatch();
  const { loading, isVerified, verifyCodeErrorResponse, registerErrorResponse } = useAppSelector(
    (state) => state.registration,
  );
  const existingUserMobileVerify = useAppSelector((state) => state.user.existingUserMobileVerify);
  const pages = useAppSelector(chainPages, shallowEqual);
  const deviceIds = useDeviceIds() ?? { deviceId: '' };
  const { details, socialUser, errors, isValid, ...form } = useRegistrationForm();
  const { code, isOpen, requestNewCode, dialog } = useMobileCode();
  const [buttonVisible, hideButton] = useStageButton();
  useSignedUpRoad(params?.registrationNavigatesTo);
  useEffect(() => {
    const forgetAnswers = () => void dispatch(RegistrationAction.clearRegistration());
    forgetAnswers();
    return forgetAnswers;
  }, [dispatch]);

  const isNumberRefused = isInvalidMobileNumberException(verifyCodeErrorResponse);

  const onNextPress = () => {
    dispatch(RegistrationAction.resetMobileVerification());
    if (isValid()) requestNewCode();
  };
  const onRegisterPress = () => {
    if (socialUser) {
      const request = buildSocialSignUp(details, code, socialUser, deviceIds);
      dispatch(RegistrationAction.registerSocialUser(request));
    } else if (isValid() && details.isAccepted) {
      const request = buildSignUp(details, code, details.isSubscribe, deviceIds);
      dispatch(RegistrationAction.registerUser(request));
    }
  };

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
