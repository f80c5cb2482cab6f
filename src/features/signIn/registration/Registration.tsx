import { errorText } from '@zor/common/domain/format/errorText';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { FormPage } from '../FormPage';
import { Tooltip } from '../Tooltip';
import { Consents, type ConsentsProps } from './Consents';
import { RegistrationFields, type RegistrationFieldsProps } from './RegistrationFields';
import { StageButton } from './StageButton';

export interface RegistrationProps
  extends Omit<RegistrationFieldsProps, 'onSubmit'>, ConsentsProps {
  /** Shown above the fields. */
  registerErrorResponse?: ApiErrorResponse;
  disableButton: boolean;
  buttonVisible: boolean;
  showNextButtonAboveKeyboard: boolean;
  onButtonPress: () => void;
  onGoBack: () => void;
}

const useScrolling = ({
  registerErrorResponse,
  email,
  firstName,
  lastName,
  isMobileVerified,
}: RegistrationProps) => {
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    if (registerErrorResponse || email.error || firstName.error || lastName.error) {
      scrollView.current?.scrollTo({ y: 0, animated: true });
    }
  }, [registerErrorResponse, email.error, firstName.error, lastName.error]);
  useEffect(() => {
    if (isMobileVerified) scrollView.current?.scrollToEnd({ animated: true });
  }, [isMobileVerified]);
  return scrollView;
};

/** The sign-up form. It grows once the mobile number is verified. */
export const Registration = (props: RegistrationProps) => {
  const { registerErrorResponse: error, isMobileVerified, showNextButtonAboveKeyboard } = props;
  const scrollView = useScrolling(props);
  const stageButton = props.buttonVisible && (
    <StageButton
      isLastStage={isMobileVerified}
      isDisabled={props.disableButton}
      onPress={props.onButtonPress}
    />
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
            if (!props.disableButton) props.onButtonPress();
          }}
        />
        {isMobileVerified && <Consents {...props} />}
      </FormPage>
      {!showNextButtonAboveKeyboard && stageButton}
    </View>
  );
};

const styles = StyleSheet.create({
  top: { gap: Spacing.Thin, marginBottom: Spacing.Regular },
  title: { ...Typography.titleOne, textAlign: 'center' },
  subtitle: { ...Typography.body, textAlign: 'center' },
});
