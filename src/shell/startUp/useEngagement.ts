/*
 * Runs one effect on mount that asks for push permission, turns reward messages into toasts and
 * passes the device id on once it arrives. The clean-up ends the message subscription; the id
 * request is not cancelled.
 */
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { RuntimeConfig } from '@zor/common/platform/config';
import { engagement } from '@zor/common/platform/engagement';
import { setBrazeDeviceId } from '@zor/common/platform/monitoring';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useEffect } from 'react';

/** Push permission, reward messages and the device id of the engagement service. */
export function useEngagement() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const options = { alert: true, sound: true, badge: false, provisional: false };
    engagement.requestPushPermission(options);
    if (operatingSystem.name === 'ios') engagement.setupNativeIOSInAppMessageUIHandler();

    const unsubscribe = engagement.subscribeToInAppMessages((message) => {
      // Only reward messages become a toast and are logged as seen here; this handler leaves the
      // rest alone.
      if (message.extras.feed_type !== 'rewards') return;
      dispatch(userActions.setMessageToast({ title: message.message, iconType: 'heart' }));
      engagement.logInAppMessageImpression(message);
    });

    engagement.getDeviceId().then(
      (deviceId) => {
        // An empty id ends like a failed request: the initialised flag is not set and monitoring
        // gets no id.
        if (!deviceId) return;
        dispatch(userActions.setIsBrazeInitialised(true));
        setBrazeDeviceId(deviceId, RuntimeConfig.sessionId);
      },
      // Without an id the service counts as not initialised.
      () => undefined,
    );
    return unsubscribe;
  }, [dispatch]);
}
