import type { RootState } from '@zor/common/data/store/rootReducer';

import type { OrderStatusParams } from '../../../../navigation/routes';
import { newPointsAndDollars } from '../../cart/useNewPointsAndDollars';

/** What the status screen shows of the loyalty account until the server has booked the order. */
export function orderStatusParams(state: RootState): OrderStatusParams {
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
