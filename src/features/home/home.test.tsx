/*
 * Draws the dashboard and the member dialogs with a real store and a local back end, and checks
 * what the customer sees and which screens open. Navigation, location, the icon badge and secure
 * storage are mocked, while messages and content cards are sent by hand. A restart is played by
 * unmounting and calling start again: the new store is empty, so what is still known must come
 * from outside it. Most checks wait, since answers arrive in their own time.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { createAppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { appState } from '@zor/common/platform/appState';
import { contentCards, inAppMessages } from '@zor/common/platform/engagement';
import { createFlagClient, FeatureFlagProvider } from '@zor/common/platform/featureFlags';
import { checkLocationPermission, enableLocationServices } from '@zor/common/platform/location';
import { clearAsyncStorage, saveValueInAsyncStorage } from '@zor/common/platform/storage';
import { saveHasShownLocationPermissionPrompt } from '@zor/common/platform/storage/locationPrompt';
import { Provider } from 'react-redux';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { navigate } from '../../navigation/navigate';
import { MemberDialogs } from '../account/MemberDialogs';
import { DashboardContainer } from './DashboardContainer';

jest.mock('../../navigation/navigate');
/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with mock. It is read on each call, so a test can change it between two starts.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
  // With no navigator to report focus, the effect runs on mount and again whenever the caller
  // passes a new function.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useRoute: () => ({ name: 'Home' }),
  useNavigation: () => ({ isFocused: () => true }),
}));
/**
 * Lets one test make the carousel throw while it is drawn; elsewhere the carousel draws nothing.
 */
let mockIsDialogBroken = false;
jest.mock('./marketing/OnBoardingCarousel', () => ({
  OnBoardingCarousel: () => {
    if (mockIsDialogBroken) throw new Error('a card of another shape');
    return null;
  },
}));
jest.mock('@zor/common/platform/iconBadge', () => ({ setAppIconBadgeCount: jest.fn() }));
jest.mock('@zor/common/platform/location');
jest.mock('@zor/common/platform/storage/secureStore');

const backEnd = startLocalBackEnd();

beforeEach(async () => {
  // Answers arrive whenever they do, also while a test does not wait for them.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // Clears the recorded calls but keeps implementations, so the location answer is set anew below.
  jest.clearAllMocks();
  mockIsFocused = true;
  jest.mocked(checkLocationPermission).mockResolvedValue(false);
  // Marks the location prompt as already shown, which keeps it out of the tests that are about
  // something else.
  await saveHasShownLocationPermissionPrompt(true);
});
// Rating requests and promotion counts are kept in this storage and would otherwise reach the next
// test.
afterEach(clearAsyncStorage);

/**
 * Gives a fresh store unless one is passed in. Callers get getState itself, so state() reads the
 * current values each time.
 */
const start = (store = createAppStore()) => {
  store.dispatch(authActions.unsetToken());
  const { unmount } = render(
    <Provider store={store}>
      <FeatureFlagProvider growthbook={createFlagClient(jest.fn())}>
        <DashboardContainer />
        <MemberDialogs isHeld={false} />
      </FeatureFlagProvider>
    </Provider>,
  );
  return { store, state: store.getState, unmount };
};
const signIn = async ({ dispatch, getState }: ReturnType<typeof createAppStore>) => {
  const username = 'ann@example.com';
  dispatch(authActions.login({ username, password: 'Passw0rd1', deviceId: 'd-1' }));
  // Orders are asked for only after the profile has arrived.
  await waitFor(() => expect(getState().user.profile?.id).toBeTruthy());
  dispatch(orderActions.getAuthenticatedOrders());
};
/** Parts of the page are loaded when they are first drawn, which takes time here. */
const soon = { timeout: 4000 };
const see = (text: string) => waitFor(() => screen.getByText(text), soon);
/**
 * Passes at the first moment the text is absent: it shows that something went away, not that it
 * will never come.
 */
const seeNo = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());
const press = async (text: string) => fireEvent.press(await see(text));
/**
 * The names of the opened screens in order, gathered over all starts within one test.
 */
const opened = () => jest.mocked(navigate).mock.calls.map(([name]) => name);

