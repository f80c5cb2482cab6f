/*
 * Holds the restaurant list, the selection, the search and the order time slots, and defines the
 * actions that the restaurant sagas listen to and answer with. Request actions set a loading flag
 * or change nothing; a saga does the work and puts the matching result. The list is in name order
 * after loading and in distance order after sortStoresByDistance, so what its first entry means
 * depends on the last of these. The selected restaurant is a record of its own: reloading the list
 * replaces it only when a choice was waiting.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { sortByDistance, withDistance } from '../../domain/restaurant/distances';
import { getStoreById, getStoreTags, storesMapper } from '../../domain/restaurant/restaurants';
import type { ApiErrorResponse } from '../../domain/types/error';
import type {
  GeoPoint,
  OrderTimesDay,
  PlacePrediction,
  ServerStoreRecord,
  StoreOpenStatus,
  StoreRecord,
  StoreTag,
  TimeZoneInfo,
} from '../../domain/types/restaurant';

export interface OrderTimeSlotsState {
  /** The restaurant that these slots belong to, not the one last asked for. */
  storeId: number | null;
  /**
   * Concerns the latest request, whichever restaurant it was for.
   */
  storeOrderTimesLoading: boolean;
  /**
   * Stays through the next request and goes with the next success, which replaces the whole
   * object.
   */
  storeOrderTimeSlotsError?: ApiErrorResponse;
  storeOrderTimesTimestamp: number;
  /** Milliseconds by which the back end's clock is ahead of the device's. */
  clockAhead: number;
  storeOrderTimes: OrderTimesDay[];
  storeOrderOffset: number[];
  /**
   * The total that the back end answered with, not the value sent in the request.
   */
  storeOrderTimeBasketValue: number;
  /** Epoch milliseconds. */
  storeAsapTime: number | null;
  /**
   * Null until the first answer; asapTimeOf then treats the time as unknown.
   */
  storeTimeZoneInfo: TimeZoneInfo | null;
}

export interface StoreSearchResult {
  goolePlaceSearchResult: PlacePrediction[];
  fuzzySearchResult: StoreRecord[];
}

export interface RestaurantState {
  /** A choice that waits for the list. */
  selectedStoreId: number | null;
  selectedStore?: StoreRecord | null;
  stores: StoreRecord[];
  /**
   * Derived from the list at each load.
   */
  storeTags: StoreTag[];
  getStoresLoading: boolean;
  searchResult: StoreSearchResult;
  /** The place chosen in the search. */
  storeSearchLocation: GeoPoint | null;
  showStoreInfo: unknown;
  storeOpenTime: StoreOpenStatus;
  error?: ApiErrorResponse;
  storeOrderTimeSlots: OrderTimeSlotsState;
}

/** `version` is the build's region. */
export interface StoreSearchRequest {
  searchText: string;
  /**
   * Without it, places come without sorting by distance.
   */
  location?: GeoPoint;
  version: string;
  stores: StoreRecord[];
  apiKey: string;
  disableGoogleSearch?: boolean;
}

export interface PlaceDetailRequest {
  placeId: string;
  apiKey: string;
  version: string;
}

export type PointInRegion = GeoPoint & { version: string };

export interface OrderTimeSlotsRequest {
  storeId: number;
  basketValue: number;
}

export interface OrderTimeSlotsResult {
  storeId: number;
  orderTimes: OrderTimesDay[];
  orderOffset: number[];
  basketValue: number;
  timeZoneInfo: TimeZoneInfo;
  asapTime: number | null;
  timestamp: number;
  clockAhead?: number;
}

/**
 * Its empty slots also serve orderTimeSlotsOf as the answer for a restaurant whose slots are not
 * held.
 */
export const initialState: RestaurantState = {
  selectedStoreId: null,
  selectedStore: null,
  stores: [],
  storeTags: [],
  getStoresLoading: false,
  searchResult: { goolePlaceSearchResult: [], fuzzySearchResult: [] },
  storeSearchLocation: null,
  showStoreInfo: null,
  storeOpenTime: { isOpen: true, tradingTimeInfo: '', closingSoon: false, openingSoon: false },
  storeOrderTimeSlots: {
    storeId: null,
    storeOrderTimesLoading: false,
    storeOrderTimesTimestamp: 0,
    clockAhead: 0,
    storeOrderTimes: [],
    storeOrderOffset: [],
    storeOrderTimeBasketValue: 0,
    storeAsapTime: null,
    storeTimeZoneInfo: null,
  },
};

/**
 * Copies first, because sort works in place and would reorder the caller's array.
 */
const byName = (stores: StoreRecord[]) => [...stores].sort((a, b) => a.name.localeCompare(b.name));

