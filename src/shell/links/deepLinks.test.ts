/*
 * Feeds links to followDeepLinks on a real store and checks which routes navigate is called with
 * and what ends up in the state. A local back end answers the requests, while navigation, flags,
 * location permission and the openers of outside pages are mocked. Each test begins with a new
 * store whose restaurants are loaded before the listener is attached; a test that needs another
 * start stops that listener first. A link that has to wait leaves its next attempt in
 * branch.navigationAction, which the tests call by hand after changing the state.
 */
import { authActions } from '@zor/common/data/auth/slice';
import { forgetPayment, notePayment } from '@zor/common/data/checkout/paymentsUnderWay';
import { CheckoutAction } from '@zor/common/data/checkout/slice';
import { createOrderSync } from '@zor/common/data/order/orderSync';
import { orderActions } from '@zor/common/data/order/slice';
import { setUpOrder } from '@zor/common/data/order/setUpOrder';
import { promoActions } from '@zor/common/data/promo/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { type AppStore, createAppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { CollectionType } from '@zor/common/domain/order/constants';
import type { OrderSetupRecord } from '@zor/common/domain/types/order';
import { attribution } from '@zor/common/platform/attribution';
import { openLink, openSystemLink } from '@zor/common/platform/links';
import { checkLocationPermission } from '@zor/common/platform/location';
import { markSocialSignInStarted } from '@zor/common/platform/storage/socialSignIn';
import { requestStoreReview } from '@zor/common/platform/storeReview';

import { startLocalBackEnd, until } from '../../../test/localBackEnd';
import { navigate, resetNavigationToDashboard } from '../../navigation/navigate';
import { isDeliveryOn } from '../flags/flagClient';
import { followDeepLinks } from './deepLinks';

// Jest hoists these calls above the imports, so the link handlers get the mocks as well, not only
// this file.
jest.mock('../../navigation/navigate', () => ({
  navigate: jest.fn(),
  resetNavigationToDashboard: jest.fn(),
}));
jest.mock('../flags/flagClient', () => ({ isDeliveryOn: jest.fn() }));
// Both functions do nothing here, so links come in through attribution.openURL or through
// subscribed callbacks that a test calls itself.
jest.mock('@zor/common/platform/attribution/systemLinks', () => ({
  hearSystemLinks: jest.fn(),
  forgetStartLink: jest.fn(),
}));
jest.mock('@zor/common/platform/links', () => ({ openLink: jest.fn(), openSystemLink: jest.fn() }));
jest.mock('@zor/common/platform/location', () => ({ checkLocationPermission: jest.fn() }));
jest.mock('@zor/common/platform/storeReview', () => ({ requestStoreReview: jest.fn() }));

/**
 * Shared by the whole file. Tests that look at all requests clear the record first, because
 * loading the restaurants has already left some in it.
 */
const backEnd = startLocalBackEnd();

let store: AppStore;
let stop: () => void;
/**
 * Reads through the variable, so after a second start it shows the new store.
 */
const state = () => store.getState();

/**
 * Returns all navigate calls since the mocks were last cleared, not just those of this link. A
 * second link that leads nowhere therefore still yields the calls of the first.
 */
const follow = async (link: string) => {
  attribution.openURL(link);
  // Some links ask for a permission or a stored value first.
  await new Promise((resolve) => setTimeout(resolve, 1));
  return jest.mocked(navigate).mock.calls as unknown[][];
};

/**
 * With false the listener meets an empty list and asks for the restaurants itself, so a link can
 * arrive while they are still loading. The call overwrites stop, so a listener that is still
 * running must be stopped before.
 */
const start = async (hasRestaurants = true) => {
  store = createAppStore();
  if (hasRestaurants) {
    store.dispatch(storeActions.getStores());
    await until(() => state().store.stores.length > 0);
  }
  stop = followDeepLinks(store);
};

beforeEach(async () => {
  // This empties the recorded calls but keeps the return values, which is why the flag and the
  // permission are set again below. Otherwise the delivery test would leave delivery on for those
  // after it.
  jest.clearAllMocks();
  jest.mocked(isDeliveryOn).mockReturnValue(false);
  jest.mocked(checkLocationPermission).mockResolvedValue(false);
  await start();
});
afterEach(() => stop());

