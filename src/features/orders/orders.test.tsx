/*
 * Runs the status screen and the order card against a store and a real navigator, and checks what
 * is shown, which actions are sent and which route is reached. Each test gets a fresh app from
 * start(), fills its store by dispatching, then mounts a screen and acts on it. The status tests
 * use fake timers and feed in answers as success actions; the reorder tests press the buttons and
 * read the cart.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { guestActions } from '@zor/common/data/guest/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import type { OrderFinalisationStatusType } from '@zor/common/domain/order/constants';
import { mapCheckoutResponseToOrderCardProps } from '@zor/common/domain/order/orderCards';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type {
  CheckoutResponse,
  OrderResponse,
  OrderStatusResponse,
} from '@zor/common/domain/types/order';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { appState } from '@zor/common/platform/appState';
import { checkNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { Provider } from 'react-redux';

import { placedOrder } from '../../../test/placedOrder';
import { screenStore } from '../../../test/screenStore';
import { navigationRef } from '../../navigation/navigate';
import type { StackRoutes } from '../../navigation/routes';
import { OrderCardContainer } from './cards/OrderCardContainer';
import { OrderStatusContainer } from './status/OrderStatusContainer';

// The default answer is false; a test that needs another one overrides it for a single call.
jest.mock('@zor/common/platform/permissions/notifications', () => ({
  checkNotificationPermission: jest.fn(async () => false),
}));

jest.mock('@zor/common/platform/featureFlags', () => ({
  ...jest.requireActual('@zor/common/platform/featureFlags'),
  // All flags are off, delivery included, so reordering without a restaurant leads to
  // 'Restaurants' and not to 'OrderSetup'.
  useFeatureIsOn: () => false,
}));

const Stack = createNativeStackNavigator<StackRoutes>();
/**
 * Stands in for screens of which only the route name matters.
 */
const Nothing = () => null;

const burrito = { productId: 2002, name: 'Burrito' } as CartItemModel;

/**
 * Builds the app around one store. `state` is the getter itself and has to be called, so that a
 * test reads the present state and not an old snapshot.
 */
const start = () => {
  const { store, sent } = screenStore();
  return {
    store,
    state: store.getState,
    // Dispatches the actions in the given order within one act, so rendering and effects have
    // settled when the promise resolves.
    dispatch: (...all: Parameters<typeof store.dispatch>[0][]) =>
      act(async () => all.forEach((action) => store.dispatch(action))),
    sent,
    route: () => navigationRef.getCurrentRoute()?.name,
    // The container gets the app's own navigationRef, which route() reads as well. A test that
    // leads to a further screen needs it registered here.
    show: (name: 'Status' | 'RecentOrders', component: React.ComponentType) =>
      render(
        <Provider store={store}>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator initialRouteName={name} screenOptions={{ animation: 'none' }}>
              <Stack.Screen name={name} component={component} />
              <Stack.Screen name="OrderSetup" component={Nothing} />
              <Stack.Screen name="Restaurants" component={Nothing} />
              <Stack.Screen name="NotificationPermission" component={Nothing} />
            </Stack.Navigator>
          </NavigationContainer>
        </Provider>,
      ),
  };
};

