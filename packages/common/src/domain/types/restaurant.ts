/** "HH:mm" texts in the restaurant's zone; both ends belong to the period. */
export interface TimePeriod {
  openTime: string;
  endTime: string;
}

/** Restaurants write `dayOfWeek` as "Monday", menus as "monday". */
export interface TradingDay {
  dayOfWeek: string;
  /** "YYYY-MM-DD" */
  date?: string;
  enabled?: boolean;
  timePeriods: TimePeriod[];
}

export interface TimeZoneInfo {
  storeTimeZone: string;
}

export interface StoreTag {
  tag: string;
}

export interface StoreSurcharge {
  surchargeDescription: string;
  /** Unix seconds. */
  startDateTimeTs?: number;
  finishDateTimeTs?: number;
}

interface StoreDetails {
  id: number;
  name: string;
  address1: string;
  address2: string;
  city: string;
  postCode: string;
  state: string;
  phone: string;
  fax: string;
  email: string;
  trafficVolume: string;
  disableStoreOrder: boolean;
  formattedStoreName: string;
  timeZoneInfo: TimeZoneInfo;
  surcharges?: StoreSurcharge[];
}

/** One restaurant as the back end sends it. */
export interface ServerStoreRecord extends StoreDetails {
  longitude?: number;
  latitude?: number;
  tradingHours?: TradingDay[];
  tags?: StoreTag[];
}

export interface StoreRecord extends StoreDetails {
  /** Decimal texts. */
  longitude?: string;
  latitude?: string;
  tradingHours: TradingDay[];
  tags: StoreTag[];
  /** Metres; this and its texts are there once the list was sorted by distance. */
  distance?: number;
  distanceText?: string;
  distanceTextShort?: string;
}

export interface StoreOpenStatus {
  isOpen: boolean;
  tradingTimeInfo?: string;
  closingSoon: boolean;
  openingSoon: boolean;
}

export interface GeoPoint {
  latitude: number;
  longitude: number;
}

export interface MapRegion {
  lat: number;
  long: number;
  latDelta: number;
  longDelta: number;
  zoom: number;
}

export interface PlacePrediction {
  /** Metres; only known when the search had an origin. */
  distance?: number;
  name: string;
  address: string;
  placeId: string;
}

export interface OrderTimesDay {
  /** "YYYY-MM-DD" in the restaurant's zone. */
  date: string;
  /** "HH:mm", ascending. */
  timeSlots: string[];
}

export interface OrderTimeSlotsResponse {
  orderTimes: OrderTimesDay[];
  orderOffset: number[];
  orderTotal: number;
  timeZoneInfo: TimeZoneInfo;
  asapTime?: string;
  timestamp: number;
}

export interface MenuOpenTime {
  isMenuOpen: boolean;
  willMenuOpenForToday: boolean;
  menuTimePeriods: TimePeriod[];
}
