import { createFeed, createService, recorder, silently } from '../recorder';
import type { ContentCard, Engagement, InAppMessage } from './types';

export type * from './types';

export const inAppMessages = createFeed<InAppMessage>();
export const contentCards = createFeed<ContentCard[]>();

const knownCards = async () => contentCards.last() ?? [];

export const engagement = createService<Engagement>('engagement', {
  requestPushPermission: silently,
  setPushSubscriptionType: silently,
  // Screens wait for this id before they listen for cards, so the recorder needs one as well.
  getDeviceId: async () => (recorder.isOn() ? 'recorder' : undefined),
  changeUser: silently,
  setCustomAttribute: silently,
  logCustomEvent: silently,
  requestImmediateDataFlush: silently,
  setupNativeIOSInAppMessageUIHandler: silently,
  subscribeToInAppMessages: inAppMessages.subscribe,
  logInAppMessageImpression: silently,
  subscribeToContentCards: contentCards.subscribe,
  requestContentCardsRefresh: () => {
    const cards = contentCards.last();
    if (cards) contentCards.send(cards);
  },
  getContentCards: knownCards,
  getCachedContentCards: knownCards,
  logContentCardImpression: silently,
  logContentCardClicked: silently,
});
