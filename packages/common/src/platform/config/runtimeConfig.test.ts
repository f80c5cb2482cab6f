/**
 * Loads the configuration afresh for each call, because its values are worked out once while the
 * modules load; the operating system is therefore mocked before the require.
 */
const startedOn = (name: string) => {
  let config!: typeof import('.');
  jest.doMock('../operatingSystem', () => ({ operatingSystem: { name, version: '' } }));
  jest.isolateModules(() => {
    config = require('.');
  });
  return config.RuntimeConfig;
};

// A system other than iOS and Android counts as web, yet takes the iOS release number, 141.
it.each([
  ['android', '1.2.3.151', 'android'],
  ['ios', '1.2.3.141', 'ios'],
  ['macos', '1.2.3.141', 'web'],
])('knows version and platform on %s', (system, appVersion, platform) => {
  expect(startedOn(system)).toMatchObject({ appVersion, platform });
});

it('draws a new session id at each start', () => {
  expect(startedOn('ios').sessionId).not.toBe(startedOn('ios').sessionId);
});

it('finds the payment page also when the last slash of the web address is left out', () => {
  // The build values are read at load, so the address must be set before the require.
  process.env.EXPO_PUBLIC_WEB_URL = 'https://order.test';
  jest.isolateModules(() => {
    expect(require('.').AppSettings.webUrl).toBe('https://order.test/');
  });
  delete process.env.EXPO_PUBLIC_WEB_URL;
});
