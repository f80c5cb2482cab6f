/*
 * Lets a member type a mobile number, has a code sent to it and closes once the code has been
 * accepted. The container takes the number from the profile until something is typed, decides when
 * it may be verified, and shares loading state and error with the other account screens through
 * the store. useNumberVerification runs the code dialog, while the gate watches the ways back. A
 * member without a verified number who tries to leave gets the question instead.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { InputType } from '@zor/common/domain/account/constants';
import { getMobileNumberWithDialCode } from '@zor/common/domain/account/registration';
import { errorText } from '@zor/common/domain/format/errorText';
import { validatePhone } from '@zor/common/domain/format/phone';
import { getRegion } from '@zor/common/domain/region';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { useCloseScreen } from '../../../navigation/useCloseScreen';
import { useSystemBack } from '../../../navigation/useSystemBack';
import { FormPage, MobileCodeDialog } from '../../signIn';
import { MobileVerificationQuestion } from './MobileVerificationContainer';
import { useNumberVerification } from './useNumberVerification';

/**
 * Going back, for members who have a verified number. All others are asked again: they verify it
 * or sign out.
 */
function useNumberGate() {
  const navigation = useNavigation();
  // A profile that is not loaded counts as not verified, so the gate stays closed until the number
  // is known.
  const isOpen = useAppSelector((state) => !!state.user.profile?.verifiedMobileNumber);
  const [isAsking, setAsking] = useState(false);
  // The swipe gesture would leave without calling onGoBack, so it is switched off while the gate
  // is closed.
  useEffect(() => navigation.setOptions({ gestureEnabled: isOpen }), [navigation, isOpen]);
  // The system's back action gets the same answer as the button in the header; it is taken over
  // only while the gate is closed.
  useSystemBack(!isOpen, () => setAsking(true));
  // The question here runs on its own flag because the one driven by the store hides while this
  // screen is in front. Either answer lowers the flag through onAnswer.
  return {
    onGoBack: () => (isOpen ? goBack() : setAsking(true)),
    question: <MobileVerificationQuestion isVisible={isAsking} onAnswer={() => setAsking(false)} />,
  };
}

interface UpdateMobileNumberProps {
  updatedMobileNumber: string;
  setUpdatedMobileNumber: (typed: string) => void;
  errorMessage?: ApiErrorResponse;
  isDisableButton: boolean;
  onErrorDismiss: () => void;
  onVerifyPress: () => void;
  onGoBack: () => void;
}

export const UpdateMobileNumber = (props: UpdateMobileNumberProps) => {
  const verify = () => {
    // Also guards the keyboard's submit key, which works while the button is disabled.
    if (!props.isDisableButton) props.onVerifyPress();
  };
  return (
    <FormPage title={t('UserManagement:editMobileNo')} onGoBack={props.onGoBack}>
      <View style={{ gap: Spacing.Light }}>
        <ErrorAlert
          isVisible={!!props.errorMessage}
          title={errorText(props.errorMessage)}
          onDismiss={props.onErrorDismiss}
        />
        <AppText style={Typography.bodyBold}>{t('UserManagement:mobileDescription')}</AppText>
        <FormInput
          type={InputType.PHONE}
          testId="MobileUpdateInput"
          name={t('UserManagement:mobileLabel')}
          placeHolder={t('UserManagement:mobileNoPlaceHolder')}
          value={props.updatedMobileNumber}
          handleChangeText={props.setUpdatedMobileNumber}
          textContentType="telephoneNumber"
          autoComplete="tel"
          onSubmit={verify}
          isDisablePadding
        />
        <PrimaryBlackButton
          testId="VerifyButton"
          buttonName={t('UserManagement:verify')}
          disable={props.isDisableButton}
          onClick={verify}
        />
      </View>
    </FormPage>
  );
};

/** Gives the account a verified mobile number; without one the member cannot leave. */
export function UpdateMobileNumberContainer() {
  const dispatch = useAppDispatch();
  const { profile, isLoading, errorMessage } = useAppSelector((state) => state.user);
  // Undefined means untouched, which is different from a field that was emptied.
  const [typed, setTypedNumber] = useState<string>();
  // With "0123" in the profile and nothing typed the field shows "0123". Once the member clears
  // it, typed is an empty string, which ?? keeps, so the old number does not jump back in.
  const typedNumber = typed ?? profile?.phoneNumber ?? '';
  const { onGoBack, question } = useNumberGate();
  const close = useCloseScreen();
  // Stops the same number from being verified twice. A number from the profile that is not
  // verified yet can be sent off without retyping.
  const isVerifiedAlready = !!profile?.verifiedMobileNumber && typedNumber === profile.phoneNumber;

  // One field holds the errors of all account screens.
  useEffect(() => {
    // Cleared on entry so that no error from another screen shows here, and again on leaving for
    // the screen that follows. The void makes the cleanup return nothing.
    dispatch(userActions.resetError());
    return () => void dispatch(userActions.resetError());
  }, [dispatch]);

  // The number with its dial code is worked out on each render from what the field shows, so the
  // request, the dialog and the check of the code use the same one.
  const { verify, closeDialog, dialog } = useNumberVerification(
    getMobileNumberWithDialCode(typedNumber, getRegion()),
    () => {
      // The reload fetches the profile with its new number. Closing does not wait for it: close is
      // called directly and not through onGoBack, whose gate may still be shut.
      dispatch(userActions.setIsMobileNumberUpdated(true));
      dispatch(userActions.getUserProfile());
      close();
    },
  );
  // Validity is judged on the number as typed, before the dial code is added. Verifying is
  // possible when that number is valid and is not the verified one.
  return (
    <View style={{ flex: 1 }}>
      <UpdateMobileNumber
        updatedMobileNumber={typedNumber}
        setUpdatedMobileNumber={setTypedNumber}
        errorMessage={errorMessage}
        isDisableButton={isVerifiedAlready || !validatePhone(typedNumber).isValid}
        onErrorDismiss={() => {
          // No code was sent that the dialog could ask for.
          closeDialog();
          // The dialog is closed first because it shows whenever it is open, nothing is loading
          // and there is no error; clearing the error alone would bring it up.
          dispatch(userActions.resetError());
        }}
        onVerifyPress={verify}
        onGoBack={onGoBack}
      />
      <MobileCodeDialog {...dialog} inputLabel={t('LoginRegistration:enterCodeLabel')} />
      {question}
      <LoadingScreen fullscreen loading={isLoading} />
    </View>
  );
}
