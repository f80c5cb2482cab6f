export type InAppMessage = { message: string; extras: Record<string, string | undefined> };

export type ContentCard = {
  id: string;
  /** "Captioned", "Classic" and "ImageOnly" have a picture. */
  type: string;
  image?: string;
  url?: string;
  extras: Record<string, string | undefined>;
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
