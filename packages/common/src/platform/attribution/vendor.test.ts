/**
 * Drives the phone's vendor adapter with a mocked Branch library on iOS. Each test starts the
 * adapter, takes the callback it gave to the library and plays clicks through it, while a listener
 * of the attribution service collects the paths that get through. Fake timers let the wait for
 * late link data pass at once.
 */
const mockBranch = { subscribe: jest.fn(), openURL: jest.fn() };
jest.mock('react-native-branch', () => ({
  __esModule: true,
  default: mockBranch,
  BranchEvent: class {},
}));
const mockStartLink = 'https://zor.app.link/abc';
jest.mock('react-native', () => ({
  Platform: { OS: 'ios' },
  Linking: { getInitialURL: async () => mockStartLink, addEventListener: jest.fn() },
}));

/**
 * The time tells clicks apart: the same number again is a repeated report, a new number a new
 * click.
 */
const click = (time: number, link?: string) => ({
  params: {
    '+clicked_branch_link': true,
    '+click_timestamp': time,
    '~referring_link': link,
    path: 'Menu',
  },
});

beforeAll(() => jest.useFakeTimers());
beforeEach(() => jest.resetModules());

const start = async () => {
  const { attribution } = await import('.');
  await (await import('./vendor')).startBranch('key');
  // The mock outlives the module reset, so only its last call belongs to this start.
  const { onOpenComplete } = mockBranch.subscribe.mock.lastCall[0];
  const opened: unknown[] = [];
  const listen = () =>
    attribution.subscribe({
      onOpenStart: () => {},
      // Links reported without the vendor's data carry no path and are not counted here.
      onOpenComplete: ({ params }) => params?.path && opened.push(params.path),
    });
  return { attribution, onOpenComplete, opened, listen };
};

it('opens each clicked link once, also one that was clicked before anybody listened', async () => {
  const { onOpenComplete, opened, listen } = await start();
  onOpenComplete(click(1));
  listen();
  expect(opened).toEqual(['Menu']);

  onOpenComplete(click(1));
  onOpenComplete({ params: { '+clicked_branch_link': false } });
  expect(opened).toHaveLength(1);
  onOpenComplete(click(2));
  expect(opened).toHaveLength(2);
});

describe('a start link whose data does not come', () => {
  const startLate = async () => {
    const app = await start();
    app.listen();
    // No click has come within the three seconds, so the adapter opens the start link again and
    // remembers it as not yet reported.
    await jest.runAllTimersAsync();
    expect(mockBranch.openURL).toHaveBeenLastCalledWith(mockStartLink);
    app.onOpenComplete(click(3, mockStartLink));
    expect(app.opened).toHaveLength(1);
    return app;
  };

  it('is opened again, and once when it was only late', async () => {
    const { onOpenComplete, opened } = await startLate();
    // Click 3 was the first report of the reopened link, so click 4 counts as its late twin and is
    // swallowed; click 5 gets through.
    onOpenComplete(click(4, mockStartLink));
    expect(opened).toHaveLength(1);
    onOpenComplete(click(5, mockStartLink));
    expect(opened).toHaveLength(2);
  });

  it('is followed when the same code is scanned inside the app', async () => {
    const { attribution, onOpenComplete, opened } = await startLate();
    // Opening the link inside the app clears the memory of the reopening, so click 4 counts as a
    // new one.
    attribution.openURL(mockStartLink);
    onOpenComplete(click(4, mockStartLink));
    expect(opened).toHaveLength(2);
  });
});
