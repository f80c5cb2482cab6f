/*
 * Runs `PendingLink` with a new store and a real navigator of empty pages. The tests start links
 * through `linkHandlers`, bring the awaited data or payment results by dispatching actions, and
 * then check which route is open and whether the cover lies over it. `navigationRef` is the app's
 * own, so `navigate` and `goBack` work here as they do there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { branchActions } from '@zor/common/data/branch/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { promoActions } from '@zor/common/data/promo/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { createAppStore } from '@zor/common/data/store/store';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { Provider } from 'react-redux';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { placedOrder } from '../../../test/placedOrder';
import { goBack, navigate, navigationRef } from '../../navigation/navigate';
import type { RouteName } from '../../navigation/routes';
import { linkHandlers } from './linkHandlers';
import { PendingLink } from './PendingLink';

const backEnd = startLocalBackEnd();
const Empty = () => null;
const Stack = createNativeStackNavigator();
/**
 * The first one is where the navigator starts. `PendingLink` takes 'Home' for a start page, so
 * each test begins on the home page, here without tabs.
 */
const pages = ['Home', 'Login', 'PromoDetails', 'RestaurantDetails', 'Restaurants', 'Status'];

/**
 * `PendingLink` stands beside the container, as it needs only the store and `navigationRef`.
 */
function start() {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          {pages.map((name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <PendingLink />
    </Provider>,
  );
  return {
    store,
    state: store.getState,
    // A function, so that each call answers for that moment, not for the start.
    route: () => navigationRef.getCurrentRoute()?.name,
    isCovered: () => !!screen.queryByLabelText('Loading'),
    // All actions go in without a pause. `PendingLink` follows a link in a microtask, so it sees
    // the state after the last of them.
    dispatch: (...actions: Parameters<typeof store.dispatch>[0][]) =>
      act(async () => actions.forEach((action) => store.dispatch(action))),
  };
}

/**
 * With a name that may be any route, the compiler would ask for parameters. The cast picks a route
 * without them; the name itself is passed on unchanged.
 */
const open = (name: RouteName) => act(async () => navigate(name as 'Notifications'));
/**
 * Works with fake timers only. The asynchronous variant also lets promises settle between timers.
 */
const pass = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
afterEach(() => jest.useRealTimers());

it('opens a promotion once its offers have arrived', async () => {
  const { store, route, dispatch } = start();
  // Neither a restaurant nor promotions are in the store yet, so the link has to wait.
  await act(async () => linkHandlers.Promo(store, { storeOfferId: 'offer-tacos' }));
  const promos = [{ id: 'p-1', storeOfferId: 'offer-tacos' }] as never;
  await dispatch(
    storeActions.setStore({ id: 12 } as StoreRecord),
    promoActions.setPromos({ promos }),
    promoActions.getStoreOffers(),
  );
  await waitFor(() => expect(route()).toBe('PromoDetails'));
});

describe('a link that waits for data', () => {
  const startWaiting = async () => {
    // Before `start()`, or the timers of `PendingLink` would be real ones and `pass` could not
    // move them.
    jest.useFakeTimers();
    const app = start();
    // Far later than the test looks, so the stores come from `bringStores` alone.
    backEnd.addRule({ method: 'GET', path: '/store$', status: 200, delayMs: 60_000 });
    await act(async () => linkHandlers.Restaurant(app.store, { id: '12' }));
    expect(app.isCovered()).toBe(true);
    // Exactly the time after which the cover is taken away. The link itself stays pending and is
    // tried again.
    await pass(5000);
    expect(app.isCovered()).toBe(false);
    const stores = [{ id: 12 }] as never;
    const bringStores = async () => {
      await app.dispatch(storeActions.getStoresSuccess(stores));
      // Runs what is already due without moving the clock on.
      await pass(0);
    };
    return { ...app, bringStores };
  };

  it('goes on while the customer stays on the home page', async () => {
    const { route, bringStores } = await startWaiting();
    await bringStores();
    expect(route()).toBe('RestaurantDetails');
  });

  it('ends when the customer opens another page', async () => {
    const { route, bringStores } = await startWaiting();
    // The page's key now differs from the one noted when the cover went, so the pending link is
    // cleared and the stores come too late for it.
    await open('Login');
    await bringStores();
    expect(route()).toBe('Login');
  });
});

describe('a link during a payment', () => {
  const startPaying = async () => {
    const app = start();
    await app.dispatch(CheckoutAction.beginPayment('o-1'));
    await act(async () => linkHandlers.Restaurants(app.store, {}));
    // During a payment the link neither opens its page nor covers the one below.
    expect([app.route(), app.isCovered()]).toEqual(['Home', false]);
    return app;
  };

  it('is followed once the customer has read why the payment failed', async () => {
    const { dispatch, route } = await startPaying();
    // The failure alone does not release the link; resetting the payment does.
    await dispatch(CheckoutAction.error({}));
    expect(route()).toBe('Home');
    await dispatch(CheckoutAction.resetPayment());
    expect(route()).toBe('Restaurants');
  });

  it('is dropped when the order is placed', async () => {
    const { dispatch, route } = await startPaying();
    await dispatch(CheckoutAction.initPaymentSuccess(placedOrder('o-1')));
    expect(route()).toBe('Home');
  });
});

it('gives up on the home page all that waits for a later one', async () => {
  const { dispatch, state } = start();
  const line = { id: 2504, name: 'Large Cola', quantity: 1 };
  // The wishes are given up on arriving at the home page, not while staying there, so the test has
  // to leave it first.
  await open('Restaurants');
  await dispatch(
    branchActions.setBranchState({ storeId: '12', categoryId: 201 }),
    MenuActions.needScrollToHotDrinks(true),
    dashboardActions.setRecentOrderToAddToCart([line]),
  );
  await open('Login');
  // 'Login' lies over 'Restaurants', and moving between pages other than the home page gives up
  // nothing.
  expect(state().branch.categoryId).toBe(201);
  // The stack is Home, Restaurants, Login: the first step back leads to 'Restaurants', the second
  // to 'Home', where the wishes end.
  await act(async () => goBack());
  await act(async () => goBack());
  expect(state().branch.categoryId).toBeUndefined();
  expect(state()).toMatchObject({
    menu: { needScrollToHotDrinks: false },
    dashboard: { recentOrderToAddToCart: null },
  });
});
