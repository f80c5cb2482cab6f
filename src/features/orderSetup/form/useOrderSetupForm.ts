import { CollectionType, type TableServiceType } from '@zor/common/domain/order/constants';
import { createOrderTypeDropdownItems } from '@zor/common/domain/order/orderLabels';
import { getRegion } from '@zor/common/domain/region';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useState } from 'react';

import {
  type FormChoices,
  formOrderType,
  type OrderSetupFormData,
  orderSetupFormData,
} from './formData';
import type { FormOffer } from './formOffer';

export type OrderSetupForm = ReturnType<typeof useOrderSetupForm>;

const { TABLE_SERVICE } = CollectionType;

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

  const asTable = { ...choices, orderCollectionType: TABLE_SERVICE };
  const isTablePossible = formOrderType(asTable, offer) === TABLE_SERVICE;
  return {
    offer,
    choices,
    ...choices,
    types: createOrderTypeDropdownItems(
      getRegion(),
      isTablePossible,
      operatingSystem.name,
      isTablePossible,
    ),
    orderCollectionType: formOrderType(choices, offer),
    data: orderSetupFormData(choices, offer),

    selectOrderType: (orderCollectionType: CollectionType) =>
      change(
        orderCollectionType === TABLE_SERVICE
          ? { orderCollectionType }
          : {
              orderCollectionType,
              tableNumber: undefined,
              tableInit: undefined,
              typedTable: undefined,
            },
      ),
    selectAsap: () => change({ orderASAP: true, pickupTime: null }),
    selectTime: (pickupTime: number | null) =>
      change({ orderASAP: false, pickupTime, isTimeMoved: false }),
    typeTable: (typedTable: string) => change({ typedTable }),
    confirmTable: (tableNumber: string, tableInit?: TableServiceType) => {
      const confirmed = { ...choices, tableNumber, tableInit, typedTable: tableNumber };
      setChoices(confirmed);
      const data = orderSetupFormData(confirmed, offer);
      if (data) confirmOrderSetup(data);
    },
  };
}
