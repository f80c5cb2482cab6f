/*
 * Draws the form that changes the sign-in password or sets a first one, and holds what is typed
 * until it can be saved. The parent passes the type, the last refusal of the back end and the
 * callbacks. Text runs through input() into the form state; save() checks it with the rules of
 * passwordForm and calls onSave when none is broken. The form itself sends nothing.
 */
import { InputType, UpdatePasswordType } from '@zor/common/domain/account/constants';
import { errorText } from '@zor/common/domain/format/errorText';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t, type TextKey } from '@zor/common/texts';
import { PasswordValidation } from '@zor/common/ui/account/PasswordValidation';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput, type FormInputProps } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormPage } from '../../signIn';
import { SaveButton } from '../SaveButton';
import {
  findPasswordError,
  isFilledIn,
  type PasswordErrors,
  type PasswordForm,
} from './passwordForm';

export interface ChangePasswordProps {
  /** The member's user name. */
  email: string;
  /**
   * Decides whether the current password is drawn, required and checked.
   */
  type: UpdatePasswordType;
  errorResponse?: ApiErrorResponse;
  onErrorDismiss: () => void;
  onSave: (form: PasswordForm) => void;
  onGoBack: () => void;
}

const labels: Record<keyof PasswordForm, TextKey> = {
  currentPassword: 'UserManagement:currentPasswordLabel',
  newPassword: 'UserManagement:newPasswordLabel',
  confirmPassword: 'UserManagement:confirmPasswordLabel',
};

/** Changes the sign-in password, or sets the first one. */
export const ChangePassword = (props: ChangePasswordProps) => {
  const { email, type, errorResponse, onErrorDismiss } = props;
  const isChange = type === UpdatePasswordType.change;
  const [form, setForm] = useState({ currentPassword: '', newPassword: '', confirmPassword: '' });
  // Filled by save() with one error at most, since findPasswordError stops at the first broken
  // rule.
  const [errors, setErrors] = useState<PasswordErrors>({});

  const save = () => {
    // The button is disabled while a field is empty, but the keyboard's submit key also ends here,
    // so the check is needed again.
    if (!isFilledIn(type, form)) return;
    const found = findPasswordError(type, form);
    // Replaces the earlier errors as a whole, so an empty result also clears the form.
    setErrors(found);
    if (Object.keys(found).length === 0) props.onSave(form);
  };
  // The translated label serves as name and as test id. The autofill hints tell the old password,
  // which a password manager can fill in, from the new one, which it can suggest.
  const input = (field: keyof PasswordForm): FormInputProps => {
    const error = errors[field];
    return {
      type: InputType.PASSWORD,
      name: t(labels[field]),
      testId: t(labels[field]),
      placeHolder: t('UserManagement:passwordPlaceholder'),
      value: form[field],
      error: !!error,
      errorMsg: error && t(error),
      // Both updates build on the latest state, so that two fields filled before the next draw do
      // not overwrite each other. The cleared error leaves its key behind with undefined, which
      // does no harm because save() counts the keys of a fresh result.
      handleChangeText: (typed) => {
        setForm((current) => ({ ...current, [field]: typed }));
        setErrors((shown) => ({ ...shown, [field]: undefined }));
        // The refusal belongs to what was sent before, so it goes as soon as the member types
        // again.
        if (errorResponse) onErrorDismiss();
      },
      onSubmit: save,
      textContentType: field === 'currentPassword' ? 'password' : 'newPassword',
      autoComplete: field === 'currentPassword' ? 'password' : 'password-new',
    };
  };

  return (
    <FormPage
      title={t(
        isChange ? 'UserManagement:changePasswordLabel' : 'UserManagement:setSigninPasswordLabel',
      )}
      onGoBack={props.onGoBack}
      footer={<SaveButton isDisabled={!isFilledIn(type, form)} onPress={save} />}
    >
      {errorResponse && (
        <View style={styles.notice}>
          <ErrorAlert isVisible title={errorText(errorResponse)} onDismiss={onErrorDismiss} />
        </View>
      )}
      {!isChange && (
        <AppText style={[Typography.body, styles.notice]}>
          {t('UserManagement:changePasswordUsername', { email })}
        </AppText>
      )}
      <AutofillForm>
        {isChange && <FormInput {...input('currentPassword')} />}
        <FormInput {...input('newPassword')} isDisablePadding />
        <View style={styles.rules}>
          <PasswordValidation value={form.newPassword} isError={!!errors.newPassword} />
        </View>
        <FormInput {...input('confirmPassword')} />
      </AutofillForm>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  notice: { marginBottom: Spacing.Light },
  rules: { marginBottom: Spacing.Light },
});
