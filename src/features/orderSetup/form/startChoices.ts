import type { RootState } from '@zor/common/data/store/rootReducer';
import {
  atClockTime,
  clockOf,
  dateOf,
  toZone,
  type ZoneName,
} from '@zor/common/domain/time/zonedTime';

import type { FormChoices } from './formData';

/** The form starts from the set-up of before; a table counts only once it was confirmed. */
export const startChoices = ({ order, store }: Pick<RootState, 'order' | 'store'>): FormChoices => {
  const { orderCollectionType, orderASAP, orderTime, tableNumber, tableInit } = order;
  return {
    orderCollectionType,
    orderASAP,
    pickupTime: orderASAP ? null : (orderTime ?? null),
    zone: store.selectedStore?.timeZoneInfo?.storeTimeZone,
    ...(order.userConfirmedOrderSetup &&
      tableNumber && { tableNumber, tableInit: tableInit ?? undefined }),
  };
};

/** Who chose noon means noon at the restaurant, also at another one. */
export const choicesInZone = (choices: FormChoices, zone: ZoneName): FormChoices => {
  const { pickupTime, zone: before } = choices;
  if (!pickupTime || !before || !zone || zone === before) return { ...choices, zone };
  const time = toZone(pickupTime, before);
  return {
    ...choices,
    zone,
    pickupTime: atClockTime(dateOf(time), clockOf(time), zone).toMillis(),
  };
};
