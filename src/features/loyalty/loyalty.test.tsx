/*
 * Runs the loyalty screens against the real root reducer, with navigation, location and feature
 * flags mocked. Each test renders a screen in a store of its own, then presses, types or
 * dispatches, and looks at the state, the mocked calls or the text on the screen. No server
 * answers here: the tests dispatch the outcomes themselves, such as stopLoading or voucherFailed.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Analytics } from '@zor/common/analytics/facade';
import { configAnalytics } from '@zor/common/analytics/instance';
import { authActions } from '@zor/common/data/auth/slice';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { promoActions } from '@zor/common/data/promo/slice';
import { storeActions } from '@zor/common/data/restaurant/slice';
import { rootReducer } from '@zor/common/data/store/rootReducer';
import { userActions } from '@zor/common/data/user/slice';
import type { Reward, UserLoyalty } from '@zor/common/domain/types/loyalty';
import type { ServerUserRecord } from '@zor/common/domain/types/user';
import { useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { checkLocationPermission } from '@zor/common/platform/location';
import { recorder } from '@zor/common/platform/recorder';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import seed from '../../../server/src/seed/restaurants.json';
import { goBack, navigate } from '../../navigation/navigate';
import { BarcodeContainer } from './barcode/BarcodeContainer';
import { VorlaLoyaltyCardContainer } from './barcode/VorlaLoyaltyCardContainer';
import { RewardsScreenContainer } from './offers/RewardsScreenContainer';
import { VoucherCodeContainer } from './voucher/VoucherCodeContainer';
import { PromosAndRewardsContainer } from './wallet/PromosAndRewardsContainer';

// Jest lifts these calls above the imports, so the screens get the mocks too. With navigation
// mocked a test can read where a screen would go.
jest.mock('../../navigation/navigate');
jest.mock('@zor/common/platform/brightness');
jest.mock('@zor/common/platform/location');
// Only the hook is replaced and the rest of the module stays real. It returns undefined until a
// test gives it a value.
jest.mock('@zor/common/platform/featureFlags', () => ({
  ...jest.requireActual('@zor/common/platform/featureFlags'),
  useFeatureIsOn: jest.fn(),
}));
/**
 * Jest lets a lifted mock factory use an outside variable only if its name starts with "mock".
 */
let mockParams: object = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reads the variable at each call, so a test must set the params before it renders the screen.
  useRoute: () => ({ params: mockParams }),
  useNavigation: () => ({ isFocused: () => true }),
  useIsFocused: () => true,
}));

const start = (content: ReactElement) => {
  const store = configureStore({ reducer: rootReducer });
  // The spy still passes actions on to the store. It is set before the render, so that components
  // are handed the spied dispatch.
  const dispatch = jest.spyOn(store, 'dispatch');
  render(<Provider store={store}>{content}</Provider>);
  // loyalty is a function because the state is replaced with each change; a value taken here would
  // stay the first one.
  return { store, dispatch, loyalty: () => store.getState().loyalty };
};
/**
 * The name serves as coupon code and title as well, so rewards with different names differ in all
 * three.
 */
const reward = (name: string, link = '') =>
  ({ name, link, userCouponCode: name, image: '', title: name }) as Reward;

// Forgets the calls but keeps the return values that were set. The recorder is no Jest mock, so
// tests that count its calls clear it themselves.
beforeEach(() => jest.clearAllMocks());