const signIn = () => store.dispatch(authActions.setTokenStatus(true));

/**
 * A complete cart line, with price equal to quantity times unitPrice (1 × 18.5). The refused lines
 * further down are mostly this one with a single field spoilt.
 */
const burrito = { productId: 2002, name: 'Burrito', quantity: 1, unitPrice: 18.5, price: 18.5 };
/**
 * The JSON has to be encoded, as a raw & or # inside it would end the parameter early.
 */
const withItem = (item: unknown) => `Cart?productItem=${encodeURIComponent(JSON.stringify(item))}`;

it('starts no new order over a payment whose outcome is awaited', async () => {
  await notePayment({ orderId: 'o-1', amount: 5, startedAt: Date.now() });
  expect(await follow('dedori://Cart')).toEqual([]);
  expect(await follow('dedori://Cart?id=12&tableNumber=')).toEqual([]);
  // Once the payment is forgotten the same link gets through, which shows that the payment alone
  // held it back. The single entry also shows that the two earlier links added no route.
  await forgetPayment('o-1');
  expect(await follow('dedori://Cart')).toEqual([['OrderSetup', { confirmNavigatesTo: 'Order' }]]);
});

describe('a signed-out customer', () => {
  // Each row holds a path with its query and the complete list of expected calls. Path names must
  // match exactly: "menu" and "Menu/" are no keys of linkHandlers, and "constructor" is only an
  // inherited one, which Object.hasOwn rejects. A parameter given twice counts as none, so Menu
  // with two storeIds falls back to the restaurant choice, while Restaurant with two ids opens
  // nothing.
  it.each<[string, unknown[][]]>([
    ['Promo', []],
    ['Restaurant?id=12', [['RestaurantDetails', { store: expect.objectContaining({ id: 12 }) }]]],
    ['Restaurant?id=12a', [['RestaurantDetails', { store: expect.objectContaining({ id: 12 }) }]]],
    ['Restaurant?id=999', []],
    ['Restaurant?id=12&id=13', []],
    ['Restaurant?id', []],
    ['Restaurants', [['Restaurants', {}]]],
    ['Menu', [['Restaurants', {}]]],
    ['Menu?storeId=12', [['Menu']]],
    ['Menu?storeId=12&storeId=13', [['Restaurants', {}]]],
    ['Menu?storeId=../user', [['Restaurants', {}]]],
    ['Menu/', []],
    ['menu', []],
    ['constructor', []],
    ['Cart', [['OrderSetup', { confirmNavigatesTo: 'Order' }]]],
    ['Cart?storeId=12', [['Order']]],
    ['Cart?storeId=999', []],
    ['OrderSetup?storeId=12&tableNumber=7', [['Menu']]],
    ['OrderSetup?storeId=12', []],
    ['OrderStatus?orderId=o-1', []],
    ['Registration', [['Login', { activeTab: 'register', loginNavigatesTo: 'Home' }]]],
    ['Login', [['Login', { activeTab: 'login', loginNavigatesTo: 'Home' }]]],
    ['ForgotPassword', [['ForgotPassword']]],
    ['ChangePassword', []],
    ['MyZor', [['MyZOR']]],
    ['MyVorla', [['Login', { loginNavigatesTo: 'MyVorla' }]]],
    ['PersonalDetails', [['Login', { loginNavigatesTo: 'UserManagement' }]]],
    ['Barcode', []],
    ['QRscanner', [['QRscanner']]],
    ['Notifications', [['Notifications']]],
    ['RecentOrders', [['RecentOrders']]],
    ['NotificationPermission', [['NotificationPermission']]],
    ['LocationPermissionModal', [['LocationPermissionModal']]],
    ['FindMyPoints', [['FindMyPoints']]],
    ['ReferAFriend', [['ReferAFriend']]],
    ['', []],
  ])('follows %p', async (path, routes) => {
    expect(await follow(`dedori://${path}`)).toEqual(routes);
  });
});

