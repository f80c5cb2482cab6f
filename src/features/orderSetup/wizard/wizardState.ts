import type { DropOffOption } from '@zor/common/domain/order/constants';
import { CollectionType } from '@zor/common/domain/order/constants';
import type {
  DeliveryAddressRecord,
  DeliveryDuration,
  PickupAddress,
} from '@zor/common/domain/types/delivery';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import type { FormChoices, OrderSetupFormData } from '../form/formData';

/** What the customer has entered so far, handed from step to step. */
export interface OrderSetupWizardState {
  OrderCollectionType?: CollectionType;
  ChosenStore?: StoreRecord;

  DropoffAddress?: DeliveryAddressRecord;
  /** The suggestions from which the address was chosen. */
  AutoCompleteResult?: DeliveryAddressRecord[];
  Apartment?: string;
  Business?: string;
  DropOffOption?: DropOffOption;
  /** Its label as shown. */
  DropOffOptionTitle?: string;
  DropoffPinCodeRequired?: boolean;
  Instructions?: string;

  DeliveryFee?: number;
  DeliveryDuration?: DeliveryDuration;
  StoreDistance?: string;
  DeliveryQuoteId?: string;
  PickupAddress?: PickupAddress;

  /** As they stand in the form, confirmed or not. */
  PickupChoices?: FormChoices;
  PickupDetails?: OrderSetupFormData;
}
