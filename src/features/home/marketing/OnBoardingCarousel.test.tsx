/*
 * Drives the onboarding carousel with content cards sent by hand and with fake timers. The cards
 * go through the real filter and delay, so the test covers both the wait for a free page and the
 * memory of finished cards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createAppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { type ContentCard, engagement } from '@zor/common/platform/engagement';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { Provider } from 'react-redux';

import { OnBoardingCarousel } from './OnBoardingCarousel';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const card = (id: string) =>
  ({
    id,
    type: 'Classic',
    image: `${id}.png`,
    extras: { feed_type: 'on_boarding' },
  }) as ContentCard;

it('waits until nothing is open over the page, and shows no card twice', async () => {
  // Replaced by the carousel's own callback as soon as it subscribes.
  let send = (_: ContentCard[]) => {};
  jest.spyOn(engagement, 'subscribeToContentCards').mockImplementation((onUpdate) => {
    send = onUpdate as typeof send;
    return () => {};
  });
  const store = createAppStore();
  store.dispatch(userActions.setIsBrazeInitialised(true));
  const page = (isSheetOpen: boolean) => (
    <Provider store={store}>
      <BottomModal visible={isSheetOpen} onCloseModal={jest.fn()} />
      <OnBoardingCarousel />
    </Provider>
  );
  // Switched on before the first render, so the delay of the carousel is started on the fake
  // clock.
  jest.useFakeTimers();
  render(page(true));
  // Half a second more than the 1000 ms the carousel waits.
  const wait = () => act(() => jest.advanceTimersByTimeAsync(1500));
  const picture = (id: string) => screen.queryByLabelText(`OnBoardingCard-${id}`);

  act(() => send([card('a')]));
  await wait();
  expect(picture('a')).toBeNull();
  // Closing the sheet starts the delay; the card itself arrived earlier.
  screen.rerender(page(false));
  await wait();
  expect(picture('a')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('DONE'));

  act(() => send([card('a')]));
  await wait();
  expect(picture('a')).toBeNull();
  // Card a was finished with DONE and is filtered out, which leaves b as the only slide.
  act(() => send([card('a'), card('b')]));
  await wait();
  expect(picture('b')).toBeTruthy();
  jest.useRealTimers();
});
