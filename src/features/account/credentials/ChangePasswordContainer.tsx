/*
 * Connects the password form to the store. ChangePassword keeps and checks the typed text;
 * ChangePasswordContainer turns a valid form into an action and reads the outcome from state.user.
 * A refusal goes back into the form through errorMessage, and a success sets isDone. Closing then
 * waits for the login slice to be idle, because the container starts no sign-in itself and just
 * watches for its end.
 */
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { InputType, UpdatePasswordType } from '@zor/common/domain/account/constants';
import { errorText } from '@zor/common/domain/format/errorText';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t, type TextKey } from '@zor/common/texts';
import { PasswordValidation } from '@zor/common/ui/account/PasswordValidation';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput, type FormInputProps } from '@zor/common/ui/form/FormInput';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { resetNavigationToDashboard } from '../../../navigation/navigate';
import { useCloseScreen } from '../../../navigation/useCloseScreen';
import { FormPage } from '../../signIn';
import { hasPassword } from '../hasPassword';
import { SaveButton } from '../SaveButton';
import { useWhenRaised } from '../useWhenRaised';
import {
  findPasswordError,
  isFilledIn,
  type PasswordErrors,
  type PasswordForm,
} from './passwordForm';

interface ChangePasswordProps {
  /** The member's user name. */
  email: string;
  /**
   * With the type set, the form has no field for the current password and names the account by its
   * email instead.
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
  // Starts empty and is filled on saving, so nothing is marked as wrong while the member is still
  // typing for the first time.
  const [errors, setErrors] = useState<PasswordErrors>({});

  const save = () => {
    // Each password field submits through this function too, and a submit from the first field can
    // come while the others are empty.
    if (!isFilledIn(type, form)) return;
    const found = findPasswordError(type, form);
    setErrors(found);
    // No keys means that no rule was broken. The form state is passed on as it was typed, with
    // nothing trimmed.
    if (Object.keys(found).length === 0) props.onSave(form);
  };
  // Builds the props of one field, so that the three inputs share their handling and differ by
  // label, value, error and autofill hint.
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
      handleChangeText: (typed) => {
        setForm((current) => ({ ...current, [field]: typed }));
        // Clears the error of this field alone; one shown at another field stays until that field
        // is edited or the form is saved again.
        setErrors((shown) => ({ ...shown, [field]: undefined }));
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

/** Changes or sets the sign-in password. The page stays until the member is signed in with it. */
export function ChangePasswordContainer() {
  const dispatch = useAppDispatch();
  const { profile, isLoading, errorMessage, isPasswordUpdated } = useAppSelector(
    (state) => state.user,
  );
  // The password change loads in the user slice and the sign-in in the login slice. The loading
  // screen covers the page for both.
  const isSigningIn = useAppSelector((state) => state.login.isLoading);
  // Remembers the success on this page and is never set back, so closing does not depend on how
  // long the store keeps isPasswordUpdated.
  const [isDone, setDone] = useState(false);
  // The first password is set without an old one.
  const type = hasPassword(profile) === false ? UpdatePasswordType.set : UpdatePasswordType.change;

  // Starts the page from a reset account state. The cleanup drops an error on leaving, since
  // errorMessage is shared with other account pages; void keeps the cleanup from returning the
  // dispatched action.
  useEffect(() => {
    dispatch(userActions.resetUserAccount());
    return () => void dispatch(userActions.resetError());
  }, [dispatch]);

  const save = ({ currentPassword, newPassword }: PasswordForm) => {
    Keyboard.dismiss();
    // The type was fixed by an exact false from hasPassword, so an unknown answer counts as a
    // change and the old password is sent along. The repeated password is never sent.
    dispatch(
      type === UpdatePasswordType.change
        ? userActions.changeUserPassword({ oldPassword: currentPassword, newPassword })
        : userActions.setUserPassword({ password: newPassword }),
    );
  };
  useWhenRaised(isPasswordUpdated, () => setDone(true));
  // Both conditions are needed: with isDone true and a sign-in still running the value is false
  // and the page stays; when the sign-in ends it turns true and the screen closes.
  useWhenRaised(isDone && !isSigningIn, useCloseScreen());

  return (
    <View style={{ flex: 1 }}>
      <ChangePassword
        email={profile?.email ?? ''}
        type={type}
        errorResponse={errorMessage}
        onErrorDismiss={() => dispatch(userActions.resetError())}
        onSave={save}
        onGoBack={() => {
          // Leaving without a change clears the account state first and then goes to the
          // dashboard, whereas a success uses useCloseScreen.
          dispatch(userActions.resetUserAccount());
          resetNavigationToDashboard();
        }}
      />
      <LoadingScreen fullscreen loading={isLoading || isSigningIn} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { marginBottom: Spacing.Light },
  rules: { marginBottom: Spacing.Light },
});
