import { largeOrderTimeSelector, setupFaultSelector } from '@zor/common/data/order/selectors';
import type { AppStore } from '@zor/common/data/store/store';

import { navigate } from '../../navigation/navigate';

/** Whether the order can be paid as it is set up; if not, the set-up opens. */
export function passesSetupGate(store: AppStore) {
  const state = store.getState();
  // Paid is what the back end can have ready, not what was asked for.
  const orderTime = largeOrderTimeSelector(state) ?? state.order.orderTime;
  if (!setupFaultSelector({ ...state, order: { ...state.order, orderTime } })) return true;
  navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
  return false;
}
