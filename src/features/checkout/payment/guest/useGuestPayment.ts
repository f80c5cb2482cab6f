import { Events, LoginOrJoinSource } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

import { goBack, navigate } from '../../../../navigation/navigate';
import { orderAlerts } from '../../cart/orderAlerts';
import { useGuestContact } from '../../contact/useGuestContact';
import { passesSetupGate } from '../../setupGate';
import { useInitPayment } from '../start/useInitPayment';

/** A guest's contact and payment. What is wrong with the order itself is shown by the cart. */
export function useGuestPayment() {
  const store = useAppStore();
  const { contact, errors, change, check } = useGuestContact();
  const initPayment = useInitPayment();
  // The cart shows what is wrong, and the time and price of an order made anew.
  const isCartNeeded = useAppSelector(
    ({ order: { getOrderResponse: order, getOrderError }, checkout }) =>
      !!getOrderError || orderAlerts(order).length > 0 || (!order && !checkout.paymentSuccess),
  );
  useEffect(() => {
    if (isCartNeeded) goBack();
  }, [isCartNeeded]);

  return {
    contact: { contact, errors, onChange: change },
    isComplete: Object.values(contact).every(Boolean),
    pay: () => {
      if (check() && passesSetupGate(store)) void initPayment();
    },
    logIn: () => {
      const origin = { screen_origin: LoginOrJoinSource.GuestDetails };
      AnalyticsInstance?.trackEvent(Events.LoginOrJoin, origin);
      navigate('Login', { loginNavigatesTo: 'Order' });
    },
  };
}
