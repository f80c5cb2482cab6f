/*
 * Follows a link to the menu of a restaurant. openMenu first records the section, category and
 * restaurant in the branch state, then either sends the customer to choose a restaurant or waits
 * for the restaurant list and hands over to openMenuOf. That one resets the order when the
 * restaurant changes, asks for the time slots, selects the restaurant and navigates.
 */
import { branchActions } from '@zor/common/data/branch/slice';
import { leaveMenu } from '@zor/common/data/order/leaveMenu';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import type { DeepLinkParams } from '@zor/common/domain/links/parseLink';
import { CollectionType } from '@zor/common/domain/order/constants';
import { checkLocationPermission } from '@zor/common/platform/location';
import { monitoring } from '@zor/common/platform/monitoring';

import { navigate } from '../../navigation/navigate';
import { isDeliveryOn } from '../flags/flagClient';
import { onceRestaurantsAreKnown } from './waitingRoads';

function openMenuOf(store: AppStore, storeId: string, whenLoaded: string) {
  const { dispatch, getState } = store;
  // Ids are numbers in the state but text in a link. Text that is no number becomes NaN, which
  // equals no id, so it counts as a change of restaurant.
  if (getState().store.selectedStore?.id !== Number(storeId)) {
    leaveMenu(store);
    // A table or an address of the restaurant before means nothing here.
    const orderCollectionType = CollectionType.PICK_UP;
    dispatch(orderActions.setupOrder({ orderCollectionType, orderASAP: true, orderTime: null }));
    dispatch(orderActions.setShouldUpdateOrder(true));
  }
  const request = { storeId: Number(storeId), basketValue: 0 };
  dispatch(storeActions.setStoreOrderTimeslotsAndOffset(request));
  monitoring.addAction(
    `Call selectStoreById from the useDeeplinkHandler hook for the Menu path when stores are ${whenLoaded}`,
    { storeId },
  );
  dispatch(storeActions.selectStoreById({ storeId }));
  dispatch(orderActions.confirmOrderSetup(true));
  navigate('Menu');
}

export async function openMenu(store: AppStore, params: DeepLinkParams) {
  const { dispatch, getState } = store;
  const { selectedStore, stores } = getState().store;
  const selectedId = isDeliveryOn() ? undefined : selectedStore?.id.toString();
  const storeId = params.storeId || selectedId;
  // Set before the restaurant is settled, so section and category are also kept when the customer
  // has to choose one first. An empty cat becomes undefined here, where Number('') would give
  // category 0.
  dispatch(
    branchActions.setBranchState({
      section: params.section || undefined,
      storeId,
      categoryId: params.cat ? Number(params.cat) : undefined,
      tableServiceError: false,
    }),
  );
  // With delivery on, the selected restaurant is no fallback, so a link without a storeId ends
  // here even if one is selected.
  if (!storeId) {
    if (isDeliveryOn() || (await checkLocationPermission())) {
      navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
    } else {
      navigate('Restaurants', {});
    }
    return;
  }
  // Taken before the wait, so the log tells how things stood when the link came in.
  const whenLoaded = stores.length ? 'already loaded' : 'not loaded';
  onceRestaurantsAreKnown(store, () => {
    if (getState().store.stores.length) openMenuOf(store, storeId, whenLoaded);
  });
}
