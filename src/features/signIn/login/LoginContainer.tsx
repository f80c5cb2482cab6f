/*
 * Connects the sign-in screens to the store and decides which of them is shown. Login stands until
 * the store holds both requiresOTP and an mfaToken. Then LoginOTP takes its place, and useSentCode
 * requests a code with that same token. The device id is shared by the login request and the code
 * request, and the loading screen covers either view.
 */
import { getLoginOTPCode } from '@zor/common/data/auth/api';
import { authActions } from '@zor/common/data/auth/slice';
import { buildErrorRecord } from '@zor/common/data/error/buildErrorResponse';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import type { LoginOTPChannel } from '@zor/common/domain/account/constants';
import { AppSettings } from '@zor/common/platform/config';
import { openLink } from '@zor/common/platform/links';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { LoginOTP } from '../oneTimeCode/LoginOTP';
import { useDeviceIds } from '../useDeviceIds';
import { Login } from './Login';
import { useLogin } from './useLogin';

/** Has a one-time code sent when a sign-in needs one, and again when the customer asks for it. */
function useSentCode(deviceId: string | undefined) {
  const dispatch = useAppDispatch();
  const { requiresOTP, mfaToken } = useAppSelector((state) => state.login);
  const [isSendingOTP, setSendingOTP] = useState(false);
  // Where the last code went, as the back end reported it. LoginOTP gets it for display.
  const [sentCode, setSentCode] = useState<{ channel: LoginOTPChannel; source: string }>();

  /** Without a channel the back end chooses. */
  const send = useCallback(
    async (channel?: LoginOTPChannel) => {
      // Nothing is requested until the sign-in needs a code and the device id is known. The result
      // is then undefined, the same as after a failure.
      if (!requiresOTP || !mfaToken || deviceId === undefined) return;
      dispatch(authActions.setOTPError(null));
      try {
        // The await keeps a rejection inside this try. Returning the bare promise would carry it
        // past the catch.
        return await getLoginOTPCode({ scope: 'login', channel, deviceId, mfaToken });
      } catch (failure) {
        dispatch(authActions.setOTPError(buildErrorRecord(failure)));
      }
    },
    [dispatch, deviceId, requiresOTP, mfaToken],
  );
  // Runs on mount and whenever send changes, thus when the device id arrives or a new mfaToken is
  // issued, and each such change requests a code. If send returns early or fails, sentCode becomes
  // undefined. The void keeps the promise from being returned to React, which expects a cleanup
  // function or nothing.
  useEffect(() => void send().then(setSentCode), [send]);

  const sendLoginOTP = async (channel: LoginOTPChannel) => {
    setSendingOTP(true);
    const sent = await send(channel);
    // A failed resend keeps the earlier channel and source, because a code sent before may still
    // be at hand.
    if (sent) setSentCode(sent);
    // Reached after a failed request too, since send puts the failure in the store instead of
    // throwing.
    setSendingOTP(false);
  };
  return { isSendingOTP, sentCode, sendLoginOTP };
}

/** Signs a member in, where needed with a one-time code. */
export function LoginContainer() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ login }) => login);
  const deviceId = useDeviceIds()?.deviceId;
  // onGoBack is taken out of the group because both views need it, while the rest goes to Login
  // alone.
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
