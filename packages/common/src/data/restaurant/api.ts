/*
 * Fetches restaurants, offers and order times from the back end, and place suggestions and
 * positions from Google. Lists from the back end go through listAnswer, and incomplete entries are
 * dropped or filled in here, so that callers need not check them again.
 */
import type { StoreOffer } from '../../domain/types/config';
import type { OrderTimeSlotsResponse, ServerStoreRecord } from '../../domain/types/restaurant';
import { getConfig } from '../../platform/config';
import { httpClient, pathSegment } from '../http/httpClient';
import { listAnswer } from '../http/listAnswer';
import { transport } from '../http/transport';

export const getStores = async () => {
  const { data } = await httpClient<ServerStoreRecord[]>({ method: 'GET', url: 'store' });
  // A half-filled record must not cost the customer the other restaurants.
  return listAnswer(data).filter(({ name, timeZoneInfo }) => name && timeZoneInfo);
};

export const getStoreOffers = async () => {
  const { data } = await httpClient<StoreOffer[]>({ method: 'GET', url: 'store/offers' });
  return listAnswer(data);
};

export const getOrderTimeSlots = async (
  storeId: number,
  basketValue: number,
  timestamp: number,
) => {
  const { data } = await httpClient<OrderTimeSlotsResponse>({
    method: 'GET',
    url: `store/${pathSegment(storeId)}/ordertimeslots/${basketValue}`,
    queryParams: { timestamp: String(timestamp) },
  });
  // A day without slots gets an empty list, so { date, timeSlots: undefined } becomes { date,
  // timeSlots: [] }. Other fields of a day are not passed on.
  const orderTimes = listAnswer(data.orderTimes).map(({ date, timeSlots }) => ({
    date,
    timeSlots: timeSlots ?? [],
  }));
  // The order matters: the tidied list has to come after the spread, or the raw one would win. The
  // rest of the answer, such as its timestamp, stays as it came.
  return { ...data, orderTimes };
};

/**
 * Uses the bare transport with a full address, not the httpClient that the back end's relative
 * paths go through.
 */
const askGoogle = async <Answer>(service: string, queryParams: Record<string, string>) => {
  const url = `${getConfig().GOOGLE_PLACES_URL}/maps/api/place/${service}/json`;
  return (await transport<Answer>({ method: 'GET', url, queryParams })).data;
};

export interface GooglePrediction {
  place_id: string;
  description: string;
  /**
   * Google sends it only when the request had an origin.
   */
  distance_meters?: number;
  structured_formatting: { main_text: string };
}

/** `origin` is "latitude,longitude" or empty. */
export const googlePlaceSearch = (input: string, key: string, origin: string, country: string) =>
  askGoogle<{ predictions: GooglePrediction[] }>('autocomplete', {
    input,
    types: '(regions)',
    components: `country:${country}`,
    origin,
    key,
  });

/**
 * Asking for the geometry alone keeps the answer down to the position, the one part that is typed
 * here.
 */
export const googlePlaceDetailSearch = (placeId: string, key: string) =>
  askGoogle<{ result: { geometry: { location: { lat: number; lng: number } } } }>('details', {
    place_id: placeId,
    fields: 'geometry',
    key,
  });