describe('a promo code', () => {
  const type = (text: string) =>
    fireEvent.changeText(screen.getByLabelText('gray-form-input-code'), text);
  const apply = () => fireEvent.press(screen.getByLabelText('yellow-apply-button'));

  it('is sent once, however often the button is pressed, and then closes the screen', () => {
    const { store, dispatch } = start(<VoucherCodeContainer />);
    // Pressed with no code typed: the single call expected below shows that this sends nothing.
    apply();
    type('wel come');
    apply();
    apply();
    // Three presses, one action: the empty one and the repeated one add nothing. "wel come" is
    // sent without its space and in capitals.
    expect(dispatch.mock.calls).toEqual([[loyaltyActions.applyVoucherCode('WELCOME')]]);
    expect(goBack).not.toHaveBeenCalled();
    // The screen closes only when loading ends, not when the code is sent.
    act(() => void store.dispatch(loyaltyActions.stopLoading()));
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  it('that is refused stays, with the reason until it is changed', () => {
    const { store } = start(<VoucherCodeContainer />);
    type('old');
    apply();
    // A refusal must not count as an end that closes the screen, hence the check on goBack at the
    // last line.
    act(() => void store.dispatch(loyaltyActions.voucherFailed('Too late.')));
    expect(screen.getByText('Too late.')).toBeTruthy();
    type('older');
    expect(screen.queryByText('Too late.')).toBeNull();
    expect(goBack).not.toHaveBeenCalled();
  });
});

it('puts one reward at most on the order', () => {
  const { store, loyalty } = start(<PromosAndRewardsContainer />);
  act(() => void store.dispatch(loyaltyActions.getUserRewardsSuccess([reward('A'), reward('B')])));
  // Both rewards offer the button, so the first one, for A, is picked by its index.
  fireEvent.press(screen.getAllByText('Add to Order')[0]);
  expect(loyalty().activeReward).toEqual(reward('A'));
  // getByText throws on more than one match, so this press also proves that A has lost its "Add to
  // Order" and only B has it.
  fireEvent.press(screen.getByText('Add to Order'));
  expect(loyalty().activeReward).toEqual(reward('B'));
  fireEvent.press(screen.getByText('Remove'));
  expect(loyalty().activeReward).toBeNull();
});

it('opens a promotion for members, and the sign-in for guests', () => {
  recorder.clear();
  const { store } = start(<PromosAndRewardsContainer />);
  const promo = { id: 'p-1', url: 'dedori://Promo?storeOfferId=offer-tacos' };
  act(() => void store.dispatch(promoActions.setAvailablePromos({ availablePromos: [promo] })));
  const tap = () => fireEvent.press(screen.getByLabelText('PromotionCard-p-1'));
  tap();
  expect(navigate).toHaveBeenCalledWith('Login', { loginNavigatesTo: 'PromosAndRewards' });
  expect(recorder.calls('attribution')).toHaveLength(0);

  // From here on the same tap comes from a member.
  act(() => void store.dispatch(authActions.setTokenStatus(true)));
  tap();
  // Still the one call from the guest's tap; the member's tap adds an attribution event instead.
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(recorder.calls('attribution')).toHaveLength(1);
});

// The last column is the expected call of navigate, or undefined for none. The name must match in
// its capitals: "Loyalty Coffee" goes nowhere and gives a toast, though its link is the same.
it.each([
  ['LOYALTY COFFEE', true, true, ['Menu']],
  ['LOYALTY COFFEE', false, true, ['OrderSetup', { confirmNavigatesTo: 'Menu' }]],
  ['LOYALTY COFFEE', false, false, ['Restaurants', { previousScreen: 'Dashboard' }]],
  ['Loyalty Coffee', true, true, undefined],
])('orders with %s (set-up %p, delivery %p)', (name, isConfirmed, isDeliveryOn, route) => {
  // Answers alike for every flag that is asked for, not for delivery alone.
  jest.mocked(useFeatureIsOn).mockReturnValue(isDeliveryOn);
  // The reward itself is the route's params, so the active reward can be compared with it below.
  mockParams = reward(name, 'dedori://Menu');
  recorder.clear();
  const { store, loyalty } = start(<RewardsScreenContainer />);
  act(() => void store.dispatch(orderActions.confirmOrderSetup(isConfirmed)));
  fireEvent.press(screen.getByLabelText('MainButton'));

  const { menu, user } = store.getState();
  expect(loyalty().activeReward).toEqual(mockParams);
  // Compares the full list of calls, so a second navigation would fail the test too.
  expect(jest.mocked(navigate).mock.calls).toEqual(route ? [route] : []);
  expect(menu.needScrollToHotDrinks).toBe(!!route);
  expect(user.messageToast?.title).toBe(route ? undefined : 'Reward will appear in your cart');
  expect(recorder.calls('attribution')).toHaveLength(route ? 0 : 1);
});

// The profile brings a balance of 80 first; the 90 set in the loyalty state then takes its place.
// The bare getByText lines are checks in themselves, as they throw when the text is missing.
it('shows the last known balance under the barcode until the new one comes', () => {
  const { store } = start(<VorlaLoyaltyCardContainer />);
  const balance = { actualPointsBalance: 80, actualDollarsBalance: 12.5 } as UserLoyalty;
  const ann = { firstName: 'Ann', lastName: 'Lee', loyalty: balance } as ServerUserRecord;
  act(() => void store.dispatch(userActions.setUserProfile(ann)));
  screen.getByText('80');
  screen.getByText('$12.50');
  const newBalance = { ...balance, actualPointsBalance: 90 };
  act(() => void store.dispatch(loyaltyActions.setUserLoyaltyToState(newBalance)));
  screen.getByText('90');
});

it('reports the nearest restaurant when the barcode is shown', async () => {
  jest.mocked(checkLocationPermission).mockResolvedValue(true);
  const trackEvent = jest.fn();
  configAnalytics({ trackEvent } as unknown as Analytics);
  mockParams = { source: 'Home' };
  const { store } = start(<BarcodeContainer />);
  // The async act also waits for promises, such as the mocked permission, before the test goes on.
  await act(async () => void store.dispatch(storeActions.getStoresSuccess(seed.AU)));
  // Nobody knows which is nearest yet.
  expect(trackEvent).toHaveBeenLastCalledWith('show_loyalty_barcode', { source: 'Home' });
  const bondi = { latitude: -33.89, longitude: 151.27 };
  await act(async () => void store.dispatch(userActions.setLocation(bondi)));
  // Looks at the last call only, so the earlier report without a restaurant does no harm.
  expect(trackEvent).toHaveBeenLastCalledWith(
    'show_loyalty_barcode',
    expect.objectContaining({ source: 'Home', nearest_store: 'Bondi' }),
  );
});
