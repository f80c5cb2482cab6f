/*
 * Connects the app's engagement operations to the Braze library on phones. Starting it initializes
 * the library, registers the listeners and returns the operations. Each incoming message is first
 * filled up with empty values, then either sent to the app's feed or shown as an alert. Card
 * updates pass a filter into their own feed. Messages sent to the feed are smaller copies, and a
 * shared map leads from each copy back to the library's message.
 */
import Braze from '@braze/react-native-sdk';

import { showAlert } from '../alert';
import type { Vendor } from '../recorder';
import { contentCards, inAppMessages } from './index';
import { isOwnMessage } from './ownMessages';
import type { Engagement, InAppMessage } from './types';

type VendorMessage = Braze.BrazeInAppMessage;
/** Phones leave out whatever marketing has not filled in. */
type SentMessage = { [Part in keyof VendorMessage]?: VendorMessage[Part] | null };
type VendorCard = Awaited<ReturnType<typeof Braze.getContentCards>>[number];

/**
 * Logging an impression needs the library's full message, while screens hold only the small copy.
 * Weak keys let an entry go once no one holds the copy any more.
 */
const vendorMessages = new WeakMap<InAppMessage, VendorMessage>();

/**
 * Dropped messages log no impression, since the customer sees nothing. A message without buttons
 * still gets an "OK", and that one reports no button action.
 */
const show = (message: VendorMessage) => {
  // The text of an HTML message is its source.
  if (/html/i.test(message.messageType) || (!message.header && !message.message)) return;
  const buttons = message.buttons.map(({ id, text }) => ({
    text,
    onPress: () => Braze.performInAppMessageButtonAction(message, id),
  }));
  Braze.logInAppMessageImpression(message);
  showAlert(message.header, message.message, buttons.length ? buttons : [{ text: 'OK' }]);
};

/**
 * The defaults must come before all other steps: the check for own messages reads a field of
 * extras, and show maps over buttons, so null in either would throw.
 */
const receive = (sent: SentMessage) => {
  const message = {
    ...sent,
    header: sent.header ?? '',
    message: sent.message ?? '',
    messageType: sent.messageType ?? '',
    extras: sent.extras ?? {},
    buttons: sent.buttons ?? [],
  } as VendorMessage;
  if (!isOwnMessage(message)) return show(message);
  const own = { message: message.message, extras: message.extras };
  // Stored before sending, because a listener may log the impression as soon as it is called.
  vendorMessages.set(own, message);
  inAppMessages.send(own);
};

/**
 * Cards of a control group exist only for measuring. Updates and both direct readings pass through
 * here, so all three leave them out.
 */
const readCards = (cards: VendorCard[]) => cards.filter(({ isControl }) => !isControl);

/** Called on the library itself, whose operations are lost without it. */
const operations: Vendor<Engagement> = {
  requestPushPermission: (options) => Braze.requestPushPermission(options),
  setPushSubscriptionType: (type) => Braze.setPushNotificationSubscriptionType(type),
  // Turns the library's callback into a promise; an empty id becomes undefined, which the type
  // uses for "none".
  getDeviceId: () =>
    new Promise((resolve, reject) =>
      Braze.getDeviceId((error, id) => (error ? reject(error) : resolve(id || undefined))),
    ),
  changeUser: (id) => Braze.changeUser(id),
  // The type uses null for "remove", which is a separate call in this library. Other values, such
  // as 0, false or an empty text, are set as they are.
  setCustomAttribute: (key, value) =>
    value === null ? Braze.unsetCustomUserAttribute(key) : Braze.setCustomUserAttribute(key, value),
  logCustomEvent: (name, properties) => Braze.logCustomEvent(name, properties),
  requestImmediateDataFlush: () => Braze.requestImmediateDataFlush(),
  // Messages are received from the start on, on either system.
  setupNativeIOSInAppMessageUIHandler: () => {},
  logInAppMessageImpression: (message) => {
    const vendorMessage = vendorMessages.get(message);
    if (vendorMessage) Braze.logInAppMessageImpression(vendorMessage);
  },
  requestContentCardsRefresh: () => Braze.requestContentCardsRefresh(),
  getContentCards: async () => readCards(await Braze.getContentCards()),
  getCachedContentCards: async () => readCards(await Braze.getCachedContentCards()),
  logContentCardImpression: (id) => Braze.logContentCardImpression(id),
  logContentCardClicked: (id) => Braze.logContentCardClicked(id),
};

export const startBraze = (key: string, endpoint: string) => {
  Braze.initialize(key, endpoint);
  // First of all listeners: on iPhones the service would else show the messages as well.
  Braze.subscribeToInAppMessage(false, ({ inAppMessage }) => receive(inAppMessage));
  Braze.addListener('contentCardsUpdated', ({ cards }) => contentCards.send(readCards(cards)));
  return operations;
};
