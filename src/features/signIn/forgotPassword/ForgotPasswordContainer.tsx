import { authActions } from '@zor/common/data/auth/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useState } from 'react';

import { goBack, navigate } from '../../../navigation/navigate';
import { useDeviceIds } from '../useDeviceIds';
import { ForgotPassword } from './ForgotPassword';

/** Has the customer sent a link for a new password. */
export function ForgotPasswordContainer() {
  const dispatch = useAppDispatch();
  const { forgotPasswordError, isLoading } = useAppSelector((state) => state.login);
  const deviceIds = useDeviceIds() ?? { deviceId: '' };
  const [emailAddress, setEmailAddress] = useState('');
  const [isRequested, setRequested] = useState(false);

  const requestLink = (address: string) => {
    if (isLoading) return;
    dispatch(authActions.forgotPassword({ emailAddress: address, ...deviceIds }));
    if (forgotPasswordError) dispatch(authActions.clearError());
    setRequested(true);
  };

  return (
    <>
      <ForgotPassword
        emailAddress={emailAddress}
        setEmailAddress={setEmailAddress}
        forgotPasswordError={forgotPasswordError}
        isLoading={isLoading}
        onButtonPress={requestLink}
        onGoBack={goBack}
        onCloseErrorAlert={() => {
          setRequested(false);
          dispatch(authActions.clearError());
        }}
      />
      <ModalWithButton
        isVisible={isRequested && !isLoading && !forgotPasswordError}
        image={images.illustration_inbox}
        title={t('LoginRegistration:resetPasswordTitle')}
        message={t('LoginRegistration:checkInboxLabel')}
        onModalClose={() => setRequested(false)}
        primaryButton={{
          name: t('LoginRegistration:loginButtonLabel'),
          action: () => {
            setRequested(false);
            navigate('Login', { loginNavigatesTo: 'MyZOR' });
          },
        }}
      />
    </>
  );
}
