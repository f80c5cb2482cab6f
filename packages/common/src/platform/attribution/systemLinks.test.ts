/**
 * Runs the link service on a mocked Android whose start link is always the Menu link. The mock
 * keeps the listener that the service registers, so a test can send further links through it, and
 * the app state can be changed between steps. One table at the end checks how the web variant
 * turns page addresses into app links.
 */
const mockAppState = { currentState: 'active' };
let mockSendLink: (event: { url: string }) => void;
jest.mock('react-native', () => ({
  Platform: { OS: 'android' },
  AppState: mockAppState,
  Linking: {
    getInitialURL: async () => 'dedori://Menu',
    addEventListener: (_: string, listener: typeof mockSendLink) => (mockSendLink = listener),
  },
}));

// The start link promise, the last address and the early queue live in module variables, so each
// test needs modules of its own.
beforeEach(() => jest.resetModules());

const start = async () => {
  const { attribution, awaitLinks } = await import('.');
  const { startLinkRead } = await import('./systemLinks');
  const opened: string[] = [];
  const follow = async () => {
    const onOpenStart = ({ uri }: { uri: string }) => opened.push(uri);
    const stop = attribution.subscribe({ onOpenStart, onOpenComplete: () => {} });
    await startLinkRead();
    return stop;
  };
  awaitLinks();
  return { opened, follow, startLinkRead };
};

it('keeps links until somebody follows them, and opens each once', async () => {
  const { opened, follow, startLinkRead } = await start();
  await startLinkRead();
  mockSendLink({ url: 'dedori://Cart' });
  const stop = await follow();
  expect(opened).toEqual(['dedori://Menu', 'dedori://Cart']);
  // The app is drawn again after a failure.
  stop();
  // The app state is still active, so stopping did not forget the start link and the finished read
  // is reused.
  await follow();
  expect(opened).toHaveLength(2);
});

it('opens the same link again that opens a new window of the app on Android', async () => {
  const { opened, follow } = await start();
  const stop = await follow();
  // This must come before stop(), which forgets the start link only while the app is in the
  // background; the next follow() then reads it anew.
  mockAppState.currentState = 'background';
  stop();
  mockAppState.currentState = 'active';
  await follow();
  expect(opened).toEqual(['dedori://Menu', 'dedori://Menu']);
});

it('does not follow the start link again after the app has restarted itself', async () => {
  const { markReload } = await import('../liveUpdates/reloadMark');
  // Reading the start link also takes this mark, so it has to be set before start() begins the
  // read.
  await markReload();
  const { opened, follow } = await start();
  await follow();
  expect(opened).toEqual([]);
});

// The last part of the path names the screen and keeps its query, while a shared restaurant keeps
// only its number: "?utm=x" is dropped.
it.each([
  ['/', '', ''],
  ['/Menu', '?storeId=12&cat=3', 'dedori://Menu?storeId=12&cat=3'],
  ['/order/social', '?code=abc', 'dedori://social?code=abc'],
  ['/order/restaurants/12', '?utm=x', 'dedori://Restaurant?id=12'],
])('reads the address %s%s of a page', async (pathname, search, link) => {
  Object.assign(globalThis, { window: { location: { pathname, search } } });
  const { appLink } = await import('./systemLinks.web');
  expect(appLink({ pathname, search })).toBe(link);
});
