/*
 * Checks that nothing of one member shows up for, or is sent along with, the next customer on the
 * same device. `startWithAnn` signs Ann in and fills the state and the storage with traces of her,
 * a test then ends her session in its own way, and `expectNothingOfAnn` searches what is left.
 * Payments are a case of their own: one that ends after its session is shown while nobody else has
 * signed in, and otherwise kept until its member is back.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { paymentFor } from '../../../../../test/payment';
import { placedOrder } from '../../../../../test/placedOrder';
import { sampleCart } from '../../../../../test/sampleCart';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { CollectionType } from '../../domain/order/constants';
import { createRatingOrder } from '../../domain/order/placedOrders';
import { RuntimeConfig } from '../../platform/config';
import { loadCurrentUserFromStorage, saveUserInStorage } from '../../platform/storage/storedUser';
import { authActions } from '../auth/slice';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { dashboardActions } from '../dashboard/slice';
import { memberRequest } from '../http/memberRequest';
import { registerUnauthorizedInterceptor } from '../http/tokenRefresh';
import { loyaltyActions } from '../loyalty/slice';
import { notificationsCenterActions } from '../notificationsCenter/slice';
import { orderActions } from '../order/slice';
import { promoActions } from '../promo/slice';
import { userActions } from '../user/slice';

const backEnd = startLocalBackEnd();
/**
 * The payment tests never set it, so after them the function of an earlier test runs once more. It
 * has to bear being called again.
 */
let unregister = () => {};
afterEach(() => unregister());

type App = Awaited<ReturnType<typeof startOrderingApp>>;

const signIn = async ({ store, state }: App, who: string) => {
  const username = `${who}@example.com`;
  store.dispatch(authActions.login({ username, password: 'Passw0rd1', deviceId: 'd-1' }));
  // The email is compared because the profile of the member before may still be there, and any
  // profile would then end the wait too early.
  await until(() => state().user.profile?.email === username && !!state().user.profile?.id);
  // `startWithAnn` takes the first reward right after this, so the rewards have to be in.
  await until(() => !state().loyalty.rewardsLoading && !state().loyalty.coffeeLoyaltyLoading);
};

/** Ann is in the middle of everything. */
const startWithAnn = async () => {
  const app = await startOrderingApp();
  const { store, menu, state } = app;
  const { dispatch } = store;
  unregister = registerUnauthorizedInterceptor(dispatch);
  await signIn(app, 'ann');
  // Ann's name goes into the free texts from here on, so that a plain text search can find
  // whatever is left behind.
  const order = placedOrder('Anns-order');
  const [line] = order.order.basket.basketItems;
  dispatch(
    orderActions.setupOrder({
      orderCollectionType: CollectionType.DELIVERY,
      orderASAP: true,
      delivery: { dropoffInstructions: 'Anns key is under the mat' },
      deliveryAddress: { fullAddress: 'Anns home' },
    } as never),
  );
  dispatch(orderActions.confirmOrderSetup(true));
  dispatch(orderActions.setIncludeCutlery(true));
  const promos = [{ id: 'p-1', imageUrl: 'Anns birthday' }];
  dispatch(promoActions.setPromos({ promos }));
  dispatch(promoActions.setAvailablePromos({ availablePromos: promos }));
  dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(menu).customised] }));
  // Relies on `signIn` having waited for the rewards; with an empty list this would set no reward.
  dispatch(loyaltyActions.updateActiveReward(state().loyalty.rewards[0]));
  dispatch(loyaltyActions.updateRedeemDollars(3.5));
  dispatch(dashboardActions.setRecentOrderToAddToCart([{ ...line, name: 'Anns cola' }]));
  dispatch(orderActions.updateRatedOrderAll(createRatingOrder(order)));
  dispatch(CheckoutAction.setPaymentResponse(order));
  dispatch(userActions.setTermsAndConditionsNeedsUpdate());
  dispatch(userActions.setShowMobileVerifyModal(true));
  dispatch(userActions.setExistingUserMobileVerify(true));
  dispatch(userActions.deleteAccountVerificationCodeSuccess());
  dispatch(userActions.setUserProfileError({ message: 'Anns error' }));
  dispatch(notificationsCenterActions.getNotificationsCenter());
  // The groups have to be in the state before the session ends, or their absence later would prove
  // nothing.
  await until(() => state().notificationsCenter.subscriptionGroups.length > 0);
  // Puts the member into storage as well, so that finding nobody there later shows a removal.
  await saveUserInStorage(state().login.currentUser!);
  return app;
};

/**
 * Takes up to 30 characters before a trace and 10 after it, so that a failed check prints where in
 * the state the trace sits. With the `g` flag, `match` gives every find, or null when there is
 * none. Case counts, so a new trace has to be spelled `Ann`, with a capital.
 */
const annsOwn = /.{0,30}(Ann|60143500000|Friday burrito|Subscribed).{0,10}/g;

