import { attribution } from '.';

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

const click = (time: number, link?: string) => ({
  params: {
    '+clicked_branch_link': true,
    '+click_timestamp': time,
    '~referring_link': link,
    path: 'Menu',
  },
});

beforeAll(() => jest.useFakeTimers());

it('opens each clicked link once, also one that was clicked before anybody listened', async () => {
  await (await import('./vendor')).startBranch('key');
  const { onOpenComplete } = mockBranch.subscribe.mock.calls[0][0];
  onOpenComplete(click(1));
  const opened: unknown[] = [];
  attribution.subscribe({
    onOpenStart: () => {},
    onOpenComplete: ({ params }) => opened.push(params?.path),
  });
  expect(opened).toEqual(['Menu']);

  onOpenComplete(click(1));
  onOpenComplete({ params: { '+clicked_branch_link': false } });
  expect(opened).toHaveLength(1);
  onOpenComplete(click(2));
  expect(opened).toHaveLength(2);
});

it('opens a start link again whose data never came, and once when it was only late', async () => {
  await (await import('./vendor')).startBranch('key');
  const { onOpenComplete } = mockBranch.subscribe.mock.lastCall[0];
  await jest.runAllTimersAsync();
  expect(mockBranch.openURL).toHaveBeenCalledWith(mockStartLink);

  let opened = 0;
  attribution.subscribe({ onOpenStart: () => {}, onOpenComplete: () => (opened += 1) });
  onOpenComplete(click(3, mockStartLink));
  onOpenComplete(click(4, mockStartLink));
  expect(opened).toBe(1);
  onOpenComplete(click(5, mockStartLink));
  expect(opened).toBe(2);
});
