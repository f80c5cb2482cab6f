import { authActions } from '@zor/common/data/auth/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { AppSettings } from '@zor/common/platform/config';
import { openLink } from '@zor/common/platform/links';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { View } from 'react-native';

import { LoginOTP } from '../oneTimeCode/LoginOTP';
import { useSentCode } from '../oneTimeCode/useSentCode';
import { useDeviceIds } from '../useDeviceIds';
import { Login } from './Login';
import { useLogin } from './useLogin';

/** Signs a member in, where needed with a one-time code. */
export function LoginContainer() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ login }) => login);
  const deviceId = useDeviceIds()?.deviceId;
  const { onGoBack, ...login } = useLogin(deviceId ?? '');
  const { isSendingOTP, sentCode, sendLoginOTP } = useSentCode(deviceId);

  return (
    <View style={{ flex: 1 }}>
      {state.requiresOTP && state.mfaToken ? (
        <LoginOTP
          mfaToken={state.mfaToken}
          mfaError={state.mfaError}
          isSendingOTP={isSendingOTP}
          sentLoginOTPChannel={sentCode?.channel}
          sentLoginOTPSource={sentCode?.source}
          otpSubmittedLoading={state.otpSubmittedLoading}
          onOTPResend={sendLoginOTP}
          onChangeVerificationMethod={sendLoginOTP}
          onGoBack={onGoBack}
        />
      ) : (
        <Login
          {...login}
          loginErrorResponse={state.loginErrorResponse}
          isLogoutAllError={state.isLogoutAllError}
          onCloseErrorAlert={() => dispatch(authActions.clearError())}
          onGoAboutVorla={() => openLink(AppSettings.brandSiteUrl)}
          onGoBack={onGoBack}
        />
      )}
      <LoadingScreen fullscreen loading={state.isLoading} />
    </View>
  );
}
