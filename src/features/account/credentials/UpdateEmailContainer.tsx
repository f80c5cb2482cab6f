/*
 * Lets the member replace the email address and sends it to the store. UpdateEmail is a plain
 * view; UpdateEmailContainer holds the typed text and the error mark. A press checks the address
 * and dispatches updateUserEmail if it passes. The answer returns through state.user: errorMessage
 * is drawn in the form, and isEmailUpdated closes the screen.
 */
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { InputType } from '@zor/common/domain/account/constants';
import { errorText } from '@zor/common/domain/format/errorText';
import { validateEmail } from '@zor/common/domain/format/validators';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { useCloseScreen } from '../../../navigation/useCloseScreen';
import { FormPage } from '../../signIn';
import { useWhenRaised } from '../useWhenRaised';

interface UpdateEmailProps {
  email: string;
  /**
   * Comes from the check made on the device, whereas errorMessage comes from the store.
   */
  emailError: boolean;
  errorMessage?: ApiErrorResponse;
  emailHandler: (typed: string) => void;
  onVerifyPress: () => void;
  onGoBack: () => void;
}

export const UpdateEmail = (props: UpdateEmailProps) => (
  <FormPage title={t('UserManagement:updateEmailTitle')} onGoBack={props.onGoBack}>
    <View style={{ gap: Spacing.Light }}>
      <ErrorAlert isVisible={!!props.errorMessage} title={errorText(props.errorMessage)} />
      <FormInput
        type={InputType.EMAIL}
        testId="EmailUpdateInput"
        name={t('UserManagement:emailAddressLabel')}
        placeHolder={t('LoginRegistration:emailPlaceholder')}
        value={props.email}
        handleChangeText={props.emailHandler}
        error={props.emailError}
        errorMsg={t('UserManagement:emailError')}
        onSubmit={props.onVerifyPress}
        isDisablePadding
      />
      <PrimaryBlackButton
        testId="VerifyButton"
        buttonName={t('UserManagement:saveButton')}
        onClick={props.onVerifyPress}
      />
    </View>
  </FormPage>
);

/** Changes the address that the member signs in with. */
export function UpdateEmailContainer() {
  const dispatch = useAppDispatch();
  const { profile, isLoading, errorMessage, isEmailUpdated } = useAppSelector(
    (state) => state.user,
  );
  // Undefined means that nothing was typed yet, so a profile that arrives after the first draw
  // still fills the field.
  const [typed, setTyped] = useState<string>();
  const [emailError, setEmailError] = useState(false);
  // An emptied field stays empty: '' is not nullish, so it wins over the address in the profile.
  // With || the old address would jump back in.
  const email = typed ?? profile?.email ?? '';

  // errorMessage is shared through state.user, so it is reset on entering, to show no refusal from
  // another page, and on leaving, to pass none on.
  useEffect(() => {
    dispatch(userActions.resetError());
    return () => void dispatch(userActions.resetError());
  }, [dispatch]);
  useWhenRaised(isEmailUpdated, useCloseScreen());

  return (
    <View style={{ flex: 1 }}>
      <UpdateEmail
        email={email}
        emailError={emailError}
        errorMessage={errorMessage}
        emailHandler={(text) => {
          setTyped(text);
          // The mark belongs to the address that was last checked, so it goes with the first edit.
          setEmailError(false);
        }}
        onVerifyPress={() => {
          Keyboard.dismiss();
          const isWrong = email === profile?.email || validateEmail(email);
          setEmailError(isWrong);
          if (!isWrong) dispatch(userActions.updateUserEmail({ email }));
        }}
        onGoBack={goBack}
      />
      <LoadingScreen fullscreen loading={isLoading} />
    </View>
  );
}