describe('a member', () => {
  // The sign-in pages stay closed for somebody who is signed in. For MyVorla the order counts:
  // MyZOR is opened first and MyVorla after it.
  it.each<[string, unknown[][]]>([
    ['Login', []],
    ['Registration', []],
    ['ForgotPassword', []],
    ['MyVorla', [['MyZOR'], ['MyVorla']]],
    ['PersonalDetails', [['UserManagement']]],
    ['Barcode', [['Barcode', { source: 'Home' }]]],
  ])('follows %p', async (path, routes) => {
    signIn();
    expect(await follow(`dedori://${path}`)).toEqual(routes);
  });

  // The number is how often navigate is called. Nobody signs in here, as the handler decides by
  // the sign-in types in the profile.
  it.each([
    [['Password'], 1],
    [['Google'], 0],
  ])('with %p changes the password %i times', async (activatedAuthenticationTypes, times) => {
    store.dispatch(userActions.setUserProfile({ activatedAuthenticationTypes } as never));
    expect(await follow('dedori://ChangePassword')).toHaveLength(times);
  });
});

it('opens pages of the brand, and no page without a link', async () => {
  for (const path of ['ContactUs', 'TermsConditions', 'PrivacyPolicy']) {
    await follow(`dedori://${path}`);
  }
  // Only the paths are compared, because the rest of the address depends on the state that
  // chainPages reads.
  const pages = jest.mocked(openLink).mock.calls.map(([address]) => new URL(address).pathname);
  expect(pages).toEqual(['/contact-us/', '/terms-conditions/', '/privacy-policy/']);
});

describe('with delivery inside the app', () => {
  it.each(['Menu', 'Restaurants'])('sets the order up first for %p', async (path) => {
    jest.mocked(isDeliveryOn).mockReturnValue(true);
    // Restaurant 12 is selected, yet Menu does not open it: with delivery on, openMenu ignores the
    // selection, finds no storeId and goes to the set-up.
    store.dispatch(storeActions.selectStoreById({ storeId: 12 }));
    expect(await follow(`dedori://${path}`)).toEqual([
      ['OrderSetup', { confirmNavigatesTo: 'Menu' }],
    ]);
  });
});

describe('the menu of a restaurant', () => {
  it('is the selected one without an id', async () => {
    store.dispatch(storeActions.selectStoreById({ storeId: 5 }));
    expect(await follow('dedori://Menu?section=2&cat=201')).toEqual([['Menu']]);
    // The types differ on purpose: storeId comes from id.toString(), section stays the text of the
    // link, and cat is turned into a number.
    expect(state().branch).toMatchObject({ storeId: '5', section: '2', categoryId: 201 });
    // Now that the set-up is confirmed and restaurant 5 is selected, a further menu link for 5
    // would leave the order alone.
    expect(state().order.userConfirmedOrderSetup).toBe(true);
  });
});

describe('a menu link while an order is open', () => {
  const delivery = {
    orderCollectionType: CollectionType.DELIVERY,
    orderASAP: true,
    deliveryAddress: { fullAddress: '5 Station St' },
  };
  const table = {
    orderCollectionType: CollectionType.TABLE_SERVICE,
    orderASAP: true,
    tableNumber: '7',
  };
  // The non-null assertion relies on the restaurants being loaded, which beforeEach has seen to,
  // and on an id that the local back end knows.
  const setUpAt = (storeId: number, setup?: OrderSetupRecord) =>
    setUpOrder(
      store,
      state().store.stores.find(({ id }) => id === storeId)!,
      setup,
    );

  it('leaves an order that is set up there as it is', async () => {
    setUpAt(12, delivery);
    await follow('dedori://Menu?storeId=12');
    expect(state().order).toMatchObject(delivery);
    // Neither the set-up nor the link asks for the menu, since a link to the restaurant of a
    // confirmed order does no more than navigate.
    expect(backEnd.requestsTo('/menu/1/12')).toEqual([]);
  });

  it('starts a pickup where nothing is set up any more', async () => {
    setUpAt(12, table);
    // The same restaurant is not enough: without a confirmed set-up the link starts afresh, and
    // the earlier table service is not brought back.
    store.dispatch(orderActions.clearOrderSetup());
    await follow('dedori://Menu?storeId=12');
    expect(state().order).toMatchObject({
      orderCollectionType: 'PICKUP',
      userConfirmedOrderSetup: true,
    });
  });

  it('tells that the cart goes to another restaurant', async () => {
    // A pickup at 12 with a burrito in the cart, so the link to restaurant 5 has something to
    // move.
    setUpAt(12, { ...table, orderCollectionType: CollectionType.PICK_UP });
    await follow(`dedori://${withItem(burrito)}`);
    await follow('dedori://Menu?storeId=5');
    expect(state().order.showOrderUpdatedModal).toBe(true);
  });
});

