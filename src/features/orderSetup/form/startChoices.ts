import type { RootState } from '@zor/common/data/store/rootReducer';
import { atClockTime, clockOf, dateOf, toZone } from '@zor/common/domain/time/zonedTime';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import type { FormChoices } from './formData';

/** The form starts from the set-up of before; a table's number counts only once confirmed. */
export const startChoices = ({ order, store }: Pick<RootState, 'order' | 'store'>): FormChoices => {
  const { orderCollectionType, orderASAP, orderTime, tableNumber, tableInit } = order;
  return {
    restaurant: store.selectedStore,
    orderCollectionType,
    orderASAP,
    pickupTime: orderASAP ? null : (orderTime ?? null),
    isTimeMoved: !order.chosenTime,
    ...((order.userConfirmedOrderSetup || !tableNumber) && {
      tableNumber: tableNumber ?? undefined,
      tableInit: tableInit ?? undefined,
    }),
  };
};

/**
 * What goes along to a restaurant: all to the same one, to another one the order type and a time that
 * the customer chose. Who chose noon means noon there.
 */
export const choicesAt = (restaurant: StoreRecord, choices: FormChoices): FormChoices => {
  const { restaurant: before, orderCollectionType, pickupTime, isTimeMoved } = choices;
  if (before?.id === restaurant.id) return choices;
  const asap = { restaurant, orderCollectionType, orderASAP: true, pickupTime: null };
  if (!pickupTime || isTimeMoved) return asap;
  const time = toZone(pickupTime, before?.timeZoneInfo?.storeTimeZone);
  const there = atClockTime(dateOf(time), clockOf(time), restaurant.timeZoneInfo?.storeTimeZone);
  return { ...asap, orderASAP: false, pickupTime: there.toMillis() };
};
