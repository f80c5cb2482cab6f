import { CollectionType, type TableServiceType } from '@zor/common/domain/order/constants';
import { useState } from 'react';

import { type FormChoices, type OrderSetupFormData, orderSetupFormData } from './formData';
import { type FormOffer, possibleOrderType } from './formOffer';

export type OrderSetupForm = ReturnType<typeof useOrderSetupForm>;

/** The customer's choices for a pickup or a table, held against what the restaurant offers now. */
export function useOrderSetupForm(
  offer: FormOffer,
  start: FormChoices,
  /** The customer has confirmed a table number, which completes the set-up. */
  confirmOrderSetup: (data: OrderSetupFormData) => void,
) {
  const [choices, setChoices] = useState(start);
  const change = (changes: Partial<FormChoices>) =>
    setChoices((current) => ({ ...current, ...changes }));

  return {
    offer,
    choices,
    ...choices,
    orderCollectionType: possibleOrderType(choices.orderCollectionType, offer),
    data: orderSetupFormData(choices, offer),

    selectOrderType: (orderCollectionType: CollectionType) =>
      change(
        orderCollectionType === CollectionType.TABLE_SERVICE
          ? { orderCollectionType }
          : { orderCollectionType, tableNumber: undefined, tableInit: undefined },
      ),
    selectAsap: () => change({ orderASAP: true, pickupTime: null }),
    selectTime: (pickupTime: number | null) => change({ orderASAP: false, pickupTime }),
    confirmTable: (tableNumber: string, tableInit?: TableServiceType) => {
      const confirmed = { ...choices, tableNumber, tableInit };
      setChoices(confirmed);
      const data = orderSetupFormData(confirmed, offer);
      if (data) confirmOrderSetup(data);
    },
  };
}