describe('the own address of a page that is loaded anew', () => {
  // The cart links expect this too: after the set-up the customer comes to the menu, not to the
  // cart.
  const setUpFor = [['OrderSetup', { confirmNavigatesTo: 'Menu' }]];

  // No tables are served at the airport (8), but for those who sit there with a code.
  it.each([
    ['Menu?storeId=12&isOwnAddress=true', 12, 'PICKUP', undefined],
    ['Menu?storeId=8&cat=201&tableNumber=&isOwnAddress=true', 8, 'TABLE', ''],
    ['Menu?storeId=12&tableNumber=', 12, 'TABLE', ''],
    ['Cart?id=12&isOwnAddress=true', 12, 'PICKUP', undefined],
    ['Cart?id=8&tableNumber=&isOwnAddress=true', 8, 'TABLE', ''],
  ])('asks for the set-up: %p', async (path, id, orderCollectionType, tableNumber) => {
    expect(await follow(`dedori://${path}`)).toEqual(setUpFor);
    const { order, store: restaurants } = state();
    expect(restaurants.selectedStore?.id).toBe(id);
    // Restaurant and collection type are filled in already, but the customer still has to confirm
    // them. The third row shows that an empty tableNumber asks for this even without isOwnAddress.
    expect(order).toMatchObject({ orderCollectionType, userConfirmedOrderSetup: false });
    // Here '' means a table that is not named yet and undefined means no table, so the two must
    // not be mixed up.
    expect(order.tableNumber).toBe(tableNumber);
  });
});

describe('a link that starts the app', () => {
  it.each([
    ['Menu?storeId=12', 'Menu'],
    ['Cart?storeId=12', 'Order'],
    ['OrderSetup?storeId=12&tableNumber=7', 'Menu'],
    ['Restaurant?id=12', 'RestaurantDetails'],
  ])('waits for the restaurants with %p', async (path, route) => {
    stop();
    await start(false);
    expect(await follow(`dedori://${path}`)).toEqual([]);
    // An attempt before the restaurants have arrived must neither navigate nor use the link up, as
    // the next attempt has to succeed.
    state().branch.navigationAction?.();
    expect(navigate).not.toHaveBeenCalled();

    await until(() => state().store.stores.length > 0);
    state().branch.navigationAction?.();
    expect(jest.mocked(navigate).mock.calls.map(([name]) => name)).toEqual([route]);
    // The details page is left out because its link is only expected to show the restaurant, not
    // to select it for the order.
    if (route !== 'RestaurantDetails') expect(state().store.selectedStore?.id).toBe(12);
    expect(state().branch).toMatchObject({ hasPendingNavigation: false, tableServiceError: false });
  });

  it('is followed though the restaurants are refused once', async () => {
    stop();
    // Only the first request is refused. The path is a pattern whose $ keeps it from matching
    // addresses that go on after /store.
    backEnd.addRule({ method: 'GET', path: '/store$', status: 503, times: 1 });
    await start(false);
    await follow('dedori://OrderSetup?storeId=12&tableNumber=7');
    await until(() => !!state().store.error);
    // followDeepLinks asks for restaurants only at the moment the list turns empty, so after a
    // refusal the next request has to come from elsewhere. This attempt is made while the error is
    // still in the state.
    state().branch.navigationAction?.();
    await until(() => state().store.stores.length > 0);
    state().branch.navigationAction?.();
    expect(navigate).toHaveBeenCalledWith('Menu');
  });

  it.each([
    ['Menu?storeId=12', false],
    ['OrderSetup?storeId=12&tableNumber=7', true],
  ])(
    'is given up when the restaurants cannot be loaded, but not for an old failure: %p',
    async (path, tableServiceError) => {
      stop();
      const failure = { method: 'GET', path: '/store$', status: 500 };
      // This failure happens before the link arrives, so its error is already in the state when
      // the waiting begins.
      backEnd.addRule({ ...failure, times: 1 });
      await start(false);
      await until(() => !!state().store.error);
      // Two more failures are lined up for the link itself. The delay of 300 ms leaves time to
      // check that the old error alone does not end the waiting.
      backEnd.addRule({ ...failure, delayMs: 300, times: 2 });
      await follow(`dedori://${path}`);
      state().branch.navigationAction?.();
      expect(state().branch.hasPendingNavigation).toBe(true);

      // They are asked for a second time.
      for (const isWaiting of [true, false]) {
        // Remembering the error lets until notice the next change. After the first new failure the
        // link is still pending, after the second it is given up.
        const oldError = state().store.error;
        await until(() => state().store.error !== oldError);
        state().branch.navigationAction?.();
        expect(state().branch.hasPendingNavigation).toBe(isWaiting);
      }
      // Only the table link reports the failure in the state; the menu link ends silently.
      expect(state().branch.tableServiceError).toBe(tableServiceError);
      expect(navigate).not.toHaveBeenCalled();
    },
  );
});

