/**
 * Tests that tags survive a restart and that a report names its app and system. This map stands in
 * for the device's storage and lives outside the reset modules, so it keeps its values when
 * `start` imports the code anew.
 */
const mockValues = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockValues.get(key) ?? null,
  setItem: async (key: string, value: string) => mockValues.set(key, value),
}));

const start = async () => {
  jest.resetModules();
  const module = await import('.');
  module.tagManagement.initialise({} as never);
  return module;
};

/**
 * Nobody can await the queued reads and writes, so the test gives them 5 ms.
 */
const afterStorage = () => new Promise((resolve) => setTimeout(resolve, 5));

it('keeps the tags over a restart, and what is written first wins over what is read', async () => {
  const first = await start();
  expect(first.persistentTags()).toEqual({ logged_in: false, customer_id: null });
  first.tagManagement.addData({ logged_in: true, customer_id: 7 }, 'forever');
  await afterStorage();

  const second = await start();
  // Written without waiting for the read: false wins over the stored true, while customer_id 7
  // still comes from storage.
  second.tagManagement.addData({ logged_in: false }, 'forever');
  await afterStorage();
  expect(second.persistentTags()).toEqual({ logged_in: false, customer_id: 7 });
});

it('says with each report from which app and system it comes', async () => {
  const post = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const { tealium } = await import('./vendor');
  await tealium.trackView('Home', {});
  expect(JSON.parse(String(post.mock.calls[0][1]?.body))).toMatchObject({
    tealium_event: 'Home',
    app_version: '1.2.3',
    platform: 'android',
    // Its release, not the number that Android gives its programs.
    device_os_version: '14',
  });
});
