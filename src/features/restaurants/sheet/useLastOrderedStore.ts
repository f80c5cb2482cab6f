import { useAppSelector } from '@zor/common/data/store/hooks';
import type { RootState } from '@zor/common/data/store/rootReducer';
import { useState } from 'react';

const lastOrderedStore = ({ login, order, guest }: RootState) => {
  const lastOrder = login.isAuthSuccess
    ? (order.currentOrders[0] ?? order.recentOrders[0])
    : guest.orders[0];
  return lastOrder?.store;
};

/** The restaurant of the customer's last order. A member's stays known after signing out. */
export function useLastOrderedStore() {
  const found = useAppSelector(lastOrderedStore);
  const [lastStore, setLastStore] = useState(found);
  if (found && found !== lastStore) setLastStore(found);
  return lastStore;
}
