/*
 * Connects the same engagement operations to Braze's browser library. Incoming messages go to the
 * app's feed when its screens answer them, and otherwise back to the library for display. Cards
 * are translated into the app's own shape on every update and reading. The app knows a card only
 * by its id and a message only by its copy, so logging first finds the library's own object again.
 */
import * as braze from '@braze/web-sdk';

import type { Vendor } from '../recorder';
import { contentCards, inAppMessages } from './index';
import { isOwnMessage } from './ownMessages';
import type { ContentCard, Engagement, InAppMessage } from './types';

const vendorMessages = new WeakMap<InAppMessage, braze.InAppMessage>();

/**
 * The class is tested first because a control message is no InAppMessage and must not reach the
 * check of its extras. Whatever the app does not answer has to be passed on here: once subscribed,
 * the library leaves the display to this function.
 */
const receive = (message: braze.InAppMessage | braze.ControlMessage) => {
  if (!(message instanceof braze.InAppMessage) || !isOwnMessage(message)) {
    braze.showInAppMessage(message);
    return;
  }
  const own = { message: message.message ?? '', extras: message.extras };
  vendorMessages.set(own, message);
  inAppMessages.send(own);
};

const cardTypes = [
  { type: 'Classic', Card: braze.ClassicCard },
  { type: 'Captioned', Card: braze.CaptionedImage },
  { type: 'ImageOnly', Card: braze.ImageOnly },
];

/**
 * Gives a list of one card or none, so that flatMap translates and filters in one pass. Control
 * cards, cards without an id and cards of other classes vanish.
 */
const readCard = (card: braze.Card): ContentCard[] => {
  // The class decides the type name: a CaptionedImage becomes "Captioned", the name that phones
  // use too.
  const type = cardTypes.find(({ Card }) => card instanceof Card)?.type;
  if (!type || !card.id || card.isControl) return [];
  const { imageUrl: image, url } = card as braze.ClassicCard;
  return [{ id: card.id, type, image, url, extras: card.extras }];
};

const vendorCards = () => braze.getCachedContentCards()?.cards ?? [];
/**
 * A card that has left the cache is not found, and its impression or click is then not logged.
 */
const vendorCard = (id: string) => vendorCards().find((card) => card.id === id);
const knownCards = async () => vendorCards().flatMap(readCard);

const operations: Vendor<Engagement> = {
  // A browser gets no push messages from us.
  requestPushPermission: () => {},
  setPushSubscriptionType: (type) => {
    const { OPTED_IN, UNSUBSCRIBED } = braze.User.NotificationSubscriptionTypes;
    const subscription = type === 'optedin' ? OPTED_IN : UNSUBSCRIBED;
    braze.getUser()?.setPushNotificationSubscriptionType(subscription);
  },
  getDeviceId: async () => braze.getDeviceId(),
  changeUser: (id) => braze.changeUser(id),
  // Null needs no case of its own here, as it does on phones: this library removes an attribute
  // that is set to null.
  setCustomAttribute: (key, value) => {
    braze.getUser()?.setCustomUserAttribute(key, value);
  },
  logCustomEvent: (name, properties) => {
    braze.logCustomEvent(name, properties);
  },
  requestImmediateDataFlush: () => braze.requestImmediateDataFlush(),
  setupNativeIOSInAppMessageUIHandler: () => {},
  logInAppMessageImpression: (message) => {
    const vendorMessage = vendorMessages.get(message);
    if (vendorMessage) braze.logInAppMessageImpression(vendorMessage);
  },
  requestContentCardsRefresh: () => braze.requestContentCardsRefresh(),
  getContentCards: knownCards,
  getCachedContentCards: knownCards,
  logContentCardImpression: (id) => {
    const card = vendorCard(id);
    if (card) braze.logContentCardImpressions([card]);
  },
  logContentCardClicked: (id) => {
    const card = vendorCard(id);
    if (card) braze.logContentCardClick(card);
  },
};

/**
 * Both subscriptions come before the session is opened, because opening it can bring messages and
 * cards that nobody would receive otherwise. The library is also told not to register a service
 * worker itself.
 */
export const startBraze = (key: string, endpoint: string) => {
  braze.initialize(key, { baseUrl: endpoint, manageServiceWorkerExternally: true });
  braze.subscribeToInAppMessage(receive);
  braze.subscribeToContentCardsUpdates(({ cards }) => contentCards.send(cards.flatMap(readCard)));
  braze.openSession();
  return operations;
};
