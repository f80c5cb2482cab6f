import { atSessionEnd } from '@zor/common/data/auth/sessionEnd';
import { branchActions } from '@zor/common/data/branch/slice';
import { useCreateUpdateOrder } from '@zor/common/data/order/orderSync';
import { useAppDispatch, useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { startLinkRead } from '@zor/common/platform/attribution/systemLinks';
import { RuntimeConfig } from '@zor/common/platform/config';
import { contentCards, engagement } from '@zor/common/platform/engagement';
import { setBrazeDeviceId } from '@zor/common/platform/monitoring';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInSecureStorage,
} from '@zor/common/platform/storage';
import { OLD_DEVICE_ID } from '@zor/common/platform/storage/oldDeviceId';
import { tagManagement } from '@zor/common/platform/tagManagement';
import { useEffect } from 'react';

import { AccountObserver } from '../../features/account/AccountObserver';
import { PaymentOutcome } from '../../features/checkout/payment/PaymentOutcome';
import { useGuestOrderHandOver } from '../../features/orders/useGuestOrderHandOver';
import { navigate, resetNavigationToDashboard } from '../../navigation/navigate';
import { fetchMemberData } from '../memberData';
import { AppDialogs } from '../observers/AppDialogs';
import { AppStateObserver } from '../observers/AppStateObserver';
import { addMenuItem } from '../observers/developerMenu';
import { MessageToastContainer } from '../observers/MessageToastContainer';
import { NetworkLostContainer } from '../observers/NetworkLostContainer';
import { sessionRestored } from './initAppData';

const LEGACY_STATE = 'persist:root';

function readDeviceId(state: string | null): string | undefined {
  if (!state) return undefined;
  try {
    const { deviceId } = JSON.parse(JSON.parse(state).device);
    return typeof deviceId === 'string' && deviceId ? deviceId : undefined;
  } catch {
    return undefined;
  }
}

/** An earlier version of the app kept its whole state. Only its device id is still of use. */
async function cleanUpLegacyState() {
  if (await getValueFromAsyncStorage(OLD_DEVICE_ID)) {
    await deleteValueFromAsyncStorage(LEGACY_STATE);
    return;
  }
  const deviceId = readDeviceId(await getValueFromAsyncStorage(LEGACY_STATE));
  if (!deviceId) return;
  await saveValueInSecureStorage(OLD_DEVICE_ID, deviceId);
  await deleteValueFromAsyncStorage(LEGACY_STATE);
}

/** Push permission, reward messages and the device id of the engagement service. */
function useEngagement() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const options = { alert: true, sound: true, badge: false, provisional: false };
    engagement.requestPushPermission(options);
    if (operatingSystem.name === 'ios') engagement.setupNativeIOSInAppMessageUIHandler();

    const unsubscribe = engagement.subscribeToInAppMessages((message) => {
      if (message.extras.feed_type !== 'rewards') return;
      dispatch(userActions.setMessageToast({ title: message.message, iconType: 'heart' }));
      engagement.logInAppMessageImpression(message);
    });

    engagement.getDeviceId().then(
      (deviceId) => {
        if (!deviceId) return;
        dispatch(userActions.setIsBrazeInitialised(true));
        setBrazeDeviceId(deviceId, RuntimeConfig.sessionId);
      },
      // Without an id the service counts as not initialised.
      () => undefined,
    );
    return unsubscribe;
  }, [dispatch]);
  // The cards of one member must not be handed to the next.
  useEffect(() => atSessionEnd(() => contentCards.send([])), []);
}

/** Keeps the outside services and the member's data in step with who is signed in. */
function useSignInRules() {
  const { dispatch, getState } = useAppStore();
  const { isAuthSuccess, isShowLogin } = useAppSelector((state) => state.login);
  // The member, whatever their tokens: these are renewed from time to time.
  const cardNumber = useAppSelector((state) => state.login.currentUser?.cardNumber);
  const profile = useAppSelector((state) => state.user.profile);
  const currentSocialUser = useAppSelector((state) => state.social.currentSocialUser);
  // Some sign-ins are answered without it; the profile then brings it.
  const brazeId = useAppSelector(
    ({ login, user }) =>
      login.isAuthSuccess && (login.currentUser?.brazeId || user.profile?.brazeId),
  );

  useEffect(() => {
    if (brazeId) engagement.changeUser(brazeId);
  }, [brazeId]);

  useEffect(() => {
    const { currentUser } = getState().login;
    if (!isAuthSuccess || !currentUser) {
      tagManagement.addData({ logged_in: false, customer_id: null }, 'forever');
      return;
    }
    tagManagement.addData({ logged_in: true }, 'forever');
    fetchMemberData(dispatch);
  }, [dispatch, getState, isAuthSuccess, cardNumber, currentSocialUser]);

  useEffect(() => {
    if (profile) tagManagement.addData({ customer_id: profile.id }, 'forever');
  }, [profile]);

  useEffect(() => {
    if (!isShowLogin) return;
    const openSignIn = () => {
      dispatch(branchActions.clearPendingAction());
      // One step back from the sign-in must not lead to a screen of the member before.
      resetNavigationToDashboard();
      navigate('Login', { loginNavigatesTo: 'Home' });
    };
    // The link that the app was opened with would cover the sign-in, so it is followed before.
    void sessionRestored.then(startLinkRead).then(openSignIn);
  }, [dispatch, isShowLogin]);
}

const triggerCrash = () => {
  throw new Error('Trigger a new error to check crash logs');
};

/** Keeps what belongs to no screen running. */
export function BaseContainer() {
  const store = useAppStore();
  useCreateUpdateOrder(store);
  useEffect(() => void cleanUpLegacyState(), []);
  useEffect(() => addMenuItem('Trigger Crash', triggerCrash), []);
  useEngagement();
  useSignInRules();
  useGuestOrderHandOver();

  return (
    <>
      <AppStateObserver />
      <AccountObserver />
      <NetworkLostContainer />
      <MessageToastContainer />
      <AppDialogs />
      <PaymentOutcome />
    </>
  );
}