describe('a link that is early', () => {
  // Stands for the next attempt at a waiting link. As with follow, the result covers all calls of
  // the test so far.
  const tryAgain = () => {
    state().branch.navigationAction?.();
    return jest.mocked(navigate).mock.calls as unknown[][];
  };

  it.each([
    'Restaurants',
    'Menu?storeId=5',
    'Cart?storeId=5',
    'OrderSetup?storeId=12&tableNumber=7',
  ])('leaves an order alone that is being paid: %p', async (path) => {
    store.dispatch(CheckoutAction.beginPayment('o-1'));
    const { order } = state();
    expect(await follow(`dedori://${path}`)).toEqual([]);
    expect(tryAgain()).toEqual([]);
    // Identity is checked, not equality: a reducer that changes anything returns a new object, so
    // the same one proves that the order was not touched.
    expect(state().order).toBe(order);
  });

  it('waits for the whole profile before it changes the password', async () => {
    signIn();
    // Signed in, but with the profile still loading, so the sign-in types are not known yet and
    // the link can be neither followed nor refused.
    store.dispatch(userActions.loading());
    await follow('dedori://ChangePassword');
    expect(tryAgain()).toEqual([]);
    const profile = { activatedAuthenticationTypes: ['Password'] };
    store.dispatch(userActions.setUserProfile(profile as never));
    expect(tryAgain()).toEqual([['ChangePassword']]);
  });

  it('waits for the promotions, and opens only one that there is', async () => {
    await follow('dedori://Promo?storeOfferId=offer-tacos');
    expect(tryAgain()).toEqual([]);
    // Promotion and offer belong together by the same id, storeOfferId here and brazeOfferId
    // there.
    const promo = { id: 'p-1', storeOfferId: 'offer-tacos' };
    const offer = { brazeOfferId: 'offer-tacos' } as never;
    store.dispatch(promoActions.setStoreOffers({ storeOffers: [offer] }));
    store.dispatch(promoActions.setAvailablePromos({ availablePromos: [promo] }));
    expect(tryAgain()).toEqual([['PromoDetails']]);
    // The one call is still PromoDetails from above. The promotions are known by now, so an id
    // without an offer adds nothing.
    expect(await follow('dedori://Promo?storeOfferId=offer-gone')).toHaveLength(1);
  });

  it('gives up promotions that never come', async () => {
    await follow('dedori://Promo?storeOfferId=offer-tacos');
    // Moves the clock 11 seconds ahead, past the time the link is willing to wait, without really
    // waiting.
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11_000);
    expect(tryAgain()).toEqual([]);
    expect(state().branch.hasPendingNavigation).toBe(false);
    // Needed because clearAllMocks does not bring the real clock back, and the following tests
    // would run with a time that stands still.
    now.mockRestore();
  });
});

