import { CustomAttribute, DeviceSource, Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { payOrderPayload } from '@zor/common/analytics/payloads/cart';
import { isPaymentAwaited, selectIsDelivery } from '@zor/common/data/order/selectors';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { RootState } from '@zor/common/data/store/rootReducer';
import { BranchEvents } from '@zor/common/domain/links/constants';
import { attribution } from '@zor/common/platform/attribution';
import { subscribeToBackButton } from '@zor/common/platform/backButton';
import { useEffect, useEffectEvent, useRef } from 'react';

import { resetNavigationToDashboard } from '../../../../navigation/navigate';
import type { OrderStatusParams } from '../../../../navigation/routes';
import { clearAndNavigateToOrderStatusScreen } from '../../../orders/openOrderStatus';
import { OrderSetupGlobalState } from '../../../orderSetup/wizard/orderSetupGlobalState';
import { newPointsAndDollars } from '../../cart/useNewPointsAndDollars';
import { checkApplePayAvailability } from '../start/applePay';

const reportPaidOrder = ({ analytics }: RootState, details = {}) =>
  AnalyticsInstance?.trackEvent(Events.PayOrder, {
    ...payOrderPayload(analytics, DeviceSource.APP),
    ...details,
  });

/** The restaurant and the purchase, for whoever brought the customer here. */
function reportPurchase({ login, store, user }: RootState) {
  void attribution.logBranchEvent('Branch Event', BranchEvents.Purchase, {
    branchId: user.profile?.branchId ?? '',
  });
  const restaurant = store.selectedStore?.name;
  if (login.isAuthSuccess && restaurant) {
    AnalyticsInstance?.setCustomAttribute(CustomAttribute.LastStoreOrdered, restaurant);
  }
}

/** What the status screen shows of the loyalty account until the server has booked the order. */
function orderStatusParams(state: RootState): OrderStatusParams {
  const balance = state.order.getOrderResponse?.loyalty;
  const { points, dollars } = newPointsAndDollars(state);
  return {
    previousScreen: 'Order',
    futureLoyalty: balance && {
      ...balance,
      actualDollarsBalance: dollars,
      actualPointsBalance: points,
    },
    futureCoffeeLoyalty: state.loyalty.coffeeLoyalty ?? undefined,
  };
}

/** Guests give their details for all but deliveries on a page of their own, and pay there. */
const wasPaidInCart = ({ login, order }: RootState) =>
  login.isAuthSuccess || selectIsDelivery({ order });

/** Enough to see the status instead of the page on which the order was paid. */
const TURNING_MS = 1000;

/** Whoever goes back at that moment means the page before, and would leave the order that is paid. */
function holdBackButton() {
  setTimeout(
    subscribeToBackButton(() => {}),
    TURNING_MS,
  );
}

/** Leads to the status of each paid order once, whatever screen is open and whoever is signed in. */
export function usePaidOrder() {
  const { dispatch, getState } = useAppStore();
  /** Only the state from before the order was closed tells what was paid. */
  const beforePayment = useRef<RootState>(undefined);
  const isPaying = useAppSelector(isPaymentAwaited);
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
    holdBackButton();
  });

  useEffect(() => {
    if (isPaying) beforePayment.current = getState();
  }, [getState, isPaying]);
  useEffect(() => {
    if (paidId) follow();
  }, [paidId]);
}
