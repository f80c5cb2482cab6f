import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { setUpOrder } from '@zor/common/data/order/setUpOrder';
import type { AppStore } from '@zor/common/data/store/store';
import { CollectionType } from '@zor/common/domain/order/constants';
import type { OrderSetupRecord } from '@zor/common/domain/types/order';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

const pickup: OrderSetupRecord = { orderCollectionType: CollectionType.PICK_UP, orderASAP: true };

/** Makes a linked restaurant the one that is ordered from. What is in the cart goes there, too. */
export function orderFrom(store: AppStore, restaurant: StoreRecord, setup = pickup) {
  const { store: restaurants, cart } = store.getState();
  const isMoved = restaurants.selectedStore?.id !== restaurant.id && cart.items.length > 0;
  // The lines of a past order waited for a set-up of the customer's own.
  store.dispatch(dashboardActions.setRecentOrderToAddToCart(null));
  setUpOrder(store, restaurant, setup);
  // Nobody has asked for it: a link may be about something else.
  if (isMoved) store.dispatch(orderActions.setShowOrderUpdatedModal(true));
}
