/*
 * Talks to the delivery endpoints: address suggestions, address details, the address at a point,
 * and the restaurants that deliver to an address. The requests share `ask`, which goes to
 * `transport` directly and returns the bare data. The restaurant search takes two steps, first the
 * list of results and then one store request for each of them.
 */
import { storesMapper } from '../../domain/restaurant/restaurants';
import type { DeliveryAddressRecord, DeliveryStoreResult } from '../../domain/types/delivery';
import type { GeoPoint, ServerStoreRecord, StoreRecord } from '../../domain/types/restaurant';
import { RuntimeConfig } from '../../platform/config';
import { listAnswer } from '../http/listAnswer';
import { recordAnswer } from '../http/recordAnswer';
import { transport } from '../http/transport';

/** These requests carry neither the app's headers nor the customer's token. Empty values stay out. */
const ask = async <Answer>(
  path: string,
  query: Record<string, string | number | undefined> = {},
) => {
  const { data } = await transport<Answer>({
    method: 'GET',
    url: `${RuntimeConfig.api.host}/${path}`,
    queryParams: Object.fromEntries(Object.entries(query).filter(([, value]) => value)),
    skipsTokenRefresh: true,
  });
  return data;
};

/** The token joins the suggestions for one address and its details into one session. */
export const getAddressAutocomplete = async (address: string, sessionToken: string) =>
  listAnswer(
    await ask<DeliveryAddressRecord[]>('deliveries/addresses/autocomplete', {
      address,
      session_token: sessionToken,
      suggestions_only: 'true',
    }),
  );

/**
 * An undefined `googlePlaceId` is dropped by `ask` and does not reach the query as text.
 */
export const getAddressDetails = async (googlePlaceId: string | undefined, sessionToken: string) =>
  recordAnswer(
    await ask<DeliveryAddressRecord>('deliveries/addresses/details', {
      google_place_id: googlePlaceId,
      session_token: sessionToken,
    }),
  );

/** Nothing when no address is near. */
export const getAddressFromCoordinates = ({ latitude, longitude }: GeoPoint) =>
  ask<DeliveryAddressRecord | undefined>('deliveries/addresses/geocode', { latitude, longitude });

/**
 * The intersection makes `store` a required field, so callers read `store.name` without a check.
 */
export type DeliveringRestaurant = DeliveryStoreResult<StoreRecord> & { store: StoreRecord };

/** The restaurants that deliver to an address, each with its record; without one it stays out. */
export const getDeliveringRestaurants = async (
  address: DeliveryAddressRecord,
): Promise<DeliveringRestaurant[]> => {
  // At this step a result has an id but no store record yet, hence the `never`.
  const results = listAnswer(
    await ask<DeliveryStoreResult<never>[]>('deliveries/stores', {
      full_address: address.fullAddress,
      address_line_1: address.addressLine1,
      address_line_2: address.addressLine2,
      suite_and_floor: address.suiteAndFloor,
      name: address.name,
      city: address.city,
      state: address.state,
      post_code: address.postCode,
      country: address.country,
      latitude: address.latitude,
      longitude: address.longitude,
      google_place_id: address.googlePlaceId,
    }),
  );
  // `allSettled` waits for every request and does not reject, so one failed record can't discard
  // the others, as it would with `Promise.all`. The answers keep the order of `results`.
  const answers = await Promise.allSettled(
    results.map(async (result) => {
      // A throw here, from the request or from reading its answer, rejects this one entry only.
      const record = recordAnswer(await ask<ServerStoreRecord>(`store/${result.id}`));
      // The mapper works on lists, so the single record is wrapped and its first entry taken out.
      return { ...result, store: storesMapper([record])[0] };
    }),
  );
  const failures = answers.flatMap((answer) =>
    answer.status === 'rejected' ? [answer.reason] : [],
  );
  const found = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
  // Of three results with one failure, two restaurants are returned; with three failures the first
  // reason is thrown. An empty result list has no failures either and gives an empty list.
  if (failures.length > 0 && found.length === 0) throw failures[0];
  return found;
};
