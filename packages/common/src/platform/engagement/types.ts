/** What marketing sets on a message that the app acts on. */
export type InAppMessageExtras = {
  /** "rewards", "rating" or "updated_legal_terms"; the app leaves others alone. */
  feed_type?: string;
  order_id?: string;
  terms_link?: string;
};

export type InAppMessage = { message: string; extras: InAppMessageExtras };

/** What marketing sets on a card that the app shows. */
export type ContentCardExtras = {
  /** "promotion" or "on_boarding". */
  feed_type?: string;
  imageWideUrl?: string;
  store_offer_id?: string;
  /** A number. */
  display_order?: string;
};

export type ContentCard = {
  id: string;
  /** "Captioned", "Classic" and "ImageOnly" have a picture. */
  type: string;
  image?: string;
  url?: string;
  extras: ContentCardExtras;
};

export type PushPermissionOptions = {
  alert: boolean;
  sound: boolean;
  badge: boolean;
  provisional: boolean;
};

export type PushSubscriptionType = 'optedin' | 'unsubscribed';

export type AttributeValue = string | number | boolean | string[] | null;

type Unsubscribe = () => void;

export type Engagement = {
  requestPushPermission: (options: PushPermissionOptions) => void;
  setPushSubscriptionType: (type: PushSubscriptionType) => void;
  /** None while the service is not connected. */
  getDeviceId: () => Promise<string | undefined>;
  changeUser: (id: string) => void;
  setCustomAttribute: (key: string, value: AttributeValue) => void;
  logCustomEvent: (name: string, properties?: Record<string, unknown>) => void;
  /** Sends what is queued at once. */
  requestImmediateDataFlush: () => void;

  /** iOS shows in-app messages only after the app's native layer was asked to handle them. */
  setupNativeIOSInAppMessageUIHandler: () => void;
  subscribeToInAppMessages: (listener: (message: InAppMessage) => void) => Unsubscribe;
  logInAppMessageImpression: (message: InAppMessage) => void;

  /** Each update carries the whole list. */
  subscribeToContentCards: (listener: (cards: ContentCard[]) => void) => Unsubscribe;
  /** Asks for the newest cards; they arrive as an update. */
  requestContentCardsRefresh: () => void;
  getContentCards: () => Promise<ContentCard[]>;
  getCachedContentCards: () => Promise<ContentCard[]>;
  logContentCardImpression: (id: string) => void;
  logContentCardClicked: (id: string) => void;
};
