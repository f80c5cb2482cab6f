import type { Dispatch } from '@reduxjs/toolkit';

import { abortOrderSync } from './api';
import { orderActions } from './slice';

/** The next change of the cart makes a new server order; a late answer must not bring the old one back. */
export const dropServerOrder = (dispatch: Dispatch) => {
  abortOrderSync();
  dispatch(orderActions.forgetOpenOrder());
};
