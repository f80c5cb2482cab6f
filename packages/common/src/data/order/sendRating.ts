import type { Dispatch } from '@reduxjs/toolkit';

import { orderActions } from './slice';

export const sendRating = (
  rating: number,
  brazeId: string,
  orderId: string,
  dispatch: Dispatch,
) => {
  dispatch(orderActions.rateOrder({ rating, userFeedback: '', brazeId, orderId }));
};
