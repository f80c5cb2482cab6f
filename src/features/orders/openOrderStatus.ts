import { orderActions } from '@zor/common/data/order/slice';
import type { AppDispatch } from '@zor/common/data/store/store';

import { navigate } from '../../navigation/navigate';
import type { OrderStatusParams } from '../../navigation/routes';

/** The status of the order followed before must not show for a moment. */
export function clearAndNavigateToOrderStatusScreen(
  dispatch: AppDispatch,
  params: OrderStatusParams = {},
) {
  dispatch(orderActions.clearOrderStatus());
  navigate('Status', params);
}
