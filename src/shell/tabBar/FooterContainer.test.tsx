/*
 * Checks the tab bar against the real root reducer: what the order button does with a full cart,
 * which restaurant is offered, and when a tab press navigates. Tests call open(), change the store
 * where needed, then press and read the screen, the recorded action types or the mocked
 * navigation. Time is faked, so delays pass only through wait().
 */
import { configureStore, type Middleware, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { configAnalytics } from '@zor/common/analytics/instance';
import { authActions } from '@zor/common/data/auth/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { guestActions } from '@zor/common/data/guest/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { rootReducer } from '@zor/common/data/store/rootReducer';
import { userActions } from '@zor/common/data/user/slice';
import { FeatureFlags } from '@zor/common/platform/featureFlags';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../test/placedOrder';
import { navigate } from '../../navigation/navigate';
import { gb } from '../flags/flagClient';
import { FooterContainer } from './FooterContainer';

jest.mock('../../navigation/navigate');
// No navigator surrounds the bar in these tests, so the hook is replaced; the screen always counts
// as focused.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));

const SETUP = ['OrderSetup', { confirmNavigatesTo: 'Menu' }];
const tabs = {
  index: 0,
  routes: [
    { key: 'home-1', name: 'Home' },
    { key: 'my-1', name: 'MyZOR' },
  ],
};
/**
 * emit has to return an event, since the tab reads defaultPrevented from it before it navigates.
 */
const navigation = { emit: jest.fn(() => ({ defaultPrevented: false })), navigate: jest.fn() };
const trackEvent = jest.fn();

const open = () => {
  const actions: string[] = [];
  const record: Middleware = () => (next) => (action) => {
    actions.push((action as UnknownAction).type);
    return next(action);
  };
  // The recorder replaces the default middleware, thunk included, so only plain actions can be
  // dispatched here.
  const store = configureStore({ reducer: rootReducer, middleware: () => new Tuple(record) });
  const bar = { state: tabs, navigation } as unknown as ComponentProps<typeof FooterContainer>;
  render(
    <Provider store={store}>
      <FooterContainer {...bar} />
    </Provider>,
  );
  const change = (...changes: UnknownAction[]) =>
    act(() => changes.forEach((each) => void store.dispatch(each)));
  return { store, change, actions };
};
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const pressText = (text: string) => fireEvent.press(screen.getByText(text));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const burrito = { productId: 1, quantity: 1 } as never;
const placedAt = (name: string, orderId: string) =>
  placedOrder(orderId, {}, { store: { id: '12', name } });

beforeEach(() => {
  jest.useFakeTimers();
  // This clears recorded calls but keeps implementations, so emit goes on returning its event.
  jest.clearAllMocks();
  configAnalytics({ trackEvent } as never);
  gb.setForcedFeatures(new Map([[FeatureFlags.COFFEE_LOYALTY, true]]));
});
afterEach(() => jest.useRealTimers());

/**
 * The time is read once, when the module loads, and not anew for each test.
 */
const readyToOrder = [
  storeActions.setStore({ id: 12, name: 'Bondi' } as never),
  orderActions.updateOrderInitialTime(Date.now()),
  orderActions.confirmOrderSetup(true),
];

it('reports a dropped cart as it was, empties it, and then asks for a new set-up', () => {
  const { change, actions, store } = open();
  change(...readyToOrder, cartActions.updateCart({ items: [burrito] }));
  // Emptied in place, because the recorder keeps pushing to this same array.
  actions.length = 0;

  press('order-button');
  expect(navigate).not.toHaveBeenCalled();
  // The report goes into the list of actions, so one comparison proves that it precedes the
  // clearing of the cart.
  trackEvent.mockImplementation(() => actions.push('report'));
  pressText('ABANDON');
  expect(actions).toEqual(['report', cartActions.clearCart.type, 'loyalty/getUserCoffeeLoyalty']);
  expect(store.getState().cart.items).toEqual([]);

  // Nothing at 499 ms and a call 1 ms later pin the delay at 500 ms.
  wait(499);
  expect(navigate).not.toHaveBeenCalled();
  wait(1);
  expect(navigate).toHaveBeenCalledWith(...SETUP);
});

it('goes on with a kept cart by what is known when the dialog has left', () => {
  const { change } = open();
  change(...readyToOrder, cartActions.updateCart({ items: [burrito] }));
  press('order-button');
  pressText('KEEP');
  // The set-up is undone while the dialog is still leaving; a target chosen at the press would
  // miss this.
  change(orderActions.confirmOrderSetup(false));
  wait(500);
  expect(jest.mocked(navigate).mock.calls).toEqual([SETUP]);
});

it('offers the last restaurant, a former member’s too, until the location is known', () => {
  const { change } = open();
  change(
    authActions.setTokenStatus(true),
    orderActions.setCurrentOrRecentOrders({
      currentOrRecentOrders: [placedAt('Bondi', '1')],
    } as never),
  );
  // Signed out again, the member's order still supplies the restaurant until a guest's order takes
  // over.
  change(authActions.setTokenStatus(false));
  press('order-button');
  expect(screen.getByText('BONDI')).toBeTruthy();
  change(guestActions.storeGuestOrder(placedAt('Newtown', '2')));
  expect(screen.getByText('NEWTOWN')).toBeTruthy();

  change(userActions.setLocationPermission(true));
  expect(screen.queryByText('NEWTOWN')).toBeNull();
});

it('opens the other tab only', () => {
  open();
  press('FooterTabHome');
  expect(navigation.emit).toHaveBeenCalledWith({
    type: 'tabPress',
    target: 'home-1',
    canPreventDefault: true,
  });
  // Home is already selected: its press is still emitted but leads nowhere.
  expect(navigation.navigate).not.toHaveBeenCalled();
  press('FooterTabMyZOR');
  expect(navigation.navigate).toHaveBeenCalledWith('MyZOR');
});
