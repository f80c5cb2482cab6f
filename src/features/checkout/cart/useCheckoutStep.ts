import { selectIsDelivery } from '@zor/common/data/order/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { type RefObject, useEffect, useState } from 'react';
import type { ScrollView } from 'react-native';

import { goBack } from '../../../navigation/navigate';
import { useGuestContact } from '../contact/useGuestContact';

/** The cart has a second step for delivery orders, on the same route. */
export function useCheckoutStep(list: RefObject<ScrollView | null>) {
  const [isShown, setShown] = useState(false);
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const isDelivery = useAppSelector(selectIsDelivery);
  const isDeliveryCheckout = isShown && isDelivery;
  const { contact, errors, change, check, forgetErrors } = useGuestContact();
  useEffect(() => {
    list.current?.scrollTo({ y: 0, animated: false });
  }, [list, isDeliveryCheckout]);

  return {
    isDeliveryCheckout,
    show: () => setShown(true),
    back: () => {
      if (!isDeliveryCheckout) return goBack();
      forgetErrors();
      setShown(false);
    },
    contact: { contact, errors, onChange: change },
    /** A delivery's guest pays from here, so the contact must be right. */
    isReadyToPay: () => {
      const isReady = !isDeliveryCheckout || isSignedIn || check();
      if (!isReady) list.current?.scrollTo({ y: 0 });
      return isReady;
    },
  };
}
