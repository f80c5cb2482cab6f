import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { getMobileNumberWithDialCode } from '@zor/common/domain/account/registration';
import { validatePhone } from '@zor/common/domain/format/phone';
import { getRegion } from '@zor/common/domain/region';
import { t } from '@zor/common/texts';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { MobileCodeDialog } from '../../signIn';
import { UpdateMobileNumber } from './UpdateMobileNumber';
import { useNumberGate } from './useNumberGate';
import { useNumberVerification } from './useNumberVerification';

/** Gives the account a verified mobile number; without one the member cannot leave. */
export function UpdateMobileNumberContainer() {
  const dispatch = useAppDispatch();
  const { profile, isLoading, errorMessage } = useAppSelector((state) => state.user);
  const [typed, setTypedNumber] = useState<string>();
  const typedNumber = typed ?? profile?.phoneNumber ?? '';
  const onGoBack = useNumberGate();
  const isVerifiedAlready = !!profile?.verifiedMobileNumber && typedNumber === profile.phoneNumber;

  // One field holds the errors of all account screens.
  useEffect(() => () => void dispatch(userActions.resetError()), [dispatch]);

  const { verify, closeDialog, dialog } = useNumberVerification(
    getMobileNumberWithDialCode(typedNumber, getRegion()),
    () => {
      dispatch(userActions.setIsMobileNumberUpdated(true));
      dispatch(userActions.getUserProfile());
      goBack();
    },
  );
  return (
    <View style={{ flex: 1 }}>
      <UpdateMobileNumber
        updatedMobileNumber={typedNumber}
        setUpdatedMobileNumber={setTypedNumber}
        errorMessage={errorMessage}
        isDisableButton={isVerifiedAlready || !validatePhone(typedNumber).isValid}
        onErrorDismiss={() => {
          // No code was sent that the dialog could ask for.
          closeDialog();
          dispatch(userActions.resetError());
        }}
        onVerifyPress={verify}
        onGoBack={onGoBack}
      />
      <MobileCodeDialog {...dialog} inputLabel={t('LoginRegistration:enterCodeLabel')} />
      <LoadingScreen fullscreen loading={isLoading} />
    </View>
  );
}