const restaurantSlice = createSlice({
  name: 'store',
  initialState,
  reducers: {
    // The list
    getStores(state) {
      state.getStoresLoading = true;
    },
    getStoresSuccess(state, { payload }: PayloadAction<ServerStoreRecord[]>) {
      const stores = byName(storesMapper(payload));
      state.stores = stores;
      state.storeTags = getStoreTags(stores);
      state.getStoresLoading = false;
      state.error = undefined;
      // Compared with null, so that an id of 0 would still count as waiting.
      if (state.selectedStoreId !== null) {
        state.selectedStore = getStoreById(state.selectedStoreId, stores);
        // Cleared whether or not the id was found, so a later reload does not select again.
        state.selectedStoreId = null;
      }
    },
    handleApiFailure(state, { payload }: PayloadAction<ApiErrorResponse>) {
      // A choice left waiting would otherwise be applied by some later load, over whatever was
      // selected meanwhile.
      state.selectedStoreId = null;
      state.getStoresLoading = false;
      state.error = payload;
    },
    sortStoresByDistance(state, { payload }: PayloadAction<PointInRegion>) {
      // The region is split off so that the point holds coordinates alone.
      const { version, ...point } = payload;
      state.stores = sortByDistance(state.stores, point, version);
    },

    // The restaurant that the order is for
    setStore(state, { payload }: PayloadAction<StoreRecord>) {
      state.selectedStore = { ...payload };
    },
    cleanStore(state) {
      state.selectedStore = null;
    },
    selectStoreById(
      state,
      { payload }: PayloadAction<{ storeId: number | string; channelId?: number }>,
    ) {
      // Accepts text as well: "12" becomes 12.
      const id = Number(payload.storeId);
      // Waits even if an older list is present, since that list is about to be replaced.
      if (state.getStoresLoading) state.selectedStoreId = id;
      else state.selectedStore = getStoreById(id, state.stores);
    },
    setNearestStoreAsSelected(
      state,
      { payload }: PayloadAction<{ nearestStoreThresholdKm: number }>,
    ) {
      // The first entry is the nearest only after sortStoresByDistance; before that it is the
      // first by name.
      const nearest = state.stores.at(0);
      const threshold = payload.nearestStoreThresholdKm * 1000;
      // Distances are in metres, so 5 km is compared as 5000. A threshold of 0 means no limit. A
      // restaurant without a distance counts as infinitely far and fails every other finite
      // threshold.
      if (nearest && (threshold === 0 || (nearest.distance ?? Infinity) <= threshold)) {
        state.selectedStore = nearest;
      }
    },
    setStoreOpenTime(state, { payload }: PayloadAction<StoreOpenStatus>) {
      state.storeOpenTime = payload;
    },
    setStoreInfo(state, { payload }: PayloadAction<unknown>) {
      state.showStoreInfo = payload;
    },

    // Search
    storeSearch(_state, _: PayloadAction<StoreSearchRequest>) {},
    storeSearchSuccess(state, { payload }: PayloadAction<StoreSearchResult>) {
      state.searchResult = payload;
    },
    setStoreSearchLocation(state, { payload }: PayloadAction<GeoPoint | null>) {
      // Distances from there say nothing to the customer any more.
      if (!payload && state.storeSearchLocation) {
        // A null point strips the distances, and with them the distance order loses its sense, so
        // the list returns to name order.
        state.stores = byName(state.stores.map((store) => withDistance(store, null, '')));
      }
      state.storeSearchLocation = payload;
    },
    // Changes no state; it exists for the saga, which answers with googlePlaceDetailSearchSuccess
    // once the place is located.
    googlePlaceDetailSearch(_state, _: PayloadAction<PlaceDetailRequest>) {},
    googlePlaceDetailSearchSuccess(_state, _: PayloadAction<PointInRegion>) {},

    // Order time slots
    setStoreOrderTimeslotsAndOffset(state, _: PayloadAction<OrderTimeSlotsRequest>) {
      // Earlier slots stay readable while new ones load.
      state.storeOrderTimeSlots.storeOrderTimesLoading = true;
    },
    setStoreOrderTimeslotsAndOffsetSuccess(
      state,
      { payload }: PayloadAction<OrderTimeSlotsResult>,
    ) {
      // Replaced as a whole, so nothing of another restaurant's slots or of an earlier error is
      // left behind.
      state.storeOrderTimeSlots = {
        storeId: payload.storeId,
        storeOrderTimesLoading: false,
        storeOrderTimesTimestamp: payload.timestamp,
        clockAhead: payload.clockAhead ?? 0,
        storeOrderTimes: payload.orderTimes,
        storeOrderOffset: payload.orderOffset,
        storeOrderTimeBasketValue: payload.basketValue,
        storeAsapTime: payload.asapTime,
        storeTimeZoneInfo: payload.timeZoneInfo,
      };
    },
    setStoreOrderTimeslotsAndOffsetFailure(state, { payload }: PayloadAction<ApiErrorResponse>) {
      // Slots and their storeId stay untouched, so they still count for the restaurant they belong
      // to.
      state.storeOrderTimeSlots.storeOrderTimesLoading = false;
      state.storeOrderTimeSlots.storeOrderTimeSlotsError = payload;
    },
  },
});

export const storeActions = restaurantSlice.actions;
export const storeReducer = restaurantSlice.reducer;