describe('a product in a link', () => {
  it('goes into the cart', async () => {
    await follow(`dedori://${withItem(burrito)}`);
    expect(state().cart.items).toEqual([burrito]);
    // The flag marks that the order has changed and still has to be sent; the test with
    // createOrderSync waits for it to be cleared.
    expect(state().order.shouldUpdateOrder).toBe(true);
  });

  it.each([
    5,
    'x',
    [],
    null,
    {},
    { ...burrito, quantity: 0 },
    { ...burrito, price: '18' },
    { ...burrito, addModifier: 'all' },
    { ...burrito, parts: [{ productId: 1 }] },
  ])('is left out when it is no cart line: %j', async (item) => {
    // A bad line costs only the product: the link is still followed and opens one page.
    expect(await follow(`dedori://${withItem(item)}`)).toHaveLength(1);
    expect(state().cart.items).toEqual([]);
  });

  it('is left out when it is no JSON', async () => {
    // The parameter decodes to "{half", on which JSON.parse throws. The cart has to open all the
    // same.
    expect(await follow('dedori://Cart?productItem=%7Bhalf')).toHaveLength(1);
    expect(state().cart.items).toEqual([]);
  });
});

it('sets up table service with the restaurant’s own first time, or none yet', async () => {
  store.dispatch(storeActions.selectStoreById({ storeId: 5 }));
  store.dispatch(storeActions.setStoreOrderTimeslotsAndOffset({ storeId: 5, basketValue: 0 }));
  // Puts the times of restaurant 5 into the state. The null orderTime below then shows that they
  // are not used for restaurant 12.
  await until(() => state().store.storeOrderTimeSlots.storeId === 5);
  await follow('dedori://OrderSetup?storeId=12&tableNumber=7');
  expect(state().order).toMatchObject({
    orderCollectionType: 'TABLE',
    tableNumber: '7',
    tableInit: 'QR',
    orderASAP: true,
    orderTime: null,
  });
  await until(() => !!state().menu.menuStructure);
  expect(state().menu.menuStructure?.store.storeId).toBe(12);
});

it.each([
  ['Menu?storeId=5', { storeId: 5, collectionType: 'PICKUP' }],
  ['Cart?storeId=5', { storeId: 5, collectionType: 'PICKUP' }],
  [
    'OrderSetup?storeId=12&tableNumber=7',
    { storeId: 12, collectionType: 'TABLE', tableNumber: '7' },
  ],
])('takes the open order along to %p', async (path, expected) => {
  // The sync is not part of followDeepLinks, so this test starts it and has to stop it again at
  // the end.
  const stopSync = createOrderSync(store).start();
  await follow('dedori://OrderSetup?storeId=12&tableNumber=3');
  await follow(`dedori://${withItem(burrito)}`);
  // The first order must be answered and nothing left to send, or a late request for table 3 would
  // be counted among those after the link.
  await until(() => !!state().order.getOrderResponse && !state().order.shouldUpdateOrder);
  backEnd.clearRequests();

  await follow(`dedori://${path}`);
  // Object() turns a missing body into an empty object, so requests without one are filtered out
  // instead of throwing.
  const sent = () => backEnd.requests().filter(({ body }) => !!Object(body).basketItems);
  await until(() => sent().length > 0);
  // Exactly one order is sent, already with the new restaurant, type and table. In the last row
  // the restaurant stays 12 and only the table changes, from 3 to 7.
  expect(sent().map(({ body }) => body)).toEqual([expect.objectContaining(expected)]);
  expect(state().cart.items).toHaveLength(1);
  stopSync();
});

it('tells the scanner that a table code is wrong', async () => {
  // The restaurants are loaded and 999 is not among them, so the code is judged at once, without
  // waiting.
  await follow('dedori://OrderSetup?storeId=999&tableNumber=7');
  expect(state().branch.tableServiceError).toBe(true);
});

