/*
 * Works with places: distances, delivery fees and the addresses that customers can choose. The
 * addresses are not stored but derived from the restaurants that have coordinates, so the same
 * restaurant gives the same address each time. Searches by position go through nearest, which
 * limits by distance and sorts. positionOf goes the other way, from an address to its coordinates.
 */
import type { Address } from './order';
import type { Restaurant } from './openingHours';
import { toCents } from './money';
import type { Region } from './totals';

export interface Position {
  latitude: number;
  longitude: number;
}

/** The place of some restaurants is unknown. */
export const isOnMap = <Place extends Partial<Position>>(place: Place): place is Place & Position =>
  place.latitude !== undefined && place.longitude !== undefined;

/**
 * Both limits are in kilometres: how far a restaurant delivers, and how far a position may lie
 * from an address that is found for it.
 */
const DELIVERY_KM = 15;
const GEOCODE_KM = 50;

/**
 * The haversine formula, which gives the distance over the surface of a sphere and ignores roads.
 * One degree of latitude comes to about 111 km.
 */
export function kilometresBetween(a: Position, b: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const [latitude, longitude] = [a.latitude - b.latitude, a.longitude - b.longitude].map(radians);
  const h =
    Math.sin(latitude / 2) ** 2 +
    Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * Math.sin(longitude / 2) ** 2;
  // 6371 is the mean radius of the Earth in kilometres.
  return 2 * 6371 * Math.asin(Math.sqrt(h));
}

/**
 * A mile is 1.609344 km, so 5 km reads as 3.1 mi in the US.
 */
export const distanceText = (kilometres: number, region: Region) =>
  region === 'US' ? `${(kilometres / 1.609344).toFixed(1)} mi` : `${kilometres.toFixed(1)} km`;

/** Every restaurant lends its town one address to deliver to. */
export function addressNear(restaurant: Restaurant & Position, region: Region) {
  const { id, city, state, postCode } = restaurant;
  // Depends on the id alone, so a given address either always has a building name and floor or
  // never has.
  const inBuilding = id % 3 === 0;
  return {
    googlePlaceId: `addr-${id}`,
    fullAddress: `${id} Station St, ${city} ${state} ${postCode}`,
    addressLine1: `${id} Station St`,
    addressLine2: '',
    ...(inBuilding && { suiteAndFloor: 'Level 2', name: `${city} House` }),
    city,
    state,
    postCode,
    country: region === 'AU' ? 'Australia' : 'United States',
    latitude: Number((restaurant.latitude + 0.01).toFixed(4)),
    longitude: Number((restaurant.longitude + 0.01).toFixed(4)),
  };
}

export const addresses = (restaurants: Restaurant[], region: Region) =>
  restaurants.filter(isOnMap).map((restaurant) => addressNear(restaurant, region));

/**
 * The limit itself still counts as within. The distance is returned with each place, so callers
 * need not work it out again.
 */
function nearest<Place extends Position>(places: Place[], to: Position, within: number) {
  return places
    .map((place) => ({ place, kilometres: kilometresBetween(place, to) }))
    .filter(({ kilometres }) => kilometres <= within)
    .sort((a, b) => a.kilometres - b.kilometres);
}

/**
 * Gives null when no address lies within the limit.
 */
export const addressAt = (restaurants: Restaurant[], region: Region, position: Position) =>
  nearest(addresses(restaurants, region), position, GEOCODE_KM)[0]?.place ?? null;

export const deliveringRestaurants = (restaurants: Restaurant[], to: Position) =>
  nearest(restaurants.filter(isOnMap), to, DELIVERY_KM).slice(0, 5);

/**
 * The base fee covers distances below 3 km, and each further full kilometre adds 0.50. For 7.4 km
 * that is 4.99 + 0.5 * (7 - 2) = 7.49.
 */
export const deliveryFee = (kilometres: number): number =>
  toCents(4.99 + 0.5 * Math.max(0, Math.floor(kilometres) - 2));

/** Where an address lies. Any of its fields may be missing. */
export function positionOf(
  address: Address | undefined,
  restaurants: Restaurant[],
  region: Region,
): Position | undefined {
  // Compares with null instead of testing for truth, because 0 is a valid coordinate.
  if (address?.latitude != null && address.longitude != null) {
    return { latitude: address.latitude, longitude: address.longitude };
  }
  // One matching field is enough. An address that is not among the derived ones has no position,
  // and callers must handle undefined.
  return addresses(restaurants, region).find(
    (known) =>
      known.googlePlaceId === address?.googlePlaceId || known.fullAddress === address?.fullAddress,
  );
}

export const streetAddress = ({ address1, city, state, postCode }: Restaurant) => ({
  streetAddress: address1,
  city,
  state,
  postcode: postCode,
});
