/*
 * Runs the side effects of the restaurant slice: loading the list, searching, locating a chosen
 * place, fetching order time slots and telling analytics which restaurant is selected or nearest.
 * Handlers answer an action by putting others, so longer flows run through the store: a located
 * place leads to a sort by distance, and the sort leads to the report of the nearest restaurant.
 * Reducers have already handled an action when its saga starts, so a handler that selects state
 * reads the updated list and selection.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { toZone } from '../../domain/time/zonedTime';
import type { StoreRecord } from '../../domain/types/restaurant';
import { StoreSearchTexts } from '../../texts';
import { AnalyticsAction } from '../analytics/slice';
import { buildErrorResponse } from '../error/buildErrorResponse';
import { createSharedRequest } from '../http/sharedRequest';
import { MenuActions, type MenuRequest } from '../menu/slice';
import { until, watchLatest } from '../store/safeWatcher';
import { StateEnum } from '../store/stateEnum';
import { stateSelector } from '../store/stateSelector';
import { getOrderTimeSlots, getStores, googlePlaceDetailSearch } from './api';
import { searchRestaurants } from './searchRestaurants';
import { nearestStoreSelector } from './selectors';
import {
  type OrderTimeSlotsRequest,
  type PlaceDetailRequest,
  type PointInRegion,
  storeActions,
  type StoreSearchRequest,
} from './slice';

const MINUTE = 60_000;
const YEAR = 365 * 24 * 60 * MINUTE;

const buildStoreError = (failure: unknown) =>
  buildErrorResponse(failure, {
    au: StoreSearchTexts.AU.noStoresErrorTitle,
    us: StoreSearchTexts.US.noStoresErrorTitle,
  });

/**
 * The success action is put inside the try, so an error thrown while the reducer maps the list
 * also ends in handleApiFailure, which takes back the loading flag.
 */
export function* handleGetStores() {
  try {
    const stores = yield* call(getStores);
    yield* put(storeActions.getStoresSuccess(stores));
  } catch (failure) {
    yield* put(storeActions.handleApiFailure(buildStoreError(failure)));
  }
}

/**
 * Needs no try: searchRestaurants turns the failure of either half into an empty list.
 */
export function* handleStoreSearch({ payload }: PayloadAction<StoreSearchRequest>) {
  const result = yield* call(searchRestaurants, payload);
  yield* put(storeActions.storeSearchSuccess(result));
}

export function* handleGooglePlaceDetailSearch({ payload }: PayloadAction<PlaceDetailRequest>) {
  // A place that cannot be located leaves the list as it is.
  const place = yield* call(() =>
    googlePlaceDetailSearch(payload.placeId, payload.apiKey).catch(() => undefined),
  );
  // Undefined after a failed request as well as for a reply without a geometry.
  const point = place?.result?.geometry?.location;
  if (!point) return;
  yield* put(
    storeActions.googlePlaceDetailSearchSuccess({
      latitude: point.lat,
      longitude: point.lng,
      version: payload.version,
    }),
  );
}

export function* handleGooglePlaceDetailSearchSuccess({ payload }: PayloadAction<PointInRegion>) {
  const { latitude, longitude } = payload;
  // Sorting comes first, so whoever sees the new search location finds the list already in its
  // order.
  yield* put(storeActions.sortStoresByDistance(payload));
  yield* put(storeActions.setStoreSearchLocation({ latitude, longitude }));
}

export function* handleGetNearestStore() {
  const { stores } = yield* select(stateSelector(StateEnum.store));
  // Without the customer's position, the one nearest to the place that was searched for.
  const nearest = (yield* select(nearestStoreSelector)) ?? stores.at(0);
  // An empty list is reported as null.
  yield* put(AnalyticsAction.setNearestStore(nearest?.name ?? null));
}

export function* handleSetStore({ payload }: PayloadAction<StoreRecord>) {
  yield* put(AnalyticsAction.setStore(payload));
}

/** A choice by its id may have waited for the list. */
export function* reportSelectedStore() {
  // After getStoresSuccess the reducer has already turned a waiting id into a record, so this
  // reads the outcome of that choice.
  const { selectedStore } = yield* select(stateSelector(StateEnum.store));
  if (selectedStore) yield* put(AnalyticsAction.setStore(selectedStore));
}

