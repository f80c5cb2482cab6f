/*
 * Draws the form for a new email address and keeps no state of its own: the parent holds the text,
 * judges it and sends it. Typing goes out through emailHandler, while the button and the
 * keyboard's submit key both end in onVerifyPress.
 */
import { InputType } from '@zor/common/domain/account/constants';
import { errorText } from '@zor/common/domain/format/errorText';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ErrorAlert } from '@zor/common/ui/feedback/ErrorAlert';
import { FormInput } from '@zor/common/ui/form/FormInput';
import { Spacing } from '@zor/common/ui/theme/scales';
import { View } from 'react-native';

import { FormPage } from '../../signIn';

export interface UpdateEmailProps {
  email: string;
  /**
   * Marks the field itself as wrong, separately from errorMessage, which fills the alert above it.
   */
  emailError: boolean;
  /**
   * Absent when nothing was refused. errorText is called even then, so it has to accept undefined.
   */
  errorMessage?: ApiErrorResponse;
  emailHandler: (typed: string) => void;
  onVerifyPress: () => void;
  onGoBack: () => void;
}

export const UpdateEmail = (props: UpdateEmailProps) => (
  <FormPage title={t('UserManagement:updateEmailTitle')} onGoBack={props.onGoBack}>
    <View style={{ gap: Spacing.Light }}>
      <ErrorAlert isVisible={!!props.errorMessage} title={errorText(props.errorMessage)} />
      <FormInput
        type={InputType.EMAIL}
        testId="EmailUpdateInput"
        name={t('UserManagement:emailAddressLabel')}
        placeHolder={t('LoginRegistration:emailPlaceholder')}
        value={props.email}
        handleChangeText={props.emailHandler}
        error={props.emailError}
        errorMsg={t('UserManagement:emailError')}
        onSubmit={props.onVerifyPress}
        isDisablePadding
      />
      <PrimaryBlackButton
        testId="VerifyButton"
        buttonName={t('UserManagement:saveButton')}
        onClick={props.onVerifyPress}
      />
    </View>
  </FormPage>
);
