import { useAppSelector } from '@zor/common/data/store/hooks';
import { useEffect, useState } from 'react';

import { goBack } from '../../../navigation/navigate';
import { OrderSetupGlobalState } from '../../orderSetup';

/** From the cart to the order set-up, which opens once the cart has left the stack. */
export function useOrderSetupRoad() {
  const hasOrder = useAppSelector(
    ({ cart, order }) =>
      cart.items.length > 0 || !!order.getOrderResponse?.basket.basketItems.length,
  );
  const [isAsking, setAsking] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  useEffect(() => {
    if (isLeaving) goBack();
  }, [isLeaving]);

  return {
    /** Asks whether to keep the order; without one the header opens the set-up itself. */
    navigateToOrderSetupFn: hasOrder ? () => setAsking(true) : undefined,
    isSaveOrderModalPressed: isLeaving,
    editAddress: () => {
      OrderSetupGlobalState.getInstance().editAddress = true;
      setLeaving(true);
    },
    abandonModal: {
      isVisible: isAsking,
      onClose: () => setAsking(false),
      onLeave: () => {
        setAsking(false);
        setLeaving(true);
      },
    },
  };
}
