/*
 * Renders the finder, its order set-up step and the restaurant details against a store filled with
 * the AU seed, then checks the resulting state, the dispatched actions and the navigation.
 * Navigation and route are mocked and timers are fake, so the search delay passes only when a test
 * advances it. `start` builds the store for a test; its `show` has to be awaited before anything
 * is pressed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { OrderResponse } from '@zor/common/domain/types/order';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import seed from '../../../server/src/seed/restaurants.json';
import { screenStore } from '../../../test/screenStore';
import { navigate } from '../../navigation/navigate';
import { StoreDetailsContainer } from './details/StoreDetailsContainer';
import { RestaurantsContainer } from './finder/RestaurantsContainer';
import { WizardRestaurants } from './finder/WizardRestaurants';

jest.mock('../../navigation/navigate');
/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outer variables
 * whose names begin with `mock`. Tests change `params` on this one object before they render.
 */
const mockRoute = { params: {} };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Always focused, so the effects that load the list and set the toast run without a navigator.
  useIsFocused: () => true,
  useRoute: () => mockRoute,
}));

/**
 * Holds just enough to be told apart from no order; the cast covers the remaining fields.
 */
const openOrder = {
  orderId: 'o-1',
  basket: { basketItems: [], total: 20 },
} as never as OrderResponse;

const start = () => {
  const { store, sent } = screenStore();
  // Filled before rendering, because an empty list would make the finder request one.
  store.dispatch(storeActions.getStoresSuccess(seed.AU));
  const [first, second] = store.getState().store.stores;
  /** Once the question for the position is answered: without permission there is none. */
  const show = async (content: ReactElement) => {
    render(<Provider store={store}>{content}</Provider>);
    // Lets the promises started by rendering settle, with their state updates inside `act`.
    await act(async () => {});
  };
  return { store, first, second, show, sent };
};
const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  // Clears the recorded calls of `navigate`, which would otherwise carry over into the next test's
  // assertions.
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('orders from a restaurant of the list and drops the order that was open at another', async () => {
  const { store, second, show } = start();
  store.dispatch(storeActions.setStore(second));
  store.dispatch(orderActions.setOrderResponse(openOrder));
  await show(<RestaurantsContainer />);
  // Without a position and with several states no section starts open, so the restaurant can be
  // pressed only after its state.
  press('VIC');
  press('Collins Lane');
  expect(store.getState().store.selectedStore?.name).toBe('Collins Lane');
  expect(store.getState().order.getOrderResponse).toBeNull();
  expect(navigate).toHaveBeenCalledWith('OrderSetup', { confirmNavigatesTo: 'Menu' });
});

it('searches a second after the third letter, among the restaurants that pass the filter', async () => {
  const { store, show, sent } = start();
  const searches = () => sent(storeActions.storeSearch);
  await show(<RestaurantsContainer />);
  // Lets the empty search queued on mount go out first, so that it is part of the count taken
  // next.
  act(() => jest.advanceTimersByTime(1000));
  const before = searches().length;
  press('liquor');
  const box = screen.getByLabelText('SearchStoreInput');
  fireEvent(box, 'focus');
  fireEvent.changeText(box, 'Bo');
  act(() => jest.advanceTimersByTime(1000));
  // Two letters send nothing, even after the full delay.
  expect(searches()).toHaveLength(before);

  fireEvent.changeText(box, 'Bon');
  // Follows `Bon` within the same delay and replaces it, hence one more search and not two.
  fireEvent.changeText(box, 'Bond');
  act(() => jest.advanceTimersByTime(1000));
  expect(searches()).toHaveLength(before + 1);
  const { searchText, stores } = searches().at(-1)!.payload;
  expect(searchText).toBe('Bond');
  // A shorter list than the store's shows that the filtered restaurants were sent.
  expect(stores.length).toBeLessThan(store.getState().store.stores.length);
});

it('says when the filter leaves no restaurant', async () => {
  const { store, show } = start();
  const toast = () => store.getState().user.messageToast;
  await show(<RestaurantsContainer />);
  // Together the five tags match no restaurant. Pressing two of them again takes them out of the
  // filter, which brings restaurants back and clears the toast.
  for (const tag of ['liquor', 'drive thru', 'table service', 'coffee', 'breakfast']) press(tag);
  expect(toast()?.title).toMatch('try adjusting your filters');
  press('liquor');
  press('table service');
  expect(toast()).toBeNull();
});

it('orders from a pin of the map', async () => {
  const { store, show } = start();
  await show(<RestaurantsContainer />);
  press('MAP');
  // The pin's label carries the restaurant's place in the list, so it is looked up instead of
  // written down.
  const index = store.getState().store.stores.findIndex(({ name }) => name === 'Darwin Waterfront');
  fireEvent.press(screen.getByLabelText(`MAP_STORE_PIN_${index}`));
  press('Darwin Waterfront');
  expect(store.getState().store.selectedStore?.name).toBe('Darwin Waterfront');
});

// The same presses as in the finder screen, but here the choice goes to the callback alone: no
// restaurant is selected and nothing navigates.
it('hands the restaurant over in the order set-up and changes nothing itself', async () => {
  const { store, show } = start();
  const handleSetStore = jest.fn();
  await show(<WizardRestaurants handleSetStore={handleSetStore} />);
  press('VIC');
  press('Collins Lane');
  expect(handleSetStore).toHaveBeenCalledWith(expect.objectContaining({ name: 'Collins Lane' }));
  expect(store.getState().store.selectedStore).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
});

// An open order survives only if its restaurant is the one shown. With an order elsewhere the
// order is dropped, yet the next screen is still `Order`, because there was one when the button
// was pressed.
it.each([
  ['no order', false, false, 'Menu', null],
  ['an order here', true, true, 'Order', openOrder],
  ['an order elsewhere', true, false, 'Order', null],
])('orders from the details with %s', async (_, hasOrder, isSelected, next, order) => {
  const { store, first, second, show } = start();
  store.dispatch(storeActions.setStore(isSelected ? first : second));
  if (hasOrder) store.dispatch(orderActions.setOrderResponse(openOrder));
  // Has to be set before rendering, since the screen takes its restaurant from the route.
  mockRoute.params = { store: first };
  await show(<StoreDetailsContainer />);
  fireEvent.press(screen.getByLabelText('OrderFromRestaurantButton'));
  expect(store.getState().store.selectedStore?.id).toBe(first.id);
  expect(store.getState().order.getOrderResponse).toEqual(order);
  expect(navigate).toHaveBeenCalledWith('OrderSetup', { confirmNavigatesTo: next });
});

it('offers no directions to a restaurant without a place', async () => {
  const { first, show } = start();
  mockRoute.params = { store: first };
  await show(<StoreDetailsContainer />);
  expect(screen.getByText('GET DIRECTIONS')).toBeTruthy();
  // Removes the first rendering, so the second starts from the changed params.
  screen.unmount();
  mockRoute.params = { store: { ...first, latitude: undefined } };
  await show(<StoreDetailsContainer />);
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('GET DIRECTIONS')).toBeNull();
});
