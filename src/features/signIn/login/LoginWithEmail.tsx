/*
 * Renders the e-mail and password form with its login button and the link for a forgotten
 * password. The typed values live here and leave only through onLoginPress. Submitting the e-mail
 * field moves the focus to the password field, and submitting that one logs in just as the button
 * does. AutofillForm encloses both fields, which carry username and password hints so that a
 * password manager can fill them as a pair.
 */
import { InputType } from '@zor/common/domain/account/constants';
import { validateEmail } from '@zor/common/domain/format/validators';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { FormInput, type FormInputHandle } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface LoginWithEmailProps {
  /**
   * Receives both values exactly as typed, since nothing here trims or changes them.
   */
  onLoginPress: (email: string, password: string) => void;
  onForgotPasswordPress: () => void;
}

/**
 * The button is disabled while either field is empty or validateEmail returns something truthy.
 * That function therefore reports a problem and not a success: a truthy result means the address
 * is not accepted.
 */
export const LoginWithEmail = ({ onLoginPress, onForgotPasswordPress }: LoginWithEmailProps) => {
  // Local state, so it starts empty again each time the form is mounted.
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  // Lets the e-mail field hand over the focus without knowing how FormInput is built. It is null
  // until the field is mounted, and goToPassword then does nothing.
  const passwordField = useRef<FormInputHandle>(null);
  const goToPassword = () => passwordField.current?.focus();
  // Created anew on each render, so it sends the values last typed.
  const logIn = () => onLoginPress(email, password);

  return (
    <View style={styles.card}>
      <AppText role="heading" style={styles.title}>
        {t('LoginRegistration:emailLoginTitle')}
      </AppText>
      <AutofillForm>
        <FormInput
          type={InputType.EMAIL}
          name={t('LoginRegistration:loginEmailField')}
          placeHolder={t('LoginRegistration:loginEmailPlaceholder')}
          testId="FormInputEmail"
          value={email}
          handleChangeText={setEmail}
          textContentType="username"
          autoComplete="username"
          importantForAutofill="yes"
          returnKeyType={operatingSystem.name === 'ios' ? 'done' : 'next'}
          onSubmitEditing={goToPassword}
          onSubmit={goToPassword}
          isDisablePadding
        />
        <FormInput
          ref={passwordField}
          type={InputType.PASSWORD}
          name={t('LoginRegistration:loginPasswordField')}
          placeHolder={t('LoginRegistration:loginPasswordPlaceholder')}
          testId="FormInputPassword"
          value={password}
          handleChangeText={setPassword}
          textContentType="password"
          autoComplete="password"
          importantForAutofill="yes"
          returnKeyType="done"
          onSubmitEditing={logIn}
          onSubmit={logIn}
          isDisablePadding
        />
      </AutofillForm>
      <PrimaryBlackButton
        testId="PrimaryLoginButton"
        buttonName={t('LoginRegistration:capsLogin')}
        disable={!email || !password || validateEmail(email)}
        onClick={logIn}
      />
      <View style={styles.link}>
        <LinkButton
          testId={t('LoginRegistration:forgotPassword')}
          buttonName={t('LoginRegistration:forgotPassword')}
          onPress={onForgotPasswordPress}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: Spacing.Thin, borderRadius: BorderRadius.Medium, backgroundColor: Colors.white },
  title: { ...Typography.titleThree, marginBottom: Spacing.Thin },
  link: { alignItems: 'flex-start', marginTop: Spacing.Light },
});
