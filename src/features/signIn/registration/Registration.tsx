/*
 * Lays out the sign-up form with its error, headings, fields, consents and stage button. What it
 * shows comes in through props; only the number of attempts is kept here. Going on, by the button
 * or the Enter key, runs onButtonPress and then raises that number, which makes useScrolling bring
 * a wrong field into view. One button serves both stages, with a text that changes once the mobile
 * number is verified.
 */
import { errorText } from '@zor/common/domain/format/errorText';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { FormPage } from '../FormPage';
import { Tooltip } from '../Tooltip';
import { Consents, type ConsentsProps } from './Consents';
import { RegistrationFields, type RegistrationFieldsProps } from './RegistrationFields';

interface StageButtonProps {
  /**
   * Picks the text only; what a press does is up to onPress.
   */
  isLastStage: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

const StageButton = ({ isLastStage, isDisabled, onPress }: StageButtonProps) => (
  <View style={styles.bar}>
    <PrimaryBlackButton
      border
      applySafeArea
      buttonName={t(
        isLastStage ? 'LoginRegistration:registerTitle' : 'LoginRegistration:nextButton',
      )}
      disable={isDisabled}
      onClick={onPress}
    />
  </View>
);

/**
 * onSubmit is taken out of the inherited props because this form supplies its own, which checks
 * disableButton first.
 */
interface RegistrationProps extends Omit<RegistrationFieldsProps, 'onSubmit'>, ConsentsProps {
  /** Shown above the fields. */
  registerErrorResponse?: ApiErrorResponse;
  /**
   * Holds back the Enter key as well as the button.
   */
  disableButton: boolean;
  buttonVisible: boolean;
  /**
   * Chooses between two places for the same button: the footer of the page when true, below the
   * page otherwise.
   */
  showNextButtonAboveKeyboard: boolean;
  onButtonPress: () => void;
  onGoBack: () => void;
}

/** Shows what is wrong after each attempt to go on, but stays where it is while that is mended. */
const useScrolling = (props: RegistrationProps, attempts: number) => {
  const { registerErrorResponse, phone, birthday, isMobileVerified } = props;
  const scrollView = useRef<ScrollView>(null);
  // An effect event reads the props of the latest render without making them dependencies. So the
  // errors are up to date when it runs, yet mending a name or an email does not move the page.
  const showError = useEffectEvent(() => {
    const { email, password, confirmPassword, firstName, lastName } = props;
    const upperFields = [email, password, confirmPassword, firstName, lastName];
    // The upper part wins: with both a wrong email and a wrong phone number the page goes to the
    // top, and only a fault in phone or birthday alone takes it to the end.
    if (registerErrorResponse || upperFields.some(({ error }) => error)) {
      scrollView.current?.scrollTo({ y: 0, animated: true });
    } else if (phone.error || birthday.error) {
      scrollView.current?.scrollToEnd({ animated: true });
    }
  });
  // Also runs on mount, where it does nothing unless an error is already there.
  useEffect(() => showError(), [attempts]);
  // These two can change without a press, for example when an answer comes in later, so the count
  // of attempts would miss them.
  useEffect(() => {
    if (registerErrorResponse || phone.error) showError();
  }, [registerErrorResponse, phone.error]);
  // Verification adds the consents at the bottom, out of sight on a small screen.
  useEffect(() => {
    if (isMobileVerified) scrollView.current?.scrollToEnd({ animated: true });
  }, [isMobileVerified]);
  return scrollView;
};

/** The sign-up form. It grows once the mobile number is verified. */
export const Registration = (props: RegistrationProps) => {
  const { registerErrorResponse: error, isMobileVerified, showNextButtonAboveKeyboard } = props;
  const [attempts, setAttempts] = useState(0);
  const scrollView = useScrolling(props, attempts);
  // onButtonPress comes first, so state it sets at once is in the same render as the new count,
  // and the scrolling finds the errors of this attempt.
  const goOn = () => {
    props.onButtonPress();
    setAttempts(attempts + 1);
  };
  // False while the button is hidden, which renders as nothing in either place.
  const stageButton = props.buttonVisible && (
    <StageButton isLastStage={isMobileVerified} isDisabled={props.disableButton} onPress={goOn} />
  );
  return (
    <View style={{ flex: 1 }}>
      <FormPage
        title={t('LoginRegistration:registerTitle')}
        onGoBack={props.onGoBack}
        scrollView={scrollView}
        footer={showNextButtonAboveKeyboard && stageButton}
      >
        {error && (
          <View {...testId('order-error-label')}>
            <ErrorAlert isVisible title={errorText(error)} />
          </View>
        )}
        <View style={styles.top}>
          <AppText role="heading" style={styles.title}>
            {t('LoginRegistration:vorlaLabel')}
          </AppText>
          <AppText style={styles.subtitle}>{t('LoginRegistration:subtitleLabel')}</AppText>
          {props.isSocialUser && !props.existingUserMobileVerify && (
            <Tooltip message={t('LoginRegistration:toolTipLogin')} />
          )}
        </View>
        <RegistrationFields
          {...props}
          onSubmit={() => {
            // A field can send Enter while the button is disabled, so the same condition is
            // checked here.
            if (!props.disableButton) goOn();
          }}
        />
        {isMobileVerified && <Consents {...props} />}
      </FormPage>
      {!showNextButtonAboveKeyboard && stageButton}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white, boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.1)' },
  top: { gap: Spacing.Thin, marginBottom: Spacing.Regular },
  title: { ...Typography.titleOne, textAlign: 'center' },
  subtitle: { ...Typography.body, textAlign: 'center' },
});