describe('the status screen', () => {
  // Makes the answer of the server for an order: the fixture's data with the progress code
  // replaced, wrapped as a success action.
  const statusOf = (
    orderId: string,
    code: 'CREATED' | 'READY',
    orderFinalisationStatus: OrderFinalisationStatusType = 'CREATED',
  ) => {
    const { order, orderCollectionType } = placedOrder(orderId);
    const orderProgressStatus = { ...order.orderProgressStatus!, orderProgressCode: code };
    const status: OrderStatusResponse = {
      ...order,
      orderCollectionType,
      orderProgressStatus,
      orderFinalisationStatus,
    };
    return orderActions.getOrderStatusSuccess(status);
  };
  // The order goes into the store before the screen is mounted, the same sequence as in openOrder.
  // `asked` counts the status requests sent so far.
  const follow = async (placed: CheckoutResponse) => {
    const app = start();
    await app.dispatch(CheckoutAction.setPaymentResponse(placed));
    app.show('Status', OrderStatusContainer);
    const asked = () => app.sent(orderActions.getOrderStatus).length;
    // Moves the fake clock inside act, so that timers, the promises they start and the renders
    // that follow are all worked off.
    return { ...app, asked, wait: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)) };
  };

  beforeEach(() => jest.useFakeTimers());
  // Brings back the real clock for the tests of ordering again.
  afterEach(() => jest.useRealTimers());

  it('asks until the order is ready, only while it is seen, and never over an open question', async () => {
    // Replaced by the screen's listener as soon as it subscribes, which lets the test send the app
    // to the background and back.
    let changeAppState: Parameters<typeof appState.subscribe>[0] = () => undefined;
    const current = jest.spyOn(appState, 'current').mockReturnValue('active');
    jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
      changeAppState = listener;
      return () => undefined;
    });
    const app = await follow(placedOrder('1'));
    await app.wait(11_000);
    // Eleven seconds pass without an answer, and still there is just the first request: the next
    // one waits for its answer.
    expect(app.asked()).toBe(1);
    await app.dispatch(statusOf('1', 'CREATED'));
    await app.wait(5000);
    expect(app.asked()).toBe(2);

    await app.dispatch(statusOf('1', 'CREATED'));
    // The comma expression first changes what current() returns and then passes the same state to
    // the listener, so both sources agree when the screen reacts.
    await act(async () => changeAppState((current.mockReturnValue('background'), 'background')));
    await app.wait(20_000);
    expect(app.asked()).toBe(2);
    await act(async () => changeAppState((current.mockReturnValue('active'), 'active')));
    // No time has passed since the return, so this request comes from becoming active again and
    // not from the timer.
    expect(app.asked()).toBe(3);

    await app.dispatch(statusOf('1', 'READY'));
    await app.wait(60_000);
    expect(app.asked()).toBe(3);
  });

  it('asks for the points once, when the kitchen has the order', async () => {
    const app = await follow(placedOrder('1'));
    await app.dispatch(authActions.setTokenStatus(true));
    // Returns the running total of loyalty requests, not those of this step.
    const tell = async (status: OrderFinalisationStatusType) => {
      await app.dispatch(statusOf('1', 'CREATED', status));
      await app.wait(6000);
      return app.sent(loyaltyActions.getUserLoyalty).length;
    };
    // A baseline, since signing in may already have asked for the points. From a baseline of 1 the
    // two steps below must give 2 and 2.
    const before = await tell('CREATED');
    // The awaits run from left to right: the first INPROGRESS adds a request, the repeated one
    // adds none.
    expect([await tell('INPROGRESS'), await tell('INPROGRESS')]).toEqual([before + 1, before + 1]);
  });

  it('shows what is known of the order when nobody answers, and nothing of another order', async () => {
    const app = await follow(placedOrder('1'));
    // An answer about another order must leave the screen loading.
    await app.dispatch(statusOf('2', 'READY'));
    expect(screen.getByText('ORDER LOADING')).toBeTruthy();
    await app.dispatch(orderActions.placedOrdersFailed({ statusCode: 500 }));
    expect(screen.getByText('ORDER PLACED')).toBeTruthy();
    expect(screen.getByText('471')).toBeTruthy();
  });

  it('shows the receipt of a delivery that ended without a link to its courier', async () => {
    const app = await follow(placedOrder('1', {}, { orderCollectionType: 'DELIVERY' }));
    // Until an answer arrives there is no receipt, and so no button to order again.
    expect(screen.queryByText('REORDER')).toBeNull();
    await app.dispatch(statusOf('1', 'READY'));
    expect(screen.getByText('REORDER')).toBeTruthy();
  });

  it('neither calls an order that failed in the kitchen placed nor offers its points', async () => {
    const app = await follow(placedOrder('1'));
    await app.dispatch(statusOf('1', 'CREATED'));
    // Both texts are proved to be there first, so that their absence after the failure means
    // something.
    expect(screen.getByText('ORDER PLACED')).toBeTruthy();
    expect(screen.getByText('LOGIN OR REGISTER TO CLAIM')).toBeTruthy();
    await app.dispatch(statusOf('1', 'CREATED', 'FAILED'));
    expect(screen.queryByText('ORDER PLACED')).toBeNull();
    expect(screen.queryByText('LOGIN OR REGISTER TO CLAIM')).toBeNull();
    expect(screen.getByText("We weren't able to complete your order.")).toBeTruthy();
  });

  it.each([
    ['1', true],
    ['2', false],
  ])('promises a guest the points of order %s for order 1: %s', async (orderId, isShown) => {
    // The same figures for both rows; only the order they belong to differs.
    const figures = { accruedPoints: 9, loyaltyRewardConversionLimit: 100 };
    const app = await follow(placedOrder('1'));
    await app.dispatch(guestActions.setGuestOrderLoyaltyPoints({ ...figures, orderId }));
    expect(!!screen.queryByText('You could earn')).toBe(isShown);
  });

  it('shows what it has of an address, and no way to an unknown place', async () => {
    // Only city and state are known. The text must join them without gaps for the missing parts.
    const store = { id: '12', name: 'George St', address: { city: 'Sydney', state: 'NSW' } };
    await follow(placedOrder('1', {}, { store } as Partial<CheckoutResponse>));
    expect(screen.getByText('Sydney, NSW')).toBeTruthy();
    expect(screen.queryByText('GET DIRECTIONS')).toBeNull();
  });

  // False means that permission can still be asked for, undefined that there is nothing to ask, so
  // the screen stays.
  it.each([
    [false, 'NotificationPermission'],
    [undefined, 'Status'],
  ])('asks for notifications only where they can be had (%p)', async (answer, route) => {
    jest.mocked(checkNotificationPermission).mockResolvedValueOnce(answer);
    const app = await follow(placedOrder('1'));
    await app.wait(1000);
    expect(app.route()).toBe(route);
  });

  it.each([
    ['empties the cart that was paid', '1', []],
    ['keeps the cart of another order', '2', [burrito]],
  ])('%s', async (_, openOrderId, items) => {
    const app = await follow(placedOrder('1'));
    // The cart and the open order have to be in place before the status arrives, because the
    // answer decides whether they are cleared.
    await app.dispatch(
      cartActions.addItemToCart({ cartItems: [burrito] }),
      orderActions.setOrderResponse({ orderId: openOrderId } as OrderResponse),
      statusOf('1', 'CREATED'),
    );
    expect(app.state().cart.items).toEqual(items);
    // The open order shares the fate of the cart: both are kept or both are dropped.
    expect(!!app.state().order.getOrderResponse).toBe(items.length > 0);
  });
});

