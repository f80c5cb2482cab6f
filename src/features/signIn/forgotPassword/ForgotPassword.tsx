/*
 * Draws the form for requesting a password reset: an address field, an error alert and a button.
 * It keeps no state; the address, loading flag and error come in as props, and changes go out
 * through callbacks. The button and the keyboard both go through `submit`, which passes the
 * address on only if the validator finds nothing wrong with it.
 */
import { InputType } from '@zor/common/domain/account/constants';
import { validateEmail } from '@zor/common/domain/format/validators';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { FormPage } from '../FormPage';

export interface ForgotPasswordProps {
  emailAddress: string;
  setEmailAddress: (address: string) => void;
  /**
   * Being set is enough to open the alert. Its `message` becomes the title; without one, general
   * texts fill both title and message.
   */
  forgotPasswordError?: ApiErrorResponse;
  /**
   * Only shown on the button. `submit` does not look at it, so the parent has to deal with
   * repeated requests.
   */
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
  // A truthy result stands for an address that can't be used, so it disables the button directly.
  const isDisableButton = validateEmail(emailAddress);
  const submit = () => {
    // Submitting from the keyboard does not go through the button, so its disabled state would not
    // stop it.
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

const styles = StyleSheet.create({
  column: { gap: Spacing.Light },
});
