import { type RouteProp, useRoute } from '@react-navigation/native';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { OrderFinalisationStatusType } from '@zor/common/domain/order/constants';
import type { UserLoyalty } from '@zor/common/domain/types/loyalty';
import type { OrderStatusResponse } from '@zor/common/domain/types/order';
import { useEffect, useEffectEvent, useState } from 'react';

import type { StackRoutes } from '../../../navigation/routes';

/** The back end books the points a moment after the kitchen has taken the order. */
const BOOKING_MS = 5000;

const unbooked: OrderStatusResponse['orderFinalisationStatus'][] = [
  OrderFinalisationStatusType.CREATED,
  OrderFinalisationStatusType.RECEIVED,
];

/** The member's balance: as the cart has worked it out, until the back end has booked the order. */
export function useLoyaltyAfterOrder(status: OrderStatusResponse | null) {
  const { dispatch, getState } = useAppStore();
  const { params } = useRoute<RouteProp<StackRoutes, 'Status'>>();
  const { loyalty, coffeeLoyalty } = useAppSelector((state) => state.loyalty);
  const [isBooked, setBooked] = useState(false);
  const [known, setKnown] = useState<{ balance: UserLoyalty | null; isBooked: boolean }>({
    balance: null,
    isBooked: false,
  });
  if (loyalty && loyalty !== known.balance) setKnown({ balance: loyalty, isBooked });

  const refresh = useEffectEvent(() => {
    const isSignedIn = () => getState().login.isAuthSuccess;
    if (isSignedIn() && params?.futureLoyalty) {
      dispatch(loyaltyActions.setUserLoyaltyToState(null));
    }
    // Not cancelled: the home screen shows the balance too.
    setTimeout(() => {
      if (isSignedIn()) dispatch(loyaltyActions.getUserLoyalty());
      setBooked(true);
    }, BOOKING_MS);
  });
  const isTaken = !!status && !unbooked.includes(status.orderFinalisationStatus);
  useEffect(() => {
    if (isTaken) refresh();
  }, [isTaken]);

  const isEstimated = !known.isBooked;
  return {
    loyalty: (isEstimated && params?.futureLoyalty) || known.balance,
    coffeeLoyalty: (isEstimated && params?.futureCoffeeLoyalty) || coffeeLoyalty,
  };
}