describe('ordering again', () => {
  // The time until which the order was active is long gone, which makes it a past one; only such
  // cards have the REORDER button.
  const past = placedOrder('1', { activeOrderUntil: '2024-05-01T12:00:00Z' });
  const [card] = mapCheckoutResponseToOrderCardProps([past]);
  const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
  const names = (app: ReturnType<typeof start>) => app.state().cart.items.map(({ name }) => name);

  // Sets store and menu together, because useReorder adds straight to the cart only when it finds
  // both. With neither, it keeps the lines for later.
  const showCard = async (hasRestaurant: boolean) => {
    const app = start();
    if (hasRestaurant) {
      await app.dispatch(
        storeActions.setStore({ id: 12 } as StoreRecord),
        MenuActions.getMenuStructureSuccess({ menuStructure: { categoryLookup: {} } } as never),
      );
    }
    app.show('RecentOrders', () => <OrderCardContainer {...card} />);
    return app;
  };

  it('adds the lines once, however often it is tapped', async () => {
    const app = await showCard(true);
    const button = screen.getByText('REORDER');
    // Both presses hit the same button within one act. The first one navigates, so the second
    // finds the screen no longer focused and is dropped.
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    expect(names(app)).toEqual(['Large Cola']);
    expect(app.state().order.shouldUpdateOrder).toBe(true);
    expect(app.route()).toBe('OrderSetup');
  });

  it('keeps the lines for the restaurant to be chosen', async () => {
    const app = await showCard(false);
    await press('REORDER');
    expect(app.route()).toBe('Restaurants');
    // The line waits in the dashboard state and has not gone into the cart.
    expect(app.state().dashboard.recentOrderToAddToCart).toHaveLength(1);
  });

  it.each([
    ['KEEP', ['Burrito', 'Large Cola']],
    ['ABANDON', ['Large Cola']],
  ])('asks about a filled cart: %s', async (answer, lines) => {
    const app = await showCard(true);
    await app.dispatch(cartActions.addItemToCart({ cartItems: [burrito] }));
    await press('REORDER');
    // While the question is open nothing has been added or removed.
    expect(names(app)).toEqual(['Burrito']);
    await press(answer);
    // KEEP appends the old line to the burrito. ABANDON clears the cart and then follows the same
    // path, which leaves the old line alone.
    expect(names(app)).toEqual(lines);
  });
});
