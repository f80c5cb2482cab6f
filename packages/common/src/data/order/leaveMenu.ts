import type { AppStore } from '../store/store';
import { MenuActions } from '../menu/slice';
import { dropServerOrder } from './dropServerOrder';

/**
 * For an order that is to come from another menu; the cart stays. Nothing is sent before the new menu
 * is there, so no order is made from the one of before.
 */
export const leaveMenu = ({ dispatch, getState }: AppStore) => {
  dispatch(MenuActions.resetMenuStructure());
  const { getOrderResponse, getOrderLoading } = getState().order;
  if (getOrderResponse || getOrderLoading) dropServerOrder(dispatch);
};
