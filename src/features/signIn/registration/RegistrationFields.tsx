/*
 * Draws the inputs of the sign-up and decides which are shown, locked or marked as wrong. Three
 * flags and the region steer this: a social customer, a verified number, an existing account that
 * lacks one, and the US. No values are kept here: each input shows the text and error of its own
 * FieldState and sends what is typed back through onTextChange together with its field.
 */
import { InputType } from '@zor/common/domain/account/constants';
import { getRegion, locales } from '@zor/common/domain/region';
import { t } from '@zor/common/texts';
import { PasswordValidation } from '@zor/common/ui/account/PasswordValidation';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { FormInput, type FormInputProps } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import type { FieldState, RegistrationField } from './registrationForm';

/**
 * The Record gives one prop for each field, named after it, which is what lets input look up
 * props[field].
 */
export interface RegistrationFieldsProps extends Record<RegistrationField, FieldState> {
  /** The provider has told the address, and there is no password. */
  isSocialUser: boolean;
  /**
   * Brings in the birthday for customers without a provider and ends the marking of the number.
   */
  isMobileVerified: boolean;
  /** An account that only lacks a verified number. */
  existingUserMobileVerify: boolean;
  /**
   * The field is passed along so that one handler can serve all the inputs.
   */
  onTextChange: (typed: string, field: RegistrationField) => void;
  onFormTouch: () => void;
  /** The Enter key of a browser. */
  onSubmit: () => void;
}

export const RegistrationFields = (props: RegistrationFieldsProps) => {
  const { isSocialUser, isMobileVerified, existingUserMobileVerify } = props;
  // In the US a disclaimer stands under the number, and the padding of that input is turned off
  // for it.
  const isUS = getRegion() === locales.US;
  // An existing account keeps its names, unless the customer is a social one. With both flags true
  // the email is locked but the names can still be edited.
  const areNamesLocked = existingUserMobileVerify && !isSocialUser;
  // Marks the number for one of two reasons: it is wrong, or an existing account still has to
  // verify it. The message follows phone.error, so a wrong number is named first. For an existing
  // account with no phone error the field is still marked, with the text that asks for
  // verification. Once the number is verified neither reason counts.
  const isNumberOpen = !isMobileVerified && (props.phone.error || existingUserMobileVerify);

  // What all inputs have in common. It is spread before an input's own props so that these can
  // replace parts of it: the phone number puts isNumberOpen in place of error, and the repeated
  // password changes its type.
  const input = (field: RegistrationField): FormInputProps => ({
    type: field,
    value: props[field].text,
    error: props[field].error,
    // The field is bound here and does not depend on type. The repeated password is drawn with the
    // type PASSWORD, yet its typing is still reported as CONFIRM_PASSWORD.
    handleChangeText: (typed) => props.onTextChange(typed, field),
    onTouchInput: props.onFormTouch,
    onSubmit: props.onSubmit,
  });

  // A social customer sees neither the two password inputs nor the birthday, in either stage. The
  // email is locked for such a customer and for an existing account alike.
  return (
    <AutofillForm>
      <FormInput
        {...input(InputType.EMAIL)}
        testId="EmailFormInput"
        name={t('LoginRegistration:emailLabel')}
        placeHolder={t('LoginRegistration:emailPlaceholder')}
        errorMsg={t('LoginRegistration:emailError')}
        autoComplete="username-new"
        isDisabled={isSocialUser || existingUserMobileVerify}
      />
      {!isSocialUser && (
        <>
          <FormInput
            {...input(InputType.PASSWORD)}
            testId="PasswordFormInput"
            name={t('LoginRegistration:passwordLabel')}
            placeHolder={t('LoginRegistration:passwordPlaceholder')}
            errorMsg={t('LoginRegistration:passwordFormatError')}
            textContentType="newPassword"
            autoComplete="password-new"
            isDisablePadding
          />
          <View style={{ marginBottom: Spacing.Light }}>
            <PasswordValidation value={props.password.text} passwordInput={props.password} />
          </View>
          <FormInput
            {...input(InputType.CONFIRM_PASSWORD)}
            type={InputType.PASSWORD}
            testId="ConfirmPasswordFormInput"
            name={t('LoginRegistration:confirmPasswordLabel')}
            placeHolder={t('LoginRegistration:passwordPlaceholder')}
            errorMsg={t('LoginRegistration:passwordMatchError')}
            textContentType="newPassword"
            autoComplete="password-new"
          />
        </>
      )}
      <FormInput
        {...input(InputType.FIRST_NAME)}
        name={t('LoginRegistration:firstNameLabel')}
        placeHolder={t('LoginRegistration:firstNamePlaceholder')}
        errorMsg={t('LoginRegistration:nameError')}
        autoComplete="given-name"
        isDisabled={areNamesLocked}
      />
      <FormInput
        {...input(InputType.LAST_NAME)}
        name={t('LoginRegistration:lastNameLabel')}
        placeHolder={t('LoginRegistration:lastNamePlaceholder')}
        errorMsg={t('LoginRegistration:nameError')}
        autoComplete="family-name"
        isDisabled={areNamesLocked}
      />
      <FormInput
        {...input(InputType.PHONE)}
        name={t('LoginRegistration:phoneLabel')}
        placeHolder={t('LoginRegistration:phonePlaceholder')}
        error={isNumberOpen}
        errorMsg={
          props.phone.error
            ? t('LoginRegistration:phoneError')
            : t('UserManagement:existingVerifyRegisterErrorLabel')
        }
        autoComplete="tel"
        isDisablePadding={isUS}
      />
      {isUS && (
        <AppText style={styles.disclaimer}>{t('LoginRegistration:mobileDisclaimer')}</AppText>
      )}
      {/* A wrong date stops the first stage too, so it must be in sight there. */}
      {!isSocialUser && (isMobileVerified || props.birthday.error) && (
        <FormInput
          {...input(InputType.BIRTHDAY)}
          name={t('LoginRegistration:birthdayLabel')}
          placeHolder={t('LoginRegistration:birthdayPlaceholder')}
          errorMsg={t('LoginRegistration:dateError')}
        />
      )}
    </AutofillForm>
  );
};

/**
 * The margins set the small print close to the number above and leave the wider gap before the
 * next input.
 */
const styles = StyleSheet.create({
  disclaimer: {
    ...Typography.captionTwo,
    fontSize: 11,
    marginTop: Spacing.Thin,
    marginBottom: Spacing.Regular,
  },
});
