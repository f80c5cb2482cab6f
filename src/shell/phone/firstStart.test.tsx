import { get, type IncomingMessage } from 'node:http';

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@zor/common/data/store/store';
import { cartActions } from '@zor/common/data/cart/slice';
import { AppSettings, RuntimeConfig } from '@zor/common/platform/config';
import { operatingSystem } from '@zor/common/platform/operatingSystem';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { answers, send, told } from '../../../test/phone/natives';
import { startApp } from '../../../test/phone/startApp';
import { sampleCart } from '../../../test/sampleCart';
import { webView } from '../../../test/webView';
import { navigate, navigationRef, resetNavigationToDashboard } from '../../navigation/navigate';

const isAndroid = operatingSystem.name === 'android';
const backEnd = startLocalBackEnd({ isAfreshEachTest: false });
const page = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name;
const pressOn = async (text: string) => fireEvent.press(await screen.findByText(text));
const pressBack = () => send('hardwareBackPress');

const errors = jest.spyOn(console, 'error').mockReturnValue();
/** Jest takes another form of that library, which complains of itself. */
const isOurs = (text: unknown) => !String(text).startsWith('[react-native-gesture-handler]');
afterEach(() => expect(errors.mock.calls.flat().filter(isOurs)).toEqual([]));

beforeAll(startApp);

it('asks for position and push messages, and tells the engagement service from then on', async () => {
  await waitFor(() => expect(page()).toBe('LocationPermissionModal'));
  expect(told('BrazeReactBridge.requestPushPermission')).toHaveLength(1);
  await pressOn('Next');
  await waitFor(() => expect(page()).toBe('Home'));
  expect(told('BrazeReactBridge.logCustomEvent')).toContainEqual([
    'view_screen',
    { screen: 'LocationPermissionModal' },
  ]);
});

it('shows a message from marketing, with a way out', () => {
  const message = { messageType: 'MODAL', message: 'New tacos', inAppMessageJsonString: '{}' };
  send('inAppMessageReceived', { inAppMessage: message });
  send('inAppMessageReceived', { inAppMessage: { ...message, messageType: 'HTML_FULL' } });
  const alerts = told(isAndroid ? 'DialogManagerAndroid.showAlert' : 'AlertManager.alertWithArgs');
  expect(alerts).toHaveLength(1);
  const button = isAndroid ? { buttonPositive: 'OK' } : { buttons: [{ 0: 'OK' }] };
  expect(alerts[0][0]).toMatchObject({ message: 'New tacos', ...button });
});

it('opens the menu in place of the scanner and the set-up, and goes back from there', async () => {
  navigate('OrderSetup', { confirmNavigatesTo: 'Menu' });
  navigate('QRscanner');
  const changes: string[][] = [];
  const stop = navigationRef.addListener('state', ({ data }) =>
    changes.push(data.state?.routes.map(({ name }) => name) ?? []),
  );
  send('url', { url: 'dedori://OrderSetup?storeId=12&tableNumber=7' });
  await waitFor(() => expect(page()).toBe('Menu'));
  stop();
  expect(changes).toEqual([['Dashboard', 'Menu']]);
  expect(store.getState().order.tableNumber).toBe('7');
  await waitFor(() => expect(store.getState().menu.menuStructure).toBeTruthy());
  if (!isAndroid) return;
  pressBack();
  await waitFor(() => expect(page()).toBe('Home'));
  pressBack();
  expect(told('DeviceEventManager.invokeDefaultBackPressHandler')).toHaveLength(1);
});

it('opens a page over a sheet as a page', async () => {
  navigate('VoucherCode');
  send('url', { url: 'dedori://Restaurant?id=12' });
  await waitFor(() => expect(page()).toBe('RestaurantDetails'));
  const modals = () =>
    screen.UNSAFE_root.findAll(
      ({ type, props }) => typeof type === 'string' && /modal/i.test(props.stackPresentation),
    ).map(({ props }) => props.stackPresentation);
  await waitFor(() => expect(modals()).toEqual(['modal', 'fullScreenModal']));
  resetNavigationToDashboard();
});

/** The provider's page sends the customer to an address of the app. */
const signInAt = async (address: string) => {
  const start = address.replace(AppSettings.api.host, RuntimeConfig.api.host);
  const answer = await new Promise<IncomingMessage>((resolve) => get(start, resolve));
  return answer.headers.location!;
};

it('signs a member in on the page of a provider', async () => {
  answers.ExpoWebBrowser.openBrowserAsync = async (address) => {
    void signInAt(address).then((url) => send('url', { url }));
    return { type: 'opened' };
  };
  answers.ExpoWebBrowser.openAuthSessionAsync = async (address) => ({
    type: 'success',
    url: await signInAt(address),
  });
  navigate('Login');
  await pressOn('Sign in with Google');
  await waitFor(() => expect(store.getState().login.isAuthSuccess).toBe(true));
  await waitFor(() => expect(page()).toBe('Home'));
  expect(told('BrazeReactBridge.changeUser')).toHaveLength(1);
});

it('pays on the page in the web view, be it the second one', async () => {
  const provider = { clientApiUrl: 'http://localhost:1', authorizationFingerprint: 'a' };
  backEnd.set({ clientToken: btoa(JSON.stringify(provider)) });
  const { plain } = sampleCart(store.getState().menu.menuStructure!);
  store.dispatch(cartActions.addItemToCart({ cartItems: [plain] }));
  navigate('Order');
  await waitFor(() => expect(store.getState().order.getOrderResponse).toBeTruthy());
  await pressOn('ORDER NOW');
  await waitFor(() => webView.send({ isDrawn: true }));
  webView.endProcess();
  fireEvent.press(screen.getByLabelText(/^close/i));
  await pressOn('ORDER NOW');
  await waitFor(() => webView.send({ method: { type: 'VISA', nonce: 'nonce', deviceData: '' } }));
  await waitFor(() => expect(page()).toBe('Status'));
});

it('signs the member out', async () => {
  navigate('MyZOR');
  await pressOn('LOG OUT');
  await pressOn('THIS DEVICE');
  await waitFor(() => expect(store.getState().login.isAuthSuccess).toBe(false));
  expect(page()).toBe('Login');
});
