/*
 * Draws the page on which a mobile number is typed and sent off for verification. It keeps no
 * state: the number, the error and the decision whether the button is usable come from the parent,
 * and each action goes back to it. The button and the keyboard's submit key lead through the same
 * check.
 */
import { InputType } from '@zor/common/domain/account/constants';
import { errorText } from '@zor/common/domain/format/errorText';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { View } from 'react-native';

import { FormPage } from '../../signIn';

export interface UpdateMobileNumberProps {
  /**
   * The field shows just this value, so the parent has to store what setUpdatedMobileNumber
   * reports, or typing has no visible effect.
   */
  updatedMobileNumber: string;
  setUpdatedMobileNumber: (typed: string) => void;
  /**
   * Its presence alone shows the alert; the parent has to clear it in onErrorDismiss to make the
   * alert go away.
   */
  errorMessage?: ApiErrorResponse;
  isDisableButton: boolean;
  onErrorDismiss: () => void;
  onVerifyPress: () => void;
  onGoBack: () => void;
}

export const UpdateMobileNumber = (props: UpdateMobileNumberProps) => {
  const verify = () => {
    // Disabling the button does not stop the keyboard's submit key, so the same condition is
    // checked here. Without it a number that is wrong or already verified could be submitted.
    if (!props.isDisableButton) props.onVerifyPress();
  };
  // errorText is called on every render, also while there is no error and the alert is hidden.
  return (
    <FormPage title={t('UserManagement:editMobileNo')} onGoBack={props.onGoBack}>
      <View style={{ gap: Spacing.Light }}>
        <ErrorAlert
          isVisible={!!props.errorMessage}
          title={errorText(props.errorMessage)}
          onDismiss={props.onErrorDismiss}
        />
        <AppText style={Typography.bodyBold}>{t('UserManagement:mobileDescription')}</AppText>
        <FormInput
          type={InputType.PHONE}
          testId="MobileUpdateInput"
          name={t('UserManagement:mobileLabel')}
          placeHolder={t('UserManagement:mobileNoPlaceHolder')}
          value={props.updatedMobileNumber}
          handleChangeText={props.setUpdatedMobileNumber}
          textContentType="telephoneNumber"
          autoComplete="tel"
          onSubmit={verify}
          isDisablePadding
        />
        <PrimaryBlackButton
          testId="VerifyButton"
          buttonName={t('UserManagement:verify')}
          disable={props.isDisableButton}
          onClick={verify}
        />
      </View>
    </FormPage>
  );
};
