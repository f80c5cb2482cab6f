/*
 * Offers to send the one-time code by the other channel: while SMS is in use the link names email,
 * and the reverse. The table is keyed by the channel in use, and its entry holds the target, the
 * link text and the test id. A press only hands the target to the parent; nothing is sent here.
 */
import { LoginOTPChannel } from '@zor/common/domain/account/constants';
import { t, type TextKey } from '@zor/common/texts';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';

interface OtherChannel {
  channel: LoginOTPChannel;
  text: TextKey;
  testId: string;
}

/**
 * Partial makes a lookup possibly undefined, so the compiler insists on the check before an entry
 * is used.
 */
const others: Partial<Record<string, OtherChannel>> = {
  [LoginOTPChannel.SMS]: {
    channel: LoginOTPChannel.Email,
    text: 'LoginRegistration:otpVerifyWithEmail',
    testId: 'VerifyWithEmail',
  },
  [LoginOTPChannel.Email]: {
    channel: LoginOTPChannel.SMS,
    text: 'LoginRegistration:otpVerifyWithSMS',
    testId: 'VerifyWithSMS',
  },
};

interface ChangeChannelProps {
  /** The back end may come to know others, which have no counterpart. */
  channel: LoginOTPChannel;
  onChange: (channel: LoginOTPChannel) => void;
}

/** Has the code sent the other way. */
export const ChangeChannel = ({ channel, onChange }: ChangeChannelProps) => {
  const other = others[channel];
  if (!other) return null;
  return (
    <>
      <AppText style={{ ...Typography.body, marginHorizontal: Spacing.ExtraThin }}>or</AppText>
      <LinkButton
        testId={other.testId}
        buttonName={t(other.text)}
        onPress={() => onChange(other.channel)}
      />
    </>
  );
};
