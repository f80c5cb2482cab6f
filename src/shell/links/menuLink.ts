/*
 * Opens the menu of the restaurant named in a link, or of the selected one. openMenu notes the
 * link in the branch state and waits for the restaurants; openMenuOf then keeps the order, starts
 * one or asks for its set-up. Without a known restaurant the customer is sent to choose one.
 */
import { branchActions } from '@zor/common/data/branch/slice';
import { setUpOrder } from '@zor/common/data/order/setUpOrder';
import type { AppStore } from '@zor/common/data/store/store';
import type { DeepLinkParams } from '@zor/common/domain/links/parseLink';
import { CollectionType } from '@zor/common/domain/order/constants';
import { getStoreById } from '@zor/common/domain/restaurant/restaurants';
import { checkLocationPermission } from '@zor/common/platform/location';
import { monitoring } from '@zor/common/platform/monitoring';

import { navigate } from '../../navigation/navigate';
import { isDeliveryOn } from '../flags/flagClient';
import { orderFrom } from './orderFrom';
import { onceRestaurantsAreKnown } from './waitingLinks';

/** Which one is still to be said. */
const atSomeTable = {
  orderCollectionType: CollectionType.TABLE_SERVICE,
  orderASAP: true,
  tableNumber: '',
};

async function openRestaurantChoice() {
  // The permission is looked up only when delivery is off.
  if (isDeliveryOn() || (await checkLocationPermission())) {
    navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
  } else {
    navigate('Restaurants', {});
  }
}

function openMenuOf(
  store: AppStore,
  { storeId, tableNumber, isOwnAddress }: DeepLinkParams,
  whenLoaded: string,
) {
  const { order, store: restaurants } = store.getState();
  const restaurant = getStoreById(Number(storeId), restaurants.stores);
  monitoring.addAction(
    `Call selectStoreById from the useDeeplinkHandler hook for the Menu path when stores are ${whenLoaded}`,
    { storeId },
  );
  if (!restaurant) return openRestaurantChoice();
  // Both must hold: a confirmed order at restaurant 5 does not count for a link to 12.
  const isSetUp = order.userConfirmedOrderSetup && restaurants.selectedStore?.id === restaurant.id;
  // Only an empty tableNumber counts; a missing one is undefined and leads to the default set-up.
  const isForTable = tableNumber === '';
  if (!isSetUp && (isOwnAddress || isForTable)) {
    setUpOrder(store, restaurant, isForTable ? atSomeTable : undefined);
    navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
    return;
  }
  // An order that is set up there stays what it is, a delivery too.
  if (!isSetUp) orderFrom(store, restaurant);
  navigate('Menu');
}

export async function openMenu(store: AppStore, params: DeepLinkParams) {
  const { dispatch, getState } = store;
  const { selectedStore, stores } = getState().store;
  // With delivery on, a link without storeId goes to the set-up even if a restaurant is selected.
  const selectedId = isDeliveryOn() ? undefined : selectedStore?.id.toString();
  const storeId = params.storeId || selectedId;
  // Written before any waiting, so an earlier table error is gone at once.
  dispatch(
    branchActions.setBranchState({
      section: params.section || undefined,
      storeId,
      categoryId: params.cat ? Number(params.cat) : undefined,
      tableServiceError: false,
    }),
  );
  if (!storeId) {
    await openRestaurantChoice();
    return;
  }
  // Taken before the wait, since the list is filled by the time it is logged.
  const whenLoaded = stores.length ? 'already loaded' : 'not loaded';
  onceRestaurantsAreKnown(store, () => {
    // With an empty list nothing opens, whereas an unknown id in a loaded list leads to the
    // restaurant choice.
    if (getState().store.stores.length) openMenuOf(store, { ...params, storeId }, whenLoaded);
  });
}
