/*
 * Turns the outcome of the order set-up into store changes. The order is set up first, then a past
 * order that was waiting for it is added to the cart. The two mappers at the end prepare the
 * wizard's state for this: deliverySetupOf wraps the details from deliveryDetailsOf into the
 * record that a commit takes.
 */
import { AddToOrderSource, Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { cartActions } from '@zor/common/data/cart/slice';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { setUpOrder } from '@zor/common/data/order/setUpOrder';
import type { AppStore } from '@zor/common/data/store/store';
import { basketMapper } from '@zor/common/domain/order/basketMapper';
import { CollectionType } from '@zor/common/domain/order/constants';
import type { DeliveryDetails } from '@zor/common/domain/types/delivery';
import type { OrderSetupRecord } from '@zor/common/domain/types/order';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import type { OrderSetupWizardState } from './wizard/wizardState';

/** A past order that waited for a set-up goes into the cart. */
function addRecentOrder({ dispatch, getState }: AppStore) {
  const { dashboard, menu } = getState();
  // Only a missing list stops here; an empty one is truthy and goes on.
  if (!dashboard.recentOrderToAddToCart) return;
  const cartItems = basketMapper(dashboard.recentOrderToAddToCart, menu.menuStructure);
  dispatch(cartActions.addItemToCart({ cartItems, source: 'OrderSetup' }));
  AnalyticsInstance?.trackEvent(Events.AddToOrder, { source: AddToOrderSource.RECENTORDER });
  // Clearing the list is what keeps the next commit from adding the same items again.
  dispatch(dashboardActions.setRecentOrderToAddToCart(null));
}

export function commitOrderSetup(
  store: AppStore,
  restaurant: StoreRecord,
  record: OrderSetupRecord,
) {
  // This comes first, as addRecentOrder reads the state afresh and should see the restaurant and
  // order just set up.
  setUpOrder(store, restaurant, record);
  addRecentOrder(store);
}

/**
 * Only these fields reach the order; others in the wizard's state, such as ChosenStore, are left
 * behind.
 */
export const deliveryDetailsOf = (state: OrderSetupWizardState): DeliveryDetails => ({
  pickupAddress: state.PickupAddress,
  dropoffAddress: state.DropoffAddress,
  dropoffSuiteAndFloor: state.Apartment,
  dropoffBusinessName: state.Business,
  dropoffOption: state.DropOffOption,
  dropoffPinCodeRequired: state.DropoffPinCodeRequired,
  dropoffNotes: state.Instructions,
  deliveryDuration: state.DeliveryDuration,
});

/**
 * A delivery is always as soon as possible, hence no time. The address is stored twice, inside the
 * details and beside them.
 */
export const deliverySetupOf = (state: OrderSetupWizardState): OrderSetupRecord => ({
  orderCollectionType: CollectionType.DELIVERY,
  orderASAP: true,
  orderTime: null,
  delivery: deliveryDetailsOf(state),
  deliveryAddress: state.DropoffAddress,
});
