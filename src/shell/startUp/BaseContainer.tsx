import { registerUnauthorizedInterceptor } from '@zor/common/data/http/tokenRefresh';
import { useCreateUpdateOrder } from '@zor/common/data/order/orderSync';
import { useAppStore } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

import { AccountObserver } from '../../features/account/AccountObserver';
import { PaymentOutcome } from '../../features/checkout/payment/PaymentOutcome';
import { AppStateObserver } from '../observers/AppStateObserver';
import { addMenuItem } from '../observers/developerMenu';
import { MemberDialogsContainer } from '../observers/MemberDialogsContainer';
import { MessageToastContainer } from '../observers/MessageToastContainer';
import { NetworkLostContainer } from '../observers/NetworkLostContainer';
import { initAppData } from './initAppData';
import { cleanUpLegacyState } from './legacyState';
import { useEngagement } from './useEngagement';
import { useSignInRules } from './useSignInRules';

const triggerCrash = () => {
  throw new Error('Trigger a new error to check crash logs');
};

/** Starts the app's data and keeps what belongs to no screen running. */
export function BaseContainer() {
  const store = useAppStore();
  useCreateUpdateOrder(store);
  useEffect(() => {
    // It must stand before the first request with a token.
    const removeInterceptor = registerUnauthorizedInterceptor(store.dispatch);
    void initAppData(store);
    cleanUpLegacyState();
    return removeInterceptor;
  }, [store]);
  useEffect(() => addMenuItem('Trigger Crash', triggerCrash), []);
  useEngagement();
  useSignInRules();

  return (
    <>
      <AppStateObserver />
      <AccountObserver />
      <NetworkLostContainer />
      <MessageToastContainer />
      <MemberDialogsContainer />
      <PaymentOutcome />
    </>
  );
}
