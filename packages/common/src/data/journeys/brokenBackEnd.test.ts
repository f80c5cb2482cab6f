/*
 * Loads everything for a signed-in member, then has every request answered with one kind of
 * failure or nonsense, loads it all again and expects the state to hold what it held before.
 * `loadAll` sends the requests, `settled` waits until no loading flag is left, and `holdings`
 * takes the snapshot that both rounds are compared by. The first round has to settle before the
 * disturbance starts, or the snapshot would be of half-loaded state.
 */
import { startLocalBackEnd, until } from '../../../../../test/localBackEnd';
import { startOrderingApp } from '../../../../../test/orderingApp';
import { sampleCart } from '../../../../../test/sampleCart';
import { UpsellType } from '../../domain/types/config';
import { authActions } from '../auth/slice';
import { cartActions } from '../cart/slice';
import { CheckoutAction } from '../checkout/slice';
import { dashboardActions } from '../dashboard/slice';
import { favouriteActions } from '../favourite/slice';
import { loyaltyActions } from '../loyalty/slice';
import { notificationsCenterActions } from '../notificationsCenter/slice';
import { orderActions } from '../order/slice';
import { promoActions } from '../promo/slice';
import { storeActions } from '../restaurant/slice';
import { upsellActions } from '../upsell/slice';
import { userActions } from '../user/slice';

const backEnd = startLocalBackEnd();

type App = Awaited<ReturnType<typeof startOrderingApp>>;

/**
 * Walks down through plain objects and gives the names of the keys that contain "loading", in
 * upper or lower case, and hold `true`: `{ loyalty: { isLoading: true, rewardsLoading: false } }`
 * gives `['isLoading']`. Arrays are not entered, so a flag inside a list goes unseen.
 */
const loadingFlags = (value: unknown, name = ''): string[] =>
  value && typeof value === 'object' && !Array.isArray(value)
    ? Object.entries(value).flatMap(([key, entry]) => loadingFlags(entry, key))
    : /loading/i.test(name) && value === true
      ? [name]
      : [];
const settled = ({ state }: App) => until(() => loadingFlags(state()).length === 0);

/** Everything that the app loads, all at once. */
const loadAll = ({ store, sync, state }: App) => {
  // The `!` holds only once there is a current order, which is why the test fills the cart and
  // waits for a sync before its first `loadAll`.
  const orderId = state().order.currentOrderId!;
  const requests = [
    storeActions.getStores(),
    storeActions.setStoreOrderTimeslotsAndOffset({ storeId: 12, basketValue: 0 }),
    promoActions.getStoreOffers(),
    dashboardActions.getMobileAppConfig(),
    upsellActions.getUpsellFromConfig(UpsellType.INCART),
    userActions.getUserProfile(),
    loyaltyActions.getUserLoyalty(),
    loyaltyActions.getUserRewards(),
    loyaltyActions.applyVoucherCode('TACO'),
    favouriteActions.getFavourite(),
    notificationsCenterActions.getNotificationsCenter(),
    orderActions.getAuthenticatedOrders(),
    orderActions.getOrderStatus({ orderId }),
    orderActions.getOrderById(orderId),
    orderActions.addToAccount({ ordersWithLoyalty: ['o-1'], ordersToAssign: [] }),
    CheckoutAction.getClientToken({ orderId }),
  ];
  // No request waits for another, and the promise given back is that of the sync alone, so callers
  // have to wait for `settled` as well.
  requests.forEach((request) => store.dispatch(request));
  return sync();
};

/** What the customer would miss. */
const holdings = ({ state }: App) => {
  // Rewards, the voucher error and the error heading are left out, since a disturbance is expected
  // to change them.
  const { cart, dashboard, favourite, loyalty, menu, order, promo, store, upsell, user } = state();
  return {
    cart,
    menu,
    stores: store.stores,
    slots: store.storeOrderTimeSlots.storeOrderTimes,
    offers: promo.storeOffers,
    config: dashboard.mobileAppConfig,
    upsell: upsell.upsellItemsFromConfigInCart,
    profile: user.profile,
    balance: [loyalty.loyalty, loyalty.activeReward],
    stampCard: loyalty.coffeeLoyalty,
    favourites: favourite.favouriteCartItems,
    preferences: state().notificationsCenter.subscriptionGroups,
    openOrder: order.getOrderResponse,
    placedOrders: [order.currentOrders, order.recentOrders],
  };
};

// The third entry names the holdings that the disturbance may change. It is laid over the
// snapshot: 404 expects `{ ...before, openOrder: null }`, while 500 expects `before` as it was.
it.each<[string, object, object?]>([
  ['a page', { body: '<html>' }],
  // So the back end says that there is no stamp card.
  ['an empty record', { body: {} }, { stampCard: null }],
  ['a record of another kind', { body: { message: 'Please wait' } }],
  ['nothing at all', { drop: true }],
  // So the back end says that it has lost the order, which is then to be made anew.
  ['404', { status: 404 }, { openOrder: null }],
  ['421', { status: 421 }],
  ['500', { status: 500 }],
])(
  'keeps what it has when every request is answered with %s',
  async (_, disturbance, emptied = {}) => {
    const app = await startOrderingApp();
    app.store.dispatch(authActions.login({ username: 'ann@example.com', password: 'Passw0rd1' }));
    await until(() => app.state().login.isAuthSuccess);
    app.store.dispatch(cartActions.addItemToCart({ cartItems: [sampleCart(app.menu).customised] }));
    await app.syncAndWait();
    await loadAll(app);
    // With no offers in the snapshot, the second round could not show that offers are kept.
    await until(() => app.state().promo.storeOffers.length > 0);
    await settled(app);
    const before = holdings(app);

    // The count lies far above the 16 actions and one sync of a `loadAll`, so the rule does not
    // run out within the round.
    backEnd.addRule({ path: '', times: 1000, ...disturbance });
    await loadAll(app);
    await settled(app);
    expect(holdings(app)).toEqual({ ...before, ...emptied });
    // Rewards are emptied rather than kept. The voucher has to fail even in the rows that set no
    // error status.
    expect(app.state().loyalty.rewards).toEqual([]);
    expect(app.state().loyalty.voucherError).not.toBe('');
    expect(app.state().error.heading).not.toBeNull();
  },
);
