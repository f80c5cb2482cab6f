/*
 * Checks that a failed load can be tried again and that a loaded screen is kept for later mounts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppText } from '@zor/common/ui/text/AppText';

import { lazyScreen } from './lazyScreen';

it('loads a screen anew after a failure, and then no more', async () => {
  // React logs errors that a boundary catches, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue(() => <AppText>Menu</AppText>);
  const Screen = lazyScreen(load);

  const { unmount } = render(<Screen />);
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  await screen.findByText('Menu');
  unmount();
  render(<Screen />);
  await screen.findByText('Menu');
  // One failed call and one that succeeded; the second mount uses the kept screen.
  expect(load).toHaveBeenCalledTimes(2);
});
