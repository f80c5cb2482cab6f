/*
 * Asks the back end for a one-time code and remembers where it went. The first request goes out by
 * itself once the login state calls for a code and the token and device id are there; sendLoginOTP
 * repeats it for a chosen channel. A failed request does not reject: its error goes to the store
 * and send resolves to undefined.
 */
import { getLoginOTPCode } from '@zor/common/data/auth/api';
import { authActions } from '@zor/common/data/auth/slice';
import { buildErrorRecord } from '@zor/common/data/error/buildErrorResponse';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import type { LoginOTPChannel } from '@zor/common/domain/account/constants';
import { useCallback, useEffect, useState } from 'react';

/** Has a one-time code sent when a sign-in needs one, and again when the customer asks for it. */
export function useSentCode(deviceId: string | undefined) {
  const dispatch = useAppDispatch();
  const { requiresOTP, mfaToken } = useAppSelector((state) => state.login);
  const [isSendingOTP, setSendingOTP] = useState(false);
  const [sentCode, setSentCode] = useState<{ channel: LoginOTPChannel; source: string }>();

  /** Without a channel the back end chooses. */
  const send = useCallback(
    async (channel?: LoginOTPChannel) => {
      if (!requiresOTP || !mfaToken || deviceId === undefined) return;
      dispatch(authActions.setOTPError(null));
      try {
        return await getLoginOTPCode({ scope: 'login', channel, deviceId, mfaToken });
      } catch (failure) {
        dispatch(authActions.setOTPError(buildErrorRecord(failure)));
      }
    },
    [dispatch, deviceId, requiresOTP, mfaToken],
  );
  // send is a new function when one of its dependencies changes, so a first run that returned
  // early is made up for when, say, the device id arrives.
  useEffect(() => void send().then(setSentCode), [send]);

  const sendLoginOTP = async (channel: LoginOTPChannel) => {
    setSendingOTP(true);
    const sent = await send(channel);
    // A failed repeat keeps the earlier destination.
    if (sent) setSentCode(sent);
    setSendingOTP(false);
  };
  return { isSendingOTP, sentCode, sendLoginOTP };
}
