import type { MenuCategory, MenuProduct, MultiPart } from './menu';

export const DashboardSection = {
  CURRENT_ORDERS: 'Current Orders',
  RECENT_ORDERS: 'Recent Orders',
  REWARDS: 'Rewards',
  FAVOURITES: 'Favourites',
  PROMOTIONS: 'Promotions',
} as const;
export type DashboardSection = (typeof DashboardSection)[keyof typeof DashboardSection];

export interface DashboardWidgetConfig {
  id: number;
  /** A `DashboardSection`; other names show nothing. */
  componentName: string;
  displayOrder: number;
  /** 0 everywhere, 1 phones, 2 web. */
  channeltype: number;
  isVisible: boolean;
}

export interface MobileAppVersion {
  minAndroidBuildNumber?: number;
  miniOSBuildNumber?: number;
  header?: string;
  message?: string;
  buttonName?: string;
  playStoreLink?: string;
  appStoreLink?: string;
}

export interface ReferAFriendConfig {
  description?: string;
  rewardDescription?: string;
  expiryDate?: string;
  stepsTitle?: string;
  steps?: string[];
  shareButtonTitle?: string;
  shareMessage?: string;
  termsConditionsTitle?: string;
  termsConditionsUrl?: string;
}

export interface MobileAppConfig {
  dashboard: DashboardWidgetConfig[];
  enableRequestCutlery?: boolean;
  mobileAppVersion?: MobileAppVersion;
  showNutritionalInformation?: boolean;
  nutritionUrl?: string;
  termsAndConditions?: string;
  privacyPolicy?: string;
  zendeskSupportFormUrl?: string;
  referAFriend?: ReferAFriendConfig;
}

export const UpsellType = { INCART: 'INCART', PRECART: 'PRECART' } as const;
export type UpsellType = (typeof UpsellType)[keyof typeof UpsellType];

export interface UpsellConfigEntry {
  id: number;
  displayOrder: number;
}

export interface UpsellConfig {
  sectionId: number;
  categories?: UpsellConfigEntry[];
  products?: UpsellConfigEntry[];
  multiParts?: UpsellConfigEntry[];
}

/** One suggestion: exactly one of the fields is there. */
export interface UpsellItem {
  category?: MenuCategory;
  product?: MenuProduct;
  multiPart?: MultiPart;
}

/** A marketing card: a promotion, or a slide of the onboarding. */
export interface PromotionCardData {
  id: string;
  storeOfferId?: string;
  url?: string;
  imageUrl?: string;
  imageWideUrl?: string;
  /** Place among the slides; kept promotions have none. */
  displayOrder?: number;
}

export interface StoreOffer {
  /** The `storeOfferId` of the cards that belong to it. */
  brazeOfferId: string;
  participatingStores?: number[];
  alwaysShow?: boolean;
  image: string;
  /** A built-in picture used in place of `image`. */
  assetImage?: number;
  title: string;
  subTitle?: string[];
  sections?: { title?: string; description: string[] }[];
  terms?: { linkUrl?: string; linkText?: string };
  btnText?: string;
  btnLink?: string;
}