/** The restaurants, the menu and the type of the set-up stay for the next customer. */
const expectNothingOfAnn = ({ state }: App) => {
  // Restaurants and menu are taken out before the search since they may stay. The menu is checked
  // for presence, so a clean-up that wipes too much fails as well.
  const { store: _, menu, ...left } = state();
  expect(menu.menuStructure).toBeTruthy();
  expect(JSON.stringify(left).match(annsOwn)).toBeNull();
  // Flags and amounts hold no text to search for, so they are compared one by one with their
  // values for a new customer.
  expect(left).toMatchObject({
    cart: { items: [] },
    loyalty: { activeReward: null, redeemDollars: null, loyalty: null, coffeeLoyalty: null },
    order: {
      userConfirmedOrderSetup: false,
      orderCollectionType: CollectionType.DELIVERY,
      includeCutlery: true,
    },
    user: {
      isTermsAndConditionsUpToDate: true,
      showMobileVerifyModal: false,
      existingUserMobileVerify: false,
      isAccountVerificationCodeSent: false,
    },
  });
};

// Each row ends the session in another way. The sign-outs only dispatch and wait for nothing, so
// the state has to be clean at once.
it.each<[string, (app: App) => unknown]>([
  ['signs out', ({ store }) => store.dispatch(authActions.logoutCurrentDevice())],
  ['signs out of all devices', ({ store }) => store.dispatch(authActions.logoutAllDevices())],
  [
    'loses the session',
    async () => {
      // With the refresh token expired too, the request cannot be saved by a refresh, and that
      // ends the session. Its own failure is swallowed, as only the effect on the state matters
      // here.
      backEnd.expireTokens({ refresh: true });
      await memberRequest('GET', 'user').catch(() => undefined);
    },
  ],
  [
    'deletes the account',
    async ({ store, state }) => {
      store.dispatch(userActions.verifyDeleteAccountCode({ code: 123456 }));
      await until(() => !state().login.isAuthSuccess);
    },
  ],
])('leaves nothing to the next customer when a member %s', async (_, leave) => {
  const app = await startWithAnn();
  await leave(app);
  expectNothingOfAnn(app);
  expect(await loadCurrentUserFromStorage()).toBeUndefined();
  await signIn(app, 'fresh');
  app.store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).customised] }));
  app.store.dispatch(
    orderActions.setupOrder({ orderCollectionType: CollectionType.PICK_UP, orderASAP: true }),
  );
  app.store.dispatch(orderActions.confirmOrderSetup(true));
  // Ann's own requests to `orders` are forgotten here, so that the check below sees just those
  // made for the next customer.
  backEnd.clearRequests();
  await app.syncAndWait();
  expect(JSON.stringify(backEnd.requestsTo('orders'))).not.toMatch(/Ann|ANN/);
});

it('ends the session of a member whom another one follows without a sign-out', async () => {
  const app = await startWithAnn();
  // No sign-out comes in between, so this login itself has to clear what Ann left.
  await signIn(app, 'fresh');
  expect(app.state().login).toMatchObject({ isAuthSuccess: true });
  // The token that requests go out with and the member in the state have to belong together, or
  // one member's requests would be made in the name of another.
  expect(RuntimeConfig.accessToken).toBe(app.state().login.currentUser?.accessToken);
  expect(app.state().cart.items).toEqual([]);
  expect(JSON.stringify(app.state().order)).not.toMatch(/Ann/);
});

// The second entry is the member who signs in while the payment is still on its way, or undefined
// for nobody.
it.each([
  ['shows a payment that ends after its session was lost', undefined],
  ['keeps a payment for the member who made it from the next one', 'fresh'],
])('%s', async (_, next) => {
  const app = await startOrderingApp();
  const { store, state } = app;
  await signIn(app, 'ann');
  store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).customised] }));
  await app.syncAndWait();
  await until(() => !state().checkout.getClientTokenLoading);
  // The back end takes the payment first and holds its answer back for 600 ms, which leaves time
  // for the sign-out in between.
  backEnd.addRule({ path: 'async-checkout', after: true, delayMs: 600 });
  store.dispatch(CheckoutAction.initPaymentAuthorized(paymentFor(state())));
  // The request has to be out before the sign-out, or there would be no payment left to end late.
  await until(() => backEnd.requestsTo('async-checkout').length === 1);
  store.dispatch(authActions.logoutCurrentDevice());
  if (next) await signIn(app, next);
  await allAnswered();
  // Nobody next: the late success shows. With `fresh` signed in it must not, and the response
  // stays null.
  expect(state().checkout.paymentSuccess).toBe(!next);
  if (!next) return;

  expect(state().checkout.paymentResponse).toBeNull();
  await signIn(app, 'ann');
  // Ann is back, and settling now brings up the payment that was kept for her.
  store.dispatch(CheckoutAction.settlePayments());
  await until(() => state().checkout.paymentSuccess);
});