/**
 * There is no event to wait for when nothing should happen, so these tests let 1.2 seconds of real
 * time go by and then look.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, 1200));

describe('the position', () => {
  // Runs after the outer beforeEach and so overrides the true that was stored there.
  beforeEach(() => saveHasShownLocationPermissionPrompt(false));

  it('is asked for once on a device, and only on this screen', async () => {
    mockIsFocused = false;
    const first = start();
    await pause();
    expect(opened()).toEqual([]);
    first.unmount();

    mockIsFocused = true;
    const second = start();
    await waitFor(() => expect(opened()).toEqual(['LocationPermissionModal']), { timeout: 2000 });
    second.unmount();

    // The third start must add no call: the list still holds the one from the second start, hence
    // a length of 1 and not 0.
    start();
    await pause();
    expect(opened()).toHaveLength(1);
  });

  it('is not asked for over another question, nor once it has been shared', async () => {
    const { store } = start();
    store.dispatch(userActions.setShowMobileVerifyModal(true));
    await pause();
    // Permission is set before the other dialog closes. The other way round there would be a
    // moment with no dialog and no permission, in which the prompt could open.
    store.dispatch(userActions.setLocationPermission(true));
    store.dispatch(userActions.setShowMobileVerifyModal(false));
    await pause();
    expect(opened()).toEqual([]);
  });

  // Permission alone is not enough: the store ends up with the answer of enableLocationServices,
  // true or false.
  it.each([true, false])('may be read once the services are on: %s', async (areServicesOn) => {
    jest.mocked(checkLocationPermission).mockResolvedValue(true);
    jest.mocked(enableLocationServices).mockResolvedValue(areServicesOn);
    const { state } = start();
    await waitFor(() => expect(enableLocationServices).toHaveBeenCalled());
    await waitFor(() => expect(state().user.locationPermissionGranted).toBe(areServicesOn));
  });
});

it('asks how an order was once it is listed, also after a restart, and then no more', async () => {
  const before = start();
  // Nobody is signed in yet, so the order is not listed: the analytics flag goes up, but the
  // question has nothing to show.
  inAppMessages.send({ message: '', extras: { feed_type: 'rating', order_id: 'o-sample-2' } });
  await waitFor(() => expect(before.state().analytics.showRatingModal).toBe(true));
  await seeNo('HOW WAS YOUR FOOD?');
  before.unmount();

  // This store knows nothing of the message, so the order id has to come from storage. Signing in
  // then lists the order and the question appears.
  const after = start();
  await signIn(after.store);
  await see('HOW WAS YOUR FOOD?');
  fireEvent.press(screen.getByLabelText('close-icon-rating-modal'));
  await seeNo('HOW WAS YOUR FOOD?');
  after.unmount();

  const last = start();
  await signIn(last.store);
  // Waits until the orders are drawn, since a check made before that would pass even if the
  // request were still stored.
  await see('Recent Orders');
  expect(last.state().analytics.showRatingModal).toBe(false);
});

it('does without a dialog that fails', async () => {
  // React logs errors thrown while drawing; this keeps the expected one out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  mockIsDialogBroken = true;
  const { store } = start();
  // Reset before the first wait, so a failed expectation below cannot leave the carousel broken
  // for later tests.
  mockIsDialogBroken = false;
  await see('LOGIN OR JOIN');
  store.dispatch(userActions.setShowMobileVerifyModal(true));
  await see('CONTINUE');
  jest.restoreAllMocks();
});

it('lets members accept changed terms, and signs out who declines', async () => {
  const title = 'OUR TERMS & CONDITIONS HAVE CHANGED';
  const announce = () =>
    inAppMessages.send({
      message: '',
      extras: { feed_type: 'updated_legal_terms', terms_link: 'https://example.com/terms' },
    });
  const { store, state } = start();
  announce();
  // The same message that members see later has no effect on the page while nobody is signed in.
  await seeNo(title);
  await signIn(store);
  await see(title);

  // Fails one request only: ACCEPT meets the 500 and brings up Try Again, whose second request
  // gets through.
  backEnd.addRule({ path: 'usertermsandconditions', status: 500, times: 1 });
  await press('ACCEPT');
  await press('Try Again');
  await waitFor(() => expect(state().user.isTermsAndConditionsUpToDate).toBe(true));
  await seeNo('Try Again');

  announce();
  await press('DECLINE');
  // Read without waiting, so the press itself has to navigate. It also shows that accepting opened
  // no screen earlier on.
  expect(opened()).toEqual(['Login']);
  await see('LOGIN OR JOIN');
});

it('shows promotions as marketing sends them, and keeps them when other cards come', async () => {
  const { store } = start();
  store.dispatch(userActions.setIsBrazeInitialised(true));
  const image = 'https://example.com/a.png';
  const promotion = { id: 'p', type: 'Classic', image, extras: { feed_type: 'promotion' } };
  // Sends the card again on each retry, so the test does not depend on the moment at which the
  // section begins to listen.
  await waitFor(() => {
    contentCards.send([promotion]);
    screen.getByText('Promotions');
  });
  // A card without a feed type and an empty list both map to no promotions, and neither may remove
  // those already in the store.
  contentCards.send([{ ...promotion, extras: {} }]);
  contentCards.send([]);
  await see('Promotions');
});

// Each row ends the wait for promotions in another way: no cards at all, an offer valid only at
// restaurant 9, or a failed request for the offers.
it.each([
  ['marketing has none', false, {}],
  [
    'it is for another restaurant',
    true,
    { body: [{ brazeOfferId: 'o', participatingStores: [9] }] },
  ],
  ['nobody knows where it holds', true, { status: 500 }],
])('keeps no room for a promotion when %s', async (_, isSent, answer) => {
  // One promotion on the last visit makes the page reserve a room before any card has come.
  await saveValueInAsyncStorage('promotionCount', '1');
  backEnd.addRule({ path: 'store/offers', ...answer });
  const { store } = start();
  // The room is hidden from accessibility, so the query finds it only when hidden elements are
  // included.
  const rooms = () => screen.queryAllByLabelText('PromotionsRoom', { includeHiddenElements: true });
  await waitFor(() => expect(rooms()).toHaveLength(1), soon);
  const extras = { feed_type: 'promotion', store_offer_id: 'o' };
  contentCards.send(isSent ? [{ id: 'p', type: 'Classic', extras }] : []);
  store.dispatch(userActions.setIsBrazeInitialised(true));
  await waitFor(() => expect(rooms()).toHaveLength(0));
});

// The route depends on whether the set-up was confirmed and on its age: 0 minutes still leads to
// the order, 16 minutes lead back to the set-up.
it.each([
  ['no set-up', false, null, 'OrderSetup'],
  ['a fresh set-up', true, 0, 'Order'],
  ['an old set-up', true, 16, 'OrderSetup'],
])('leads from the cart with %s', async (_, isConfirmed, minutesAgo, route) => {
  const { store, state } = start();
  store.dispatch(storeActions.getStores());
  await waitFor(() => expect(state().store.stores.length).toBeGreaterThan(0));
  store.dispatch(storeActions.setStore(state().store.stores[0]));
  store.dispatch(orderActions.confirmOrderSetup(isConfirmed));
  // Compared with null because 0 is a real age here; a plain truth test would leave the fresh
  // set-up without its time.
  if (minutesAgo !== null) {
    store.dispatch(orderActions.updateOrderInitialTime(Date.now() - minutesAgo * 60_000));
  }
  fireEvent.press(await waitFor(() => screen.getByLabelText('cart-yellow-icon-button'), soon));
  expect(opened()).toEqual([route]);
});

it('asks again for what failed when the app comes back to the front', async () => {
  // Stands in for the app state of the platform: turn changes the current value first and then
  // tells the listeners, so both ways of reading it agree.
  const inFront = jest.spyOn(appState, 'current').mockReturnValue('active');
  const listeners = new Set<(state: 'active' | 'background') => void>();
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  const turn = (state: 'active' | 'background') => {
    inFront.mockReturnValue(state);
    listeners.forEach((listener) => listener(state));
  };
  // Only the first request for the config fails, so a config in the store proves that a second one
  // was made.
  backEnd.addRule({ path: 'config/mobile', status: 500, times: 1 });
  const { state, store } = start();
  store.dispatch(dashboardActions.getMobileAppConfig());
  await waitFor(() => expect(state().dashboard.getMobileAppConfigError).toBe(true));
  // Lets the move to the background settle first, so that the return is seen as a change of its
  // own.
  await act(async () => turn('background'));
  turn('active');
  await waitFor(() => expect(state().dashboard.mobileAppConfig).toBeTruthy());
  jest.restoreAllMocks();
});

it('offers to ask for the balance again only after a failure', async () => {
  const { store } = start();
  store.dispatch(authActions.setTokenStatus(true));
  // The greeting has no name because only the token status is set and no profile is loaded.
  await see('Hola, !');
  expect(screen.queryByText('RETRY')).toBeNull();
  // The failure is put into the store directly, without a request.
  store.dispatch(loyaltyActions.error(undefined));
  await see('RETRY');
});
