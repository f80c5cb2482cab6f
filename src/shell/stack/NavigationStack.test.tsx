import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { dashboardActions } from '@zor/common/data/dashboard/slice';
import { createAppStore } from '@zor/common/data/store/store';
import { userActions } from '@zor/common/data/user/slice';
import { AppSettings } from '@zor/common/platform/config';
import { DeviceDetails } from '@zor/common/platform/device';
import { createFlagClient, FeatureFlagProvider } from '@zor/common/platform/featureFlags';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { AppText } from '@zor/common/ui/text/AppText';
import { Provider } from 'react-redux';

import { goBack, navigate } from '../../navigation/navigate';
import { AppDialogs } from '../observers/AppDialogs';
import { NavigationStack } from './NavigationStack';

let mockIsBroken = true;
const mockHomePage = () => {
  if (mockIsBroken) throw new Error('an answer of another shape');
  return <AppText>Home page</AppText>;
};
jest.mock('../../features/home/routes', () => ({ HomeTab: () => mockHomePage() }));
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  enableScreens: () => {},
}));

const open = () => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <FeatureFlagProvider growthbook={createFlagClient(jest.fn())}>
        <NavigationStack />
        <AppDialogs />
      </FeatureFlagProvider>
    </Provider>,
  );
  return store;
};

it('keeps the tab bar and offers another try when the home page fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  open();
  await screen.findByText('TRY AGAIN');
  screen.getByLabelText('order-button');
  mockIsBroken = false;
  fireEvent.press(screen.getByText('TRY AGAIN'));
  await screen.findByText('Home page');
});

it('shows a question on its own page only, and ends it with that', async () => {
  mockIsBroken = false;
  open();
  await screen.findByText('Home page');
  fireEvent.press(screen.getByLabelText('order-button'));
  const question = () => screen.queryByText('FIND A RESTAURANT');
  expect(question()).toBeTruthy();

  // It lies over the page, which the customer has not left.
  act(() => navigate('LocationPermissionModal'));
  await waitFor(() => expect(question()).toBeNull());
  act(goBack);
  await waitFor(() => expect(question()).toBeTruthy());

  act(() => navigate('Login'));
  await waitFor(() => expect(question()).toBeNull());
  act(goBack);
  await screen.findByText('Home page');
  expect(question()).toBeNull();
});

it.each([
  ['ios', false],
  ['android', true],
] as const)('asks members over a sheet where the system shows it, on %s', async (name, isShown) => {
  jest.replaceProperty(operatingSystem, 'name', name);
  const { dispatch } = open();
  await screen.findByText('Home page');
  act(() => void dispatch(userActions.setShowMobileVerifyModal(true)));
  const question = () => screen.queryByText('PLEASE VERIFY YOUR MOBILE NUMBER');
  expect(question()).toBeTruthy();
  act(() => navigate('VoucherCode'));
  await waitFor(() => expect(!!question()).toBe(isShown));
  act(goBack);
  await waitFor(() => expect(question()).toBeTruthy());
  jest.restoreAllMocks();
});

it('asks for nothing but the update of an app that is too old, on every page', async () => {
  Object.assign(AppSettings, { analyticsEnv: 'prod' });
  Object.assign(DeviceDetails, { getBuildNumber: () => '41' });
  const { dispatch } = open();
  await screen.findByText('Home page');
  fireEvent.press(screen.getByLabelText('order-button'));
  const config = { dashboard: [], mobileAppVersion: { minAndroidBuildNumber: 42 } };
  act(() => void dispatch(dashboardActions.getMobileAppConfigSuccess(config as never)));
  await screen.findByText('Please Update Your App');
  expect(screen.queryByText('FIND A RESTAURANT')).toBeNull();
  act(() => navigate('Login'));
  screen.getByText('Please Update Your App');
});