describe('an order', () => {
  const requestedOrders = () => backEnd.requestsTo('/orders/o-1').length;

  it('is asked for with a plain id only', async () => {
    signIn();
    // Whatever was asked for at the start has to go, as the next check expects no request at all.
    backEnd.clearRequests();
    // The id becomes part of the request path, as in /orders/o-1, so one with slashes must not
    // lead to any request.
    await follow('dedori://OrderStatus?orderId=../auth/logoutAll');
    expect(backEnd.requests()).toEqual([]);
    await follow('dedori://OrderStatus?orderId=o-1');
    await until(() => requestedOrders() > 0);
  });

  it.each([
    ['with its details when it is past', 'COMPLETED', ['OrderDetails']],
    ['with what became of it when it failed', 'FAILED', ['Status', {}]],
  ])('opens once it has arrived, %s', async (_, orderFinalisationStatus, screen) => {
    signIn();
    await follow('dedori://OrderStatus?orderId=o-1');
    // Both rows share a time long past, so the finalisation status alone decides between the
    // details and the status page.
    const activeOrderUntil = '2020-01-01T00:00:00Z';
    const placed = { order: { orderId: 'o-1', activeOrderUntil, orderFinalisationStatus } };
    store.dispatch(CheckoutAction.setPaymentResponse(placed as never));
    store.dispatch(orderActions.getOrderByIdSuccess(placed as never));
    state().branch.navigationAction?.();
    expect(jest.mocked(navigate).mock.calls).toEqual([screen]);
  });
});

describe('the return of a social sign-in', () => {
  it('is finished once, and only when it was started here', async () => {
    expect(await follow('dedori://social?code=stranger')).toEqual([]);

    await markSocialSignInStarted();
    await follow('dedori://social?code=mine');
    // The dashboard is put back first, and Social is opened on top of it.
    expect(resetNavigationToDashboard).toHaveBeenCalledTimes(1);
    expect(navigate).toHaveBeenCalledWith('Social', { code: 'mine' });

    // The one call is the earlier Social with "mine". That link used up the note of the started
    // sign-in, so a further code finds none.
    expect(await follow('dedori://social?code=another')).toHaveLength(1);
  });

  it('is given up by whoever signs in meanwhile, also for the time after', async () => {
    await markSocialSignInStarted();
    store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
    await until(() => state().login.isAuthSuccess);
    store.dispatch(authActions.logoutCurrentDevice());
    // Signing in must also discard the started sign-in. The check of isAuthSuccess would not be
    // enough, since the customer has signed out again.
    expect(await follow('dedori://social?code=late')).toEqual([]);

    signIn();
    await markSocialSignInStarted();
    // The reverse case: the sign-in was started, but somebody is signed in when the link returns.
    expect(await follow('dedori://social?code=later')).toEqual([]);
  });
});

it('asks for a review in the store', async () => {
  expect(await follow('dedori://appstore-review')).toEqual([]);
  // Once, although a link is both opened and reported: the review is asked for at the opening, and
  // the path is no key of linkHandlers.
  expect(requestStoreReview).toHaveBeenCalledTimes(1);
});

describe('a link of the deep-link service', () => {
  // Gives access to the callbacks handed to attribution.subscribe, so a test can play the service
  // itself. The spy still calls through, so the subscription is real and stop keeps working.
  const reports = () => {
    stop();
    const subscribe = jest.spyOn(attribution, 'subscribe');
    stop = followDeepLinks(store);
    return subscribe.mock.calls[0][0];
  };

  it('leads where its data says, also when it is for the web', () => {
    const params = {
      $web_only: true,
      $canonical_url: 'https://example.com/',
      path: 'RecentOrders',
    };
    // The data holds no link, so the destination comes from its path. The web page is opened in
    // addition, not instead.
    reports().onOpenComplete({ error: null, params });
    expect(openSystemLink).toHaveBeenCalledWith('https://example.com/');
    expect(navigate).toHaveBeenCalledWith('RecentOrders');
  });

  it('is dropped after an error, which does not touch the next one', () => {
    const { onOpenStart, onOpenComplete } = reports();
    onOpenStart({ uri: 'dedori://MyZor' });
    // The opening of MyZor has set isHandled. The failed report must reset it before giving up, or
    // RecentOrders would be taken for a link already handled.
    onOpenComplete({ error: 'offline' });
    onOpenComplete({ error: null, params: { path: 'RecentOrders' } });
    expect(jest.mocked(navigate).mock.calls).toEqual([['MyZOR'], ['RecentOrders']]);
  });
});
