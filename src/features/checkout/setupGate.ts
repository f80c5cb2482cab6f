import { setupFaultSelector } from '@zor/common/data/order/selectors';
import type { AppStore } from '@zor/common/data/store/store';

import { navigate } from '../../navigation/navigate';

/** Whether the order can be paid as it is set up; if not, the set-up opens. */
export function passesSetupGate(store: AppStore) {
  if (!setupFaultSelector(store.getState())) return true;
  navigate('OrderSetup', { confirmNavigatesTo: 'Order' });
  return false;
}
