/**
 * Checks where addresses end up: in the in-app browser, with the system, with the attribution
 * service or nowhere. The system, browser and attribution modules are mocked, and each test
 * compares the calls they received. Most tests use the phone version of the links; the one about
 * table codes loads the browser version. The mocked system name is one shared object that tests
 * change and the setup puts back.
 */
const mockSystem = { name: 'ios', version: '' };
jest.mock('../operatingSystem', () => ({ operatingSystem: mockSystem }));
const mockLinking = { openURL: jest.fn(), canOpenURL: jest.fn() };
jest.mock('react-native', () => ({ Linking: mockLinking }));
const mockBrowser = {
  openBrowserAsync: jest.fn(),
  openAuthSessionAsync: jest.fn(),
};
jest.mock('expo-web-browser', () => mockBrowser);
const mockFollow = jest.fn();
jest.mock('../attribution', () => ({ attribution: { openURL: mockFollow } }));

type Links = typeof import('.');
let openAuthLink: Links['openAuthLink'];
let openLink: Links['openLink'];
let openMapsApp: Links['openMapsApp'];
// Loaded here and not by a plain import, since the mock factories need the constants above to have
// their values.
beforeAll(async () => {
  ({ openAuthLink, openLink, openMapsApp } = await import('.'));
});

/**
 * Joins the arguments of all calls into one list, in the order in which addresses were tried.
 */
const opened = () => mockLinking.openURL.mock.calls.flat();

beforeEach(() => {
  // Resetting also removes the results that a test has set, not only the recorded calls, so a
  // rejection does not leak into the next test.
  jest.resetAllMocks();
  mockSystem.name = 'ios';
});

// The scheme alone does not decide: a web address that contains "mailto:" goes to the system.
// Blanks and line breaks inside a scheme do not hide a refused one, and capitals make no
// difference.
it.each([
  ['https://example.com/terms', 'page'],
  ['HTTPS://example.com', 'page'],
  ['tel:1300123456', 'system'],
  ['https://example.com/?contact=mailto:me@example.com', 'system'],
  ['dedori://Menu', 'system'],
  ['javascript:alert(1)', 'nowhere'],
  [' java\nscript:alert(1)', 'nowhere'],
  ['intent://scan#Intent;end', 'nowhere'],
  ['', 'nowhere'],
])('opens %j: %s', async (address, place) => {
  await openLink(address);
  expect(mockBrowser.openBrowserAsync.mock.calls.length).toBe(place === 'page' ? 1 : 0);
  expect(opened()).toEqual(place === 'system' ? [address] : []);
});

it('absorbs a link that cannot be opened', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockLinking.openURL.mockRejectedValue(new Error('No app'));
  await expect(openLink('tel:1')).resolves.toBeUndefined();
});

it('follows the end of a sign-in without the system, and nothing when the customer gave up', async () => {
  mockBrowser.openAuthSessionAsync.mockResolvedValueOnce({ type: 'cancel' });
  await openAuthLink('https://example.com/start');
  expect(mockFollow).not.toHaveBeenCalled();

  mockBrowser.openAuthSessionAsync.mockResolvedValueOnce({
    type: 'success',
    url: 'dedori://social?code=1',
  });
  await openAuthLink('https://example.com/start');
  // On iOS a return address is passed even though the caller gave none.
  expect(mockBrowser.openAuthSessionAsync.mock.lastCall[1]).toBe('dedori://social');
  expect(mockFollow).toHaveBeenCalledWith('dedori://social?code=1');
  expect(opened()).toEqual([]);
});

// The second address only begins with the same letters. The domain is compared together with the
// slash after it, so a longer host name does not match.
it.each([
  ['https://zor.app.link/table7', true],
  ['https://zor.app.link.example.com/table7', false],
  ['dedori://OrderSetup?storeId=12&tableNumber=7', false],
])('leaves the code %p in a browser to the deep-link service: %p', async (text, isLeft) => {
  const assign = jest.fn();
  // These tests have no browser window, so one is made with just the method that openCode calls.
  // Window and domain are read at the time of the call, which is why they can be set after other
  // modules were loaded.
  Object.assign(globalThis, { window: { location: { assign } } });
  const { AppSettings } = await import('../config');
  Object.assign(AppSettings, { branchDomain: 'zor.app.link' });
  const { attribution } = await import('../attribution');
  const openURL = jest.spyOn(attribution, 'openURL').mockReturnValue();
  const { openCode } = await import('./index.web');
  openCode(text);
  // Both lists are compared, so a code that went both ways would fail as well.
  expect([assign.mock.calls, openURL.mock.calls]).toEqual(isLeft ? [[[text]], []] : [[], [[text]]]);
});

describe('maps', () => {
  const point = '-33.8688,151.2093';
  const search = `https://www.google.com/maps/search/?api=1&query=${point}&center=${point}`;

  it.each([
    ['android', false, `geo:0,0?q=${point}(Fish %26 Chips)`],
    ['ios', true, `geo:0,0?q=${point}(Fish %26 Chips)`],
    ['ios', false, `maps:0,0?q=Fish %26 Chips@${point}`],
  ])('%s, Google Maps installed: %s', async (name, hasGoogleMaps, address) => {
    // The first opening is made to fail, so each row shows two addresses: that of the maps app,
    // then the search page as the way out.
    mockSystem.name = name;
    mockLinking.canOpenURL.mockResolvedValue(hasGoogleMaps);
    mockLinking.openURL.mockRejectedValueOnce(new Error('No app'));
    // The number drops its last zero and becomes 151.2093, as in the expected point. In the name
    // "&" has to appear as %26, or it would end the query value there.
    await openMapsApp(-33.8688, Number('151.20930'), 'Fish & Chips');
    expect(opened()).toEqual([address, search]);
  });

  it('shows the way on the maps site on the web', async () => {
    mockSystem.name = 'web';
    await openMapsApp(-33.8688, 151.2093, 'Fish & Chips');
    // The web goes straight to directions, with no attempt at a maps app before it.
    expect(opened()).toEqual([`https://www.google.com/maps/dir/?api=1&destination=${point}`]);
  });

  it('tells the caller when nothing opens', async () => {
    // Every attempt fails here, the search page included. Unlike openLink, which absorbs a
    // failure, openMapsApp passes it on, so its callers have to handle it.
    mockLinking.openURL.mockRejectedValue(new Error('No app'));
    await expect(openMapsApp(1, 2, 'A')).rejects.toThrow('No app');
  });
});
