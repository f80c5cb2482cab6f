/*
 * Draws the form for a one-time code that has already gone out. What is typed lives in the entry
 * object made by useCodeEntry, so the form keeps no state of its own. Typing goes through change,
 * which submits by itself at the full length; the keyboard's key and the button call submit for
 * the code as it stands. Resending and changing the channel are passed up as callbacks.
 */
import { LoginOTPChannel } from '@zor/common/domain/account/constants';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { AutofillForm } from '@zor/common/ui/dialog/AutofillForm';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChangeChannel } from './ChangeChannel';
import { CODE_LENGTH, type useCodeEntry } from './useCodeEntry';

interface CodeFormProps {
  /**
   * Owned by the parent, so the typed code outlives this form if it is taken away and put back.
   */
  entry: ReturnType<typeof useCodeEntry>;
  /**
   * A text both marks the field as wrong and appears as its message; undefined does neither.
   */
  error?: string;
  channel: LoginOTPChannel;
  source?: string;
  isSending: boolean;
  isChecking: boolean;
  onResend: (channel: LoginOTPChannel) => void;
  onChangeChannel: (channel: LoginOTPChannel) => void;
}

export const CodeForm = ({
  entry,
  error,
  channel,
  source,
  isSending,
  isChecking,
  onResend,
  onChangeChannel,
}: CodeFormProps) => {
  // submit takes an optional code and falls back to the typed one. The handlers below wrap it in
  // arrow functions so that no event object can slip in as the code.
  const { field, code, isComplete, submit, change } = entry;
  // Runs on mount and whenever isSending changes, so the field gets the focus back once a new
  // sending has ended.
  useEffect(() => {
    if (!isSending) field.current?.focus();
  }, [field, isSending]);

  // SMS is worded as "mobile" in the message; another channel goes in under its own value.
  const place = channel === LoginOTPChannel.SMS ? 'mobile' : channel;
  return (
    <View style={styles.column}>
      <AppText style={styles.text}>
        {`${t('LoginRegistration:otpVerificationCodeMessage', { sentLoginOTPChannel: place })} `}
        <AppText style={Typography.bodyBold}>{source}</AppText>
      </AppText>
      <AppText style={styles.text}>{t('LoginRegistration:otpVerificationCodeInstruction')}</AppText>
      <AutofillForm>
        <FormInput
          ref={field}
          name={t('LoginRegistration:otpFormInputLabel')}
          placeHolder={t('LoginRegistration:otpFormInputPlaceholder')}
          testId="FormInputOTP"
          value={code}
          handleChangeText={change}
          maxLength={CODE_LENGTH}
          textContentType="oneTimeCode"
          autoComplete="sms-otp"
          returnKeyType={operatingSystem.name === 'ios' ? 'done' : 'next'}
          onSubmitEditing={() => submit()}
          onSubmit={() => submit()}
          error={!!error}
          errorMsg={error}
          isDisablePadding
        />
      </AutofillForm>
      <PrimaryBlackButton
        buttonName={t('LoginRegistration:otpSubmit')}
        loading={isChecking}
        disable={isSending || !isComplete}
        onClick={() => submit()}
      />
      <View style={styles.newCode}>
        <AppText style={Typography.body}>{t('LoginRegistration:otpDidntReceiveCode')}</AppText>
        <View style={styles.links}>
          <LinkButton
            testId="ResendCode"
            buttonName={t('LoginRegistration:otpResendCode')}
            onPress={() => onResend(channel)}
          />
          <ChangeChannel channel={channel} onChange={onChangeChannel} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: Spacing.Light },
  text: { ...Typography.body, textAlign: 'center' },
  newCode: { alignItems: 'center', marginTop: Spacing.Thin, gap: Spacing.Thin },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
