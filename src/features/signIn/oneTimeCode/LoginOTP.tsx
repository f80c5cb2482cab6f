/*
 * Puts the code step on a page and picks what to show from the channel and the error. Until a code
 * has gone out there is no channel, so the loading screen is on or, after a failure, an alert
 * stands in place of the form. Once a channel is known CodeForm appears, and an error then shows
 * at its field.
 */
import type { LoginOTPChannel } from '@zor/common/domain/account/constants';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { Spacing } from '@zor/common/ui/theme/scales';
import { View } from 'react-native';

import { BrandLogo } from '../BrandLogo';
import { FormPage } from '../FormPage';
import { CodeForm } from './CodeForm';
import { useCodeEntry } from './useCodeEntry';

interface LoginOTPProps {
  mfaToken: string;
  mfaError?: ApiErrorResponse | null;
  /**
   * The loading screen does not depend on this alone: it is also on while no channel is known and
   * no error has come.
   */
  isSendingOTP: boolean;
  /** Where the last code went; absent until one is sent. */
  sentLoginOTPChannel?: LoginOTPChannel;
  sentLoginOTPSource?: string;
  otpSubmittedLoading: boolean;
  onOTPResend: (channel: LoginOTPChannel) => void;
  onChangeVerificationMethod: (channel: LoginOTPChannel) => void;
  onGoBack: () => void;
}

/** The second step of a sign-in that needs a one-time code. */
export const LoginOTP = ({
  mfaToken,
  mfaError,
  isSendingOTP,
  sentLoginOTPChannel,
  sentLoginOTPSource,
  otpSubmittedLoading,
  onOTPResend,
  onChangeVerificationMethod,
  onGoBack,
}: LoginOTPProps) => {
  // Held here and not in CodeForm, which comes and goes with the channel; the typed code and the
  // settling timer last as long as this screen.
  const entry = useCodeEntry(mfaToken, mfaError);
  // An error without a message gets a general text. With no error the value stays null or
  // undefined, which is why it is turned into undefined where it is passed on.
  const error = mfaError && (mfaError.message || t('LoginRegistration:errorMessage'));
  return (
    <View style={{ flex: 1 }}>
      <FormPage
        title={t('LoginRegistration:otpVerify')}
        onGoBack={onGoBack}
        scrollViewId="LoginScrollView"
      >
        <View style={{ marginBottom: Spacing.Regular }}>
          <BrandLogo />
        </View>
        {sentLoginOTPChannel ? (
          <CodeForm
            entry={entry}
            error={error || undefined}
            channel={sentLoginOTPChannel}
            source={sentLoginOTPSource}
            isSending={isSendingOTP}
            isChecking={otpSubmittedLoading}
            onResend={onOTPResend}
            onChangeChannel={onChangeVerificationMethod}
          />
        ) : (
          <ErrorAlert isVisible={!!error} title={error || undefined} />
        )}
      </FormPage>
      <LoadingScreen
        loading={(!sentLoginOTPChannel || isSendingOTP) && !mfaError}
        description={t('LoginRegistration:otpSendingTokenMessage')}
      />
    </View>
  );
};
