/*
 * Lets a customer request a password reset and shows how it went. The container dispatches the
 * request, reads loading and failure back from the login state and hands them to the form, which
 * keeps no state of its own. As the store outlives the screen, the local `isRequested` decides
 * whether its contents belong to this visit. A request that has ended without an error opens the
 * inbox dialog, and from there the way leads to the login screen.
 */
import { authActions } from '@zor/common/data/auth/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { InputType } from '@zor/common/domain/account/constants';
import { validateEmail } from '@zor/common/domain/format/validators';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBack, navigate } from '../../../navigation/navigate';
import { FormPage } from '../FormPage';
import { useDeviceIds } from '../useDeviceIds';

interface ForgotPasswordProps {
  emailAddress: string;
  setEmailAddress: (address: string) => void;
  /**
   * Its `message` is shown as the alert's title; if that is missing or empty, general texts are
   * used instead.
   */
  forgotPasswordError?: ApiErrorResponse;
  isLoading: boolean;
  onButtonPress: (address: string) => void;
  onGoBack: () => void;
  onCloseErrorAlert: () => void;
}

export const ForgotPassword = ({
  emailAddress,
  setEmailAddress,
  forgotPasswordError,
  isLoading,
  onButtonPress,
  onGoBack,
  onCloseErrorAlert,
}: ForgotPasswordProps) => {
  // The validator's result is truthy when the address is not acceptable.
  const isDisableButton = validateEmail(emailAddress);
  const submit = () => {
    // Checked again here because the keyboard's submit bypasses the disabled button.
    if (!isDisableButton) onButtonPress(emailAddress);
  };
  return (
    <FormPage title={t('LoginRegistration:forgotPasswordTitle')} onGoBack={onGoBack}>
      <View style={styles.column}>
        <AppText style={Typography.bodyBold}>{t('LoginRegistration:forgotPasswordLabel')}</AppText>
        <ErrorAlert
          isVisible={!!forgotPasswordError}
          title={forgotPasswordError?.message || t('LoginRegistration:errorLabel')}
          message={forgotPasswordError?.message ? undefined : t('LoginRegistration:errorMessage')}
          onDismiss={onCloseErrorAlert}
        />
        <AppText style={Typography.captionTwo}>
          {t('LoginRegistration:forgotPasswordReminder')}
        </AppText>
        <AutofillForm>
          <FormInput
            type={InputType.EMAIL}
            name={t('LoginRegistration:emailTitle')}
            testId={t('LoginRegistration:emailTitle')}
            placeHolder={t('LoginRegistration:emailPlaceholder')}
            value={emailAddress}
            handleChangeText={setEmailAddress}
            textContentType="username"
            autoComplete="username"
            onSubmitEditing={submit}
            onSubmit={submit}
            isDisablePadding
          />
        </AutofillForm>
        <PrimaryBlackButton
          testId={t('LoginRegistration:resetPasswordTitle')}
          buttonName={t('LoginRegistration:resetPasswordTitle')}
          disable={isDisableButton}
          loading={isLoading}
          onClick={submit}
        />
      </View>
    </FormPage>
  );
};

/** Has the customer sent a link for a new password. */
export function ForgotPasswordContainer() {
  const dispatch = useAppDispatch();
  const { forgotPasswordError, forgotPasswordLoading } = useAppSelector((state) => state.login);
  const deviceIds = useDeviceIds() ?? { deviceId: '' };
  const [emailAddress, setEmailAddress] = useState('');
  // True from sending until the alert or the inbox dialog is dismissed. While it is true, loading
  // shows on the button, an error opens the alert, and neither of the two opens the inbox dialog.
  const [isRequested, setRequested] = useState(false);
  // The store may still hold the request of an earlier visit, or its failure.
  const isLoading = isRequested && forgotPasswordLoading;
  // A failure left from an earlier visit stays hidden: with `isRequested` false this is
  // `undefined`, whatever the store holds.
  const error = isRequested ? forgotPasswordError : undefined;

  const requestLink = (address: string) => {
    // The form's `submit` checks only the address, so a repeat during a running request is stopped
    // here.
    if (isLoading) return;
    dispatch(authActions.forgotPassword({ emailAddress: address, ...deviceIds }));
    // This is the value from the last render, so it belongs to an earlier request. Left in the
    // store, it would be shown as the failure of the new one.
    if (forgotPasswordError) dispatch(authActions.clearError());
    // Relies on the loading flag being set by the next render; requested, not loading and without
    // an error is what opens the inbox dialog.
    setRequested(true);
  };

  return (
    <>
      <ForgotPassword
        emailAddress={emailAddress}
        setEmailAddress={setEmailAddress}
        forgotPasswordError={error}
        isLoading={isLoading}
        onButtonPress={requestLink}
        onGoBack={goBack}
        onCloseErrorAlert={() => {
          // Has to go along with clearing the error. If only the error went, the failed request
          // would look like a finished one and the inbox dialog would open.
          setRequested(false);
          dispatch(authActions.clearError());
        }}
      />
      <ModalWithButton
        isVisible={isRequested && !isLoading && !error}
        image={images.illustration_inbox}
        title={t('LoginRegistration:resetPasswordTitle')}
        message={t('LoginRegistration:checkInboxLabel')}
        onModalClose={() => setRequested(false)}
        primaryButton={{
          name: t('LoginRegistration:loginButtonLabel'),
          action: () => {
            // Closes the dialog first, so that it does not stay open while the login screen comes
            // up.
            setRequested(false);
            navigate('Login', { loginNavigatesTo: 'MyZOR' });
          },
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.Light },
});
