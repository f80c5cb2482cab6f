import { createFeed, createService, recorder, silently } from '../recorder';
import type { ContentCard, Engagement, InAppMessage } from './types';

export type * from './types';

export const inAppMessages = createFeed<InAppMessage>();
export const contentCards = createFeed<ContentCard[]>();

const knownCards = async () => contentCards.last() ?? [];

/** The service limits how often it may be asked, so a new subscriber gets the known cards at once. */
const subscribeToContentCards: Engagement['subscribeToContentCards'] = (listener) => {
  const cards = contentCards.last();
  if (cards) listener(cards);
  return contentCards.subscribe(listener);
};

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
  subscribeToContentCards,
  requestContentCardsRefresh: () => {
    const cards = contentCards.last();
    if (cards) contentCards.send(cards);
  },
  getContentCards: knownCards,
  getCachedContentCards: knownCards,
  logContentCardImpression: silently,
  logContentCardClicked: silently,
});
