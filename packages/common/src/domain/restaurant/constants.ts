export const StateAU = {
  ACT: 'ACT',
  NT: 'NT',
  NSW: 'NSW',
  QLD: 'QLD',
  SA: 'SA',
  VIC: 'VIC',
  WA: 'WA',
} as const;

/** The states of the US restaurants are taken as the back end names them. */
export const StateUS = {} as const;

/** Weekdays as the restaurants' trading hours write them. */
export const StoreDays = {
  Monday: 'Monday',
  Tuesday: 'Tuesday',
  Wednesday: 'Wednesday',
  Thursday: 'Thursday',
  Friday: 'Friday',
  Saturday: 'Saturday',
  Sunday: 'Sunday',
} as const;

export const RestaurantsViewType = { LIST: 'LIST', MAP: 'MAP' } as const;
export type RestaurantsViewType = (typeof RestaurantsViewType)[keyof typeof RestaurantsViewType];

/** Kinds of rows in the finder's result list: a place suggestion or a restaurant. */
export const ResultListItemType = {
  GOOGLE_PLACE: 'GOOGLE_PLACE',
  FUZZY_SEARCH: 'FUZZY_SEARCH',
} as const;
export type ResultListItemType = (typeof ResultListItemType)[keyof typeof ResultListItemType];

export const StoreTagLabel = {
  BREAKFAST: 'breakfast',
  DRIVE_THRU: 'drive thru',
  OPEN_NOW: 'open now',
  PICKUP: 'pickup',
  TABLE_SERVICE: 'table service',
  WHEELCHAIR_ACCESSIBLE: 'wheelchair accessible',
  LIQUOR: 'liquor',
  COFFEE: 'coffee',
} as const;
export type StoreTagLabel = (typeof StoreTagLabel)[keyof typeof StoreTagLabel];

export const StoresTestingId = {
  toggleViewBtn: 'TOGGLE_STORES_VIEW_BUTTON',
  listViewIcon: 'LIST_VIEW_ICON',
  mapViewIcon: 'MAP_VIEW_ICON',
  storesMapContainer: 'STORES_MAP_CONTAINER',
  mapPin: 'MAP_STORE_PIN',
  moreInfoBtn: 'STORE_MORE_INFO_BUTTON',
  myLocationButtonWrapper: 'MY_LOCATION_BUTTON_WRAPPER',
  basicDetailsBlackButton: 'STORE_BASIC_DETAILS_BLACK_BUTTON',
  detailsPopup: 'STORE_DETAILS_MAP_POPUP',
  detailsModal: 'STORE_DETAILS_MODAL',
  shareStoreButton: 'SHARE_STORE_BUTTON',
} as const;

export const DEFAULT_STATE_ORDER_AU = ['NSW', 'QLD', 'VIC', 'WA', 'SA', 'ACT', 'NT'];

/** In the US, a state with this many restaurants or fewer announces that more are to come. */
export const STAY_TUNE_THRESHOLD = 3;

/** Milliseconds between two requests for the order time slots. */
export const ORDER_TIME_TIMER_DELAY = 60_000;

/** The map warns once when the nearest restaurant is farther away: metres. */
export const DISTANCETHRESHOLD_AU = 50_000;
/** As above, in miles. */
export const DISTANCETHRESHOLD_US = 50;
