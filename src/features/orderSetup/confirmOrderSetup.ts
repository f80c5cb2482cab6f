import { AddToOrderSource, Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { cartActions } from '@zor/common/data/cart/slice';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { leaveMenu } from '@zor/common/data/order/leaveMenu';
import { basketValueSelector } from '@zor/common/data/order/selectors';
import { orderActions } from '@zor/common/data/order/slice';
import { isAsapTimeKnown, storeAsapTimeSelector } from '@zor/common/data/restaurant/selectors';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { basketMapper } from '@zor/common/domain/order/basketMapper';
import { CollectionType, getMenuChannelId } from '@zor/common/domain/order/constants';
import { isOrderTimeAsapExpired } from '@zor/common/domain/order/orderPayload';
import type { DeliveryDetails } from '@zor/common/domain/types/delivery';
import type { OrderSetupRecord } from '@zor/common/domain/types/order';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { monitoring } from '@zor/common/platform/monitoring';

import type { OrderSetupWizardState } from './wizard/wizardState';

/** Scheduled or not, a time that can't be kept any more becomes the earliest possible one. */
const stillPossibleTime = (store: AppStore, { orderTime }: OrderSetupRecord) => {
  const state = store.getState();
  return isOrderTimeAsapExpired(orderTime, true) && isAsapTimeKnown(state)
    ? storeAsapTimeSelector(state).getTime()
    : orderTime;
};

/** A past order that waited for a set-up goes into the cart. */
function addRecentOrder({ dispatch, getState }: AppStore) {
  const { dashboard, menu } = getState();
  if (!dashboard.recentOrderToAddToCart) return;
  const cartItems = basketMapper(dashboard.recentOrderToAddToCart, menu.menuStructure);
  dispatch(cartActions.addItemToCart({ cartItems, source: 'OrderSetup' }));
  AnalyticsInstance?.trackEvent(Events.AddToOrder, { source: AddToOrderSource.RECENTORDER });
  dispatch(dashboardActions.setRecentOrderToAddToCart(null));
}

export function commitOrderSetup(store: AppStore, record: OrderSetupRecord) {
  const { dispatch } = store;
  // The set-up knows no tip: the one in the open order outlives a change of the address.
  const tip = store.getState().order.getOrderResponse?.delivery?.tip;
  const delivery = record.delivery && { ...record.delivery, tip };
  const orderTime = stillPossibleTime(store, record);
  dispatch(orderActions.setupOrder({ ...record, delivery, orderTime }));
  dispatch(orderActions.confirmOrderSetup(true));
  addRecentOrder(store);
  // Last: the server order is built from all of the above.
  dispatch(orderActions.setShouldUpdateOrder(true));
}

/** Makes the wizard's restaurant the selected one, with the menu and the times for that order type. */
export function selectStoreAndFetchDataForChosenStore(
  store: AppStore,
  orderCollectionType: CollectionType,
  chosen: StoreRecord,
) {
  const { dispatch } = store;
  const state = store.getState();
  const { order, cart } = state;
  const basketValue = basketValueSelector(state);
  const channelId = getMenuChannelId(orderCollectionType);
  const isOtherMenu = channelId !== getMenuChannelId(order.orderCollectionType);

  if (isOtherMenu && cart.items.length > 0) dispatch(orderActions.setShowOrderUpdatedModal(true));
  if (isOtherMenu || state.store.selectedStore?.id !== chosen.id) leaveMenu(store);
  monitoring.addAction('Call setStore from the OrderSetup container', { store: chosen.name });
  dispatch(storeActions.setStore(chosen));
  dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId: chosen.id, basketValue }));
  dispatch(MenuActions.getMenuStructure({ channelId, storeId: chosen.id }));
}

const deliveryDetailsOf = (state: OrderSetupWizardState): DeliveryDetails => ({
  pickupAddress: state.PickupAddress,
  dropoffAddress: state.DropoffAddress,
  dropoffSuiteAndFloor: state.Apartment,
  dropoffBusinessName: state.Business,
  dropoffOption: state.DropOffOption,
  dropoffPinCodeRequired: state.DropoffPinCodeRequired,
  dropoffNotes: state.Instructions,
  deliveryDuration: state.DeliveryDuration,
});

/** The set-up that the wizard ends with; none while the pickup form lacks something. */
export const recordOfWizard = (state: OrderSetupWizardState): OrderSetupRecord | undefined =>
  state.OrderCollectionType === CollectionType.DELIVERY
    ? {
        orderCollectionType: CollectionType.DELIVERY,
        orderASAP: true,
        orderTime: null,
        delivery: deliveryDetailsOf(state),
        deliveryAddress: state.DropoffAddress,
      }
    : state.PickupDetails;
