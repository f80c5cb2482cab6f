import type { OrderState } from '@zor/common/data/order/slice';

import type { FormChoices } from './formData';

/** The form starts from the set-up of before; a table counts only once it was confirmed. */
export const startChoices = ({
  orderCollectionType,
  orderASAP,
  orderTime,
  tableNumber,
  tableInit,
  userConfirmedOrderSetup,
}: OrderState): FormChoices => ({
  orderCollectionType,
  orderASAP,
  pickupTime: orderASAP ? null : (orderTime ?? null),
  ...(userConfirmedOrderSetup && tableNumber && { tableNumber, tableInit: tableInit ?? undefined }),
});
