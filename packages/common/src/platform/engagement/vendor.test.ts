import { contentCards, inAppMessages, type InAppMessage } from '.';

const mockHandlers: Record<string, (event: never) => void> = {};
const mockBraze = {
  initialize: jest.fn(),
  subscribeToInAppMessage: (_ownUi: boolean, handler: (event: never) => void) => {
    mockHandlers.message = handler;
  },
  addListener: (name: string, handler: (event: never) => void) => {
    mockHandlers[name] = handler;
  },
  getInitialPushPayload: jest.fn(),
  logInAppMessageImpression: jest.fn(),
  setCustomUserAttribute: jest.fn(),
  unsetCustomUserAttribute: jest.fn(),
};
jest.mock('@braze/react-native-sdk', () => ({ __esModule: true, default: mockBraze }));
const mockAlert = jest.fn();
jest.mock('../alert', () => ({ showAlert: mockAlert }));
jest.mock('../attribution', () => ({ links: { send: jest.fn() } }));

/**
 * Imported only when called, because the mock factories read constants that have no value yet
 * while the imports at the top are loaded.
 */
const start = async () => (await import('./vendor')).startBraze('key', 'endpoint');
const receive = (message: object) =>
  mockHandlers.message({ inAppMessage: { buttons: [], ...message } } as never);

it('hands messages to the screens that answer them, and shows all others itself', async () => {
  const braze = await start();
  const received: InAppMessage[] = [];
  inAppMessages.subscribe((message) => received.push(message));

  const reward = { message: 'A reward', header: '', extras: { feed_type: 'rewards' } };
  receive(reward);
  expect(received).toEqual([{ message: 'A reward', extras: { feed_type: 'rewards' } }]);
  expect(mockAlert).not.toHaveBeenCalled();
  // The very object that was received must be handed back: the library's message is looked up by
  // identity, so an equal copy would log nothing.
  braze.logInAppMessageImpression(received[0]);
  expect(mockBraze.logInAppMessageImpression.mock.lastCall[0]).toMatchObject(reward);

  receive({ message: 'New tacos', header: 'Hola', extras: {} });
  expect(received).toHaveLength(1);
  expect(mockAlert).toHaveBeenCalledWith('Hola', 'New tacos', [{ text: 'OK' }]);
});

it('leaves out cards of control groups, and takes an attribute of null away', async () => {
  const braze = await start();
  mockHandlers.contentCardsUpdated({
    cards: [{ id: 'a' }, { id: 'b', isControl: true }],
  } as never);
  // The control card "b" is gone before the feed stores the list, so late subscribers do not see
  // it either.
  expect(contentCards.last()).toEqual([{ id: 'a' }]);

  braze.setCustomAttribute('favourite', null);
  expect(mockBraze.unsetCustomUserAttribute).toHaveBeenCalledWith('favourite');
});
