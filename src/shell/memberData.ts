import { favouriteActions } from '@zor/common/data/favourite/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import type { AppDispatch } from '@zor/common/data/store/store';

/** After a sign-in and each time the app comes back to the front. */
export function fetchMemberData(dispatch: AppDispatch) {
  dispatch(favouriteActions.getFavourite());
  dispatch(loyaltyActions.getUserLoyalty());
  dispatch(loyaltyActions.getUserRewards());
  dispatch(orderActions.getAuthenticatedOrders());
}
