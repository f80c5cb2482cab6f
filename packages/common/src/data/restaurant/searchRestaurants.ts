/*
 * Looks up one search text among the loaded restaurants and at the place service in parallel, and
 * returns both lists side by side.
 */
import type { PlacePrediction } from '../../domain/types/restaurant';
import { googlePlaceSearch, type GooglePrediction } from './api';
import type { StoreSearchRequest, StoreSearchResult } from './slice';

const SHOWN_PLACES = 5;

const toPlace = (prediction: GooglePrediction): PlacePrediction => ({
  distance: prediction.distance_meters,
  name: prediction.structured_formatting.main_text,
  address: prediction.description,
  placeId: prediction.place_id,
});

const findPlaces = async ({ searchText, apiKey, location, version }: StoreSearchRequest) => {
  const origin = location ? `${location.latitude},${location.longitude}` : '';
  const { predictions } = await googlePlaceSearch(searchText, apiKey, origin, version);
  // Cut before sorting: the service's first five are kept, and a nearer sixth is not pulled in.
  const places = predictions.slice(0, SHOWN_PLACES).map(toPlace);
  // A place without a distance counts as 0 and so comes first.
  return location ? places.sort((a, b) => (a.distance ?? 0) - (b.distance ?? 0)) : places;
};

const findStores = async ({ searchText, stores }: StoreSearchRequest) => {
  // Loaded on the first search. Inside an async function, a failed import or a throwing match
  // becomes a rejection, which searchRestaurants catches.
  const { storeFuzzySearch } = await import('../../domain/restaurant/fuzzySearch');
  return storeFuzzySearch(searchText, stores);
};

/** Restaurants and places. When one half fails the other is still found. */
export const searchRestaurants = async (
  request: StoreSearchRequest,
): Promise<StoreSearchResult> => {
  const [fuzzySearchResult, goolePlaceSearchResult] = await Promise.all([
    findStores(request).catch(() => []),
    request.disableGoogleSearch ? [] : findPlaces(request).catch(() => []),
  ]);
  return { fuzzySearchResult, goolePlaceSearchResult };
};
