import type { Dispatch } from '@reduxjs/toolkit';

import { DELAYED_ORDER_SECONDS } from '../../domain/order/constants';
import { orderActions } from './slice';

/** Whether the order has moved late enough to tell the customer, which is then noted in the store. */
export const hasOrderTimeShifted = (
  dispatch: Dispatch,
  previousTime: number | null | undefined,
  newTime: number | null | undefined,
) => {
  if (!previousTime || !newTime || newTime - previousTime < DELAYED_ORDER_SECONDS) return false;
  dispatch(orderActions.setIgnoreTimeChange(true));
  return true;
};
