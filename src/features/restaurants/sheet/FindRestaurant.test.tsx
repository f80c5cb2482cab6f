/*
 * Runs the sheet and its location button against the real root reducer, with navigation and the
 * device's location replaced by mocks. The tests press buttons by their visible text, then look at
 * three things: which screens were opened, what the store holds and which host callbacks ran.
 * `beforeEach` sets up a customer who grants everything and has a position; a test that needs
 * another answer overrides it first.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { rootReducer } from '@zor/common/data/store/rootReducer';
import { storeActions } from '@zor/common/data/restaurant/slice';
import * as location from '@zor/common/platform/location';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { navigate } from '../../../navigation/navigate';
import { FindRestaurant } from './FindRestaurant';
import { ShareLocationButton } from './ShareLocationButton';

jest.mock('../../../navigation/navigate');
jest.mock('@zor/common/platform/location');

/**
 * Shaped like `mock.calls`, a list of argument lists, so the whole history of `navigate` can be
 * compared at once.
 */
const SEARCH = [['Restaurants', { previousScreen: 'Dashboard' }]];
const SETUP = [['OrderSetup', { confirmNavigatesTo: 'Menu' }]];
const DENIED = 'TURN YOUR LOCATION ON';
const position = { coords: { latitude: -33.9, longitude: 151.2, accuracy: 10 } };
const device = jest.mocked(location);

/**
 * Each call makes a new store, so no state passes from one rendering to the next, even within a
 * test.
 */
const drawn = (content: React.ReactNode) => {
  const store = configureStore({ reducer: rootReducer });
  render(<Provider store={store}>{content}</Provider>);
  return store;
};
const openSheet = (props: Partial<ComponentProps<typeof FindRestaurant>> = {}) => {
  const onPressButton = jest.fn();
  const store = drawn(<FindRestaurant onPressButton={onPressButton} {...props} />);
  return { store, onPressButton };
};
/**
 * The async `act` lets the promises started by the press settle before the test goes on.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
const shareLocation = () => press('SHARE CURRENT LOCATION');
const openedScreens = () => jest.mocked(navigate).mock.calls;

beforeEach(() => {
  // This forgets the recorded calls but keeps the mocked answers, so the defaults are set again
  // below; a refusal from one test would otherwise last into the next.
  jest.clearAllMocks();
  device.askLocationPermission.mockResolvedValue(true);
  device.enableLocationServices.mockResolvedValue(true);
  device.readPosition.mockResolvedValue({ position, isPrecise: true } as never);
});

it.each([
  [false, SEARCH],
  [true, []],
])(
  'searches; inside the order set-up (%s) the host decides where that leads',
  async (withDelivery, ways) => {
    const { onPressButton } = openSheet({ withDelivery });
    await press('FIND A RESTAURANT');
    expect(openedScreens()).toEqual(ways);
    expect(onPressButton).toHaveBeenCalledTimes(1);
  },
);

// The placed order has the id '12' as text and the list has 12 as a number; the restaurant must be
// found all the same.
it('orders again from the last restaurant, unless the host does it', async () => {
  const lastStore = { id: '12', name: 'Bondi' };
  const { store } = openSheet({ lastStore, withDelivery: true });
  store.dispatch(storeActions.getStoresSuccess([{ id: 12, name: 'Bondi' }] as never));
  await press('BONDI');
  expect(store.getState().store.storeOrderTimeSlots.storeOrderTimesLoading).toBe(true);
  expect(openedScreens()).toEqual(SETUP);

  screen.unmount();
  const handleUseLastStore = jest.fn();
  openSheet({ lastStore, withDelivery: true, handleUseLastStore });
  await press('BONDI');
  expect(handleUseLastStore).toHaveBeenCalled();
  // Still the one call from the first half: with its own handler, the host is told and the sheet
  // opens no screen.
  expect(openedScreens()).toHaveLength(1);
});

it('keeps the last restaurant in mind until the list is there', async () => {
  const { store } = openSheet({ lastStore: { id: '12', name: 'Bondi' } });
  await press('BONDI');
  expect(openedScreens()).toEqual(SETUP);
  // The list arrives only after the press, and the id remembered from then picks Bondi out of it.
  store.dispatch(storeActions.getStoresSuccess([{ id: 12, name: 'Bondi' }] as never));
  expect(store.getState().store.selectedStore?.name).toBe('Bondi');
});

it('leads a shared position to the search, or hands it to the host', async () => {
  const { store } = openSheet();
  await shareLocation();
  expect(store.getState().user.locationPermissionGranted).toBe(true);
  expect(openedScreens()).toEqual(SEARCH);

  screen.unmount();
  const handleUseNearestStore = jest.fn();
  openSheet({ withDelivery: true, handleUseNearestStore });
  await shareLocation();
  expect(handleUseNearestStore).toHaveBeenCalledWith({
    latitude: -33.9,
    longitude: 151.2,
    version: 'AU',
  });
  // The single call is the search opened in the first half; handing over the position adds none.
  expect(openedScreens()).toHaveLength(1);
});

// The permission is granted but no position can be read. The stored permission alone is enough to
// open the search, by either system's button.
it.each(['ios', 'android'])('searches without a position, too: %s', async (system) => {
  jest.replaceProperty(operatingSystem, 'name', system);
  device.readPosition.mockResolvedValue(undefined);
  openSheet();
  await shareLocation();
  expect(openedScreens()).toEqual(SEARCH);
});

it('explains a refusal; a second question can still be answered with yes', async () => {
  device.askLocationPermission.mockResolvedValue(false);
  const { store } = openSheet();
  await shareLocation();
  expect(screen.getByText(DENIED)).toBeTruthy();
  expect(store.getState().user.locationPermissionGranted).toBe(false);
  expect(openedScreens()).toEqual([]);

  // The first answer goes to the button's own question, the second to the one `FindRestaurant`
  // asks after the refusal.
  device.askLocationPermission.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await shareLocation();
  expect(openedScreens()).toEqual(SEARCH);
});

it('leads nowhere when the permission is given after the sheet has closed', async () => {
  // Holds the promise's `resolve`, so the test can answer the question after the sheet is gone.
  const question = { answer: (_: boolean) => {} };
  device.askLocationPermission.mockReturnValueOnce(
    new Promise((resolve) => (question.answer = resolve)),
  );
  const { store } = openSheet();
  await shareLocation();
  screen.unmount();
  await act(async () => question.answer(true));
  // The answer is still stored, though the parent no longer hears of it.
  expect(store.getState().user.locationPermissionGranted).toBe(true);
  expect(openedScreens()).toEqual([]);
});

it.each([
  ['refused', () => device.askLocationPermission.mockResolvedValue(false)],
  ['no position', () => device.readPosition.mockResolvedValue(undefined)],
])('always lets the customer out of the prompt: %s', async (_, answer) => {
  // Set here rather than in the table, because `beforeEach` would overwrite an answer given
  // earlier.
  answer();
  const onComplete = jest.fn();
  drawn(
    <ShareLocationButton
      title="Next"
      shownInLocationPermissionModal
      onAskForLocationPermissionComplete={onComplete}
    />,
  );
  await press('Next');
  expect(onComplete).toHaveBeenCalledWith(undefined);
  expect(screen.queryByText(DENIED)).toBeNull();
});
