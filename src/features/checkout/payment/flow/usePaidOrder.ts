import type { RootState } from '@zor/common/data/store/rootReducer';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';
import { useEffect, useEffectEvent, useRef } from 'react';

import { resetNavigationToDashboard } from '../../../../navigation/navigate';
import { clearAndNavigateToOrderStatusScreen } from '../../../orders';
import { OrderSetupGlobalState } from '../../../orderSetup';
import { checkApplePayAvailability } from '../start/initBrainTree';
import { orderStatusParams } from './orderStatusParams';
import { reportPaidOrder, reportPurchase } from './reportPaidOrder';

/** Guests give their details for all but deliveries on a page of their own, and pay there. */
const wasPaidInCart = ({ login, order }: RootState) =>
  login.isAuthSuccess || order.orderCollectionType === CollectionType.DELIVERY;

/** Leads to the status of each paid order once, whatever screen is open and whoever is signed in. */
export function usePaidOrder() {
  const { dispatch, getState } = useAppStore();
  /** Only the state from before the order was closed tells what was paid. */
  const beforePayment = useRef<RootState>(undefined);
  const isPaying = useAppSelector((state) => state.checkout.loading);
  const paidId = useAppSelector(({ checkout }) =>
    checkout.paymentSuccess ? checkout.paymentResponse?.order.orderId : undefined,
  );

  const report = (paid: RootState) => {
    if (!wasPaidInCart(paid)) {
      reportPaidOrder(paid);
      return;
    }
    reportPurchase(paid);
    void checkApplePayAvailability((_, applePaySetup) => reportPaidOrder(paid, { applePaySetup }));
  };
  const follow = useEffectEvent(() => {
    const before = beforePayment.current;
    // An order of an earlier run has left nothing to tell.
    const paid = before?.order.getOrderResponse?.orderId === paidId ? before : undefined;
    if (paid) report(paid);
    resetNavigationToDashboard();
    OrderSetupGlobalState.getInstance().resetOrderSetupStates();
    const params = paid && wasPaidInCart(paid) ? orderStatusParams(paid) : undefined;
    clearAndNavigateToOrderStatusScreen(dispatch, params);
  });

  useEffect(() => {
    if (isPaying) beforePayment.current = getState();
  }, [getState, isPaying]);
  useEffect(() => {
    if (paidId) follow();
  }, [paidId]);
}
