jest.mock('react-native', () => ({
  Platform: { OS: 'android' },
  Linking: {
    getInitialURL: async () => 'dedori://Menu',
    addEventListener: () => ({ remove: jest.fn() }),
  },
}));

it('opens the link that started the app once, for the first one who still listens', async () => {
  const { startLinkRead, subscribeToSystemLinks } = await import('./systemLinks');
  const opened: string[] = [];
  subscribeToSystemLinks((url) => opened.push(`gone ${url}`))();
  subscribeToSystemLinks((url) => opened.push(url));
  await startLinkRead();
  subscribeToSystemLinks((url) => opened.push(`again ${url}`));
  await startLinkRead();
  expect(opened).toEqual(['dedori://Menu']);
});

it('does not follow it again after the app has restarted itself', async () => {
  jest.resetModules();
  const { markReload } = await import('../liveUpdates/reloadMark');
  await markReload();
  const { startLinkRead } = await import('./systemLinks');
  expect(await startLinkRead()).toBeNull();
});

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
