import { storeFuzzySearch } from '../../domain/restaurant/fuzzySearch';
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
  const places = predictions.slice(0, SHOWN_PLACES).map(toPlace);
  return location ? places.sort((a, b) => (a.distance ?? 0) - (b.distance ?? 0)) : places;
};

/** Restaurants and places. Without the place service the restaurants are still found. */
export const searchRestaurants = async (
  request: StoreSearchRequest,
): Promise<StoreSearchResult> => ({
  fuzzySearchResult: storeFuzzySearch(request.searchText, request.stores),
  goolePlaceSearchResult: request.disableGoogleSearch
    ? []
    : await findPlaces(request).catch(() => []),
});
