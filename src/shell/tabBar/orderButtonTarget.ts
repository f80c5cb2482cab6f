import { shouldConfirmOrderTime } from '@zor/common/domain/order/orderTime';

export interface OrderButtonSituation {
  isStoreSelected: boolean;
  isDeliveryOn: boolean;
  isLocationPermitted: boolean;
  isSetupConfirmed: boolean;
  orderInitialTime?: number | null;
  /** By the back end's clock; the device's may be wrong. */
  now?: number;
  /** The old order was dropped: a new one starts with its set-up. */
  force: boolean;
}

type OrderButtonTarget = 'Menu' | 'OrderSetup' | 'Restaurants' | 'FindRestaurantSheet';

/** Where the order button leads. */
export const orderButtonTarget = (situation: OrderButtonSituation): OrderButtonTarget => {
  const { isStoreSelected, isDeliveryOn, isSetupConfirmed, force } = situation;
  if (isDeliveryOn) return 'OrderSetup';
  if (isStoreSelected) {
    const { orderInitialTime, now } = situation;
    const isReady = isSetupConfirmed && !force && !shouldConfirmOrderTime(orderInitialTime, now);
    return isReady ? 'Menu' : 'OrderSetup';
  }
  return situation.isLocationPermitted ? 'Restaurants' : 'FindRestaurantSheet';
};
