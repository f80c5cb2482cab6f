import type { DropOffOption } from '../order/constants';

/** As the address service answers it; the app passes it on whole. */
export interface DeliveryAddressRecord {
  googlePlaceId?: string;
  fullAddress?: string;
  addressLine1?: string;
  addressLine2?: string;
  suiteAndFloor?: string;
  name?: string;
  city?: string;
  state?: string;
  postCode?: string;
  country?: string;
  latitude?: number;
  longitude?: number;
}

export interface DeliveryDuration {
  min?: number;
  max?: number;
}

/** The delivering restaurant's address; the app never reads its fields. */
export type PickupAddress = Record<string, unknown>;

export interface DeliveryDetails {
  pickupAddress?: PickupAddress;
  dropoffAddress?: DeliveryAddressRecord;
  dropoffSuiteAndFloor?: string;
  dropoffBusinessName?: string;
  dropoffOption?: DropOffOption;
  dropoffPinCodeRequired?: boolean;
  dropoffNotes?: string;
  deliveryDuration?: DeliveryDuration;

  // Added by the server once it has priced the order.
  quoteId?: string;
  fee?: number;
  tip?: number;
  trackingUrl?: string;
  trackingUrlExpiresAt?: string;
}

/** A restaurant that can deliver to an address. */
export interface DeliveryStoreResult<Store = unknown> {
  id: number;
  deliveryFee?: number;
  deliveryDuration?: DeliveryDuration;
  distance?: string;
  quoteId?: string;
  address?: PickupAddress;
  /** Added by the app. */
  store?: Store;
}