/**
 * The menu is requested by id at once and does not wait for the restaurant list.
 */
export function* handleSelectStoreById({ payload }: PayloadAction<MenuRequest>) {
  yield* put(
    MenuActions.getMenuStructure({ channelId: payload.channelId, storeId: payload.storeId }),
  );
  yield* call(reportSelectedStore);
}

export function* handleGetStoreOrderTimeslotsAndOffset(
  askForTimes: typeof getOrderTimeSlots,
  { payload: { storeId, basketValue } }: PayloadAction<OrderTimeSlotsRequest>,
) {
  try {
    // Rounding down lets repeated questions within a minute carry equal arguments: 12:34:07 and
    // 12:34:56 both send 12:34:00.
    const thisMinute = Math.floor(Date.now() / MINUTE) * MINUTE;
    const answer = yield* call(askForTimes, storeId, basketValue, thisMinute);
    const { asapTime, timeZoneInfo } = answer;
    // Positive when the back end is ahead: 12:39:00 against 12:34:00 gives 300,000. A timestamp in
    // seconds would give roughly -1.8e12, far beyond YEAR, and a missing one gives NaN, which
    // fails the comparison too; both end as 0.
    const ahead = answer.timestamp - thisMinute;
    yield* put(
      storeActions.setStoreOrderTimeslotsAndOffsetSuccess({
        storeId,
        orderTimes: answer.orderTimes,
        orderOffset: answer.orderOffset ?? [],
        basketValue: answer.orderTotal,
        timeZoneInfo,
        // Without an offset the text is the restaurant's wall clock.
        asapTime: asapTime ? toZone(asapTime, timeZoneInfo.storeTimeZone).toMillis() || null : null,
        timestamp: answer.timestamp,
        // No clock is that wrong: then the timestamp is missing, or in another unit.
        clockAhead: Math.abs(ahead) < YEAR ? ahead : 0,
      }),
    );
  } catch (failure) {
    // Ends the loading state; the slots of an earlier answer stay.
    yield* put(storeActions.setStoreOrderTimeslotsAndOffsetFailure(buildStoreError(failure)));
  }
}

export const watchGetStores = watchLatest(storeActions.getStores, handleGetStores);
export const watchStoresLoaded = watchLatest(storeActions.getStoresSuccess, reportSelectedStore);
export const watchStoreSearch = watchLatest(storeActions.storeSearch, handleStoreSearch);
export const watchGooglePlaceDetailSearch = watchLatest(
  storeActions.googlePlaceDetailSearch,
  // The customer has cleared the search, or chosen another place.
  until(storeActions.setStoreSearchLocation, handleGooglePlaceDetailSearch),
);
export const watchGooglePlaceDetailSearchSuccess = watchLatest(
  storeActions.googlePlaceDetailSearchSuccess,
  handleGooglePlaceDetailSearchSuccess,
);
export const watchSetStore = watchLatest(storeActions.setStore, handleSetStore);
export const watchSelectStoreById = watchLatest(
  storeActions.selectStoreById,
  handleSelectStoreById,
);
export const watchGetNearestStore = watchLatest(
  storeActions.sortStoresByDistance,
  handleGetNearestStore,
);
export function* watchGetStoreOrderTimeslotsAndOffset() {
  // Each screen asks when it opens, mostly for what the one before has just been told.
  const askForTimes = createSharedRequest(getOrderTimeSlots);
  // watchLatest returns a generator function, hence the call at the end, which runs it inside this
  // saga.
  yield* watchLatest(storeActions.setStoreOrderTimeslotsAndOffset, (action) =>
    handleGetStoreOrderTimeslotsAndOffset(askForTimes, action),
  )();
}

export const restaurantWatchers = [
  watchGetStores,
  watchStoresLoaded,
  watchStoreSearch,
  watchGooglePlaceDetailSearch,
  watchGooglePlaceDetailSearchSuccess,
  watchSetStore,
  watchSelectStoreById,
  watchGetNearestStore,
  watchGetStoreOrderTimeslotsAndOffset,
];
