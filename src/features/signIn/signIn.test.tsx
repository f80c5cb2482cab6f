/*
 * Drives the sign-in screens through a real store and navigator against a local back end. A test
 * opens a route, types and presses by label, then waits for the outcome in the list of routes, on
 * the screen or in the requests that the back end recorded. Rules added to the back end make an
 * answer slow, failing or dropped. The navigation ref and RuntimeConfig are shared between tests,
 * whereas open makes a new store each time.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { socialActions } from '@zor/common/data/social/slice';
import { createAppStore } from '@zor/common/data/store/store';
import { RuntimeConfig } from '@zor/common/platform/config';
import { openAuthLink } from '@zor/common/platform/links';
import { isSocialSignInUnderWay } from '@zor/common/platform/storage/socialSignIn';
import { t } from '@zor/common/texts';
import { get, type IncomingMessage } from 'node:http';
import { Provider } from 'react-redux';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { goBack, navigate, navigationRef } from '../../navigation/navigate';
import { AuthMode, type RouteArguments, type StackRoutes } from '../../navigation/routes';
import { ForgotPasswordContainer } from './forgotPassword/ForgotPasswordContainer';
import { LoginContainer } from './login/LoginContainer';
import { RegistrationContainer } from './registration/RegistrationContainer';
import { SocialContainer } from './social/SocialContainer';

// Only the opening of the provider's page is replaced; the other link functions stay real, as the
// social tests depend on the actual addresses.
jest.mock('@zor/common/platform/links', () => ({
  ...jest.requireActual('@zor/common/platform/links'),
  openAuthLink: jest.fn(),
}));
jest.mock('@zor/common/platform/iconBadge', () => ({ setAppIconBadgeCount: jest.fn() }));
// Any key reads as 'd-0', which is the oldDeviceId that the social sign-in is later expected to
// send.
jest.mock('@zor/common/platform/storage/secureStore', () => ({
  secureStore: { getItem: async () => 'd-0', setItem: async () => {}, removeItem: async () => {} },
}));

const backEnd = startLocalBackEnd();
const Stack = createNativeStackNavigator<StackRoutes>();
const Empty = () => null;

beforeEach(() => {
  // Answers arrive whenever they do.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // RuntimeConfig outlives a test, so its tokens are blanked before the next one starts.
  Object.assign(RuntimeConfig, { accessToken: '', refreshToken: '', sessionId: 's-1' });
});

/**
 * Dashboard is the first screen of the stack and the wanted route is pushed on top of it. That is
 * why the expected lists begin with Dashboard, and why goBack has somewhere to go. The store is
 * returned for tests that look at state or dispatch to it.
 */
const open = async <Name extends keyof StackRoutes>(...route: RouteArguments<Name>) => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="Dashboard" component={Empty} />
          <Stack.Screen name="Order" component={Empty} />
          <Stack.Screen name="MyVorla" component={Empty} />
          <Stack.Screen name="Login" component={LoginContainer} />
          <Stack.Screen name="Registration" component={RegistrationContainer} />
          <Stack.Screen name="ForgotPassword" component={ForgotPasswordContainer} />
          <Stack.Screen name="Social" component={SocialContainer} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  navigate<Name>(...route);
  // The device's ids are read in the background.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  return store;
};
const routes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/**
 * Throws while no element has the label, which lets waitFor use it as a wait. A position of -1
 * takes the last match.
 */
const field = (id: string, position = 0) => screen.getAllByLabelText(id).at(position)!;
/**
 * The text replaces the whole content of the input; nothing is appended.
 */
const type = (id: string, text: string, position?: number) =>
  fireEvent(field(id, position), 'change', { nativeEvent: { text } });
/**
 * When several elements share a label, the last one in the tree gets the press.
 */
const press = (id: string) => fireEvent.press(screen.getAllByLabelText(id).at(-1)!);

/**
 * Presses twice on purpose: the second press must not cause another request, which the tests check
 * by counting.
 */
const logIn = (email: string) => {
  type('FormInputEmail', email);
  type('FormInputPassword', 'Passw0rd1');
  press('PrimaryLoginButton');
  press('PrimaryLoginButton');
};

it('signs in once and leaves no way back to the form', async () => {
  await open('Login', { loginNavigatesTo: 'MyVorla' });
  logIn('ann@example.com');
  // Login is gone from the stack, so going back from MyVorla leads to the dashboard.
  await waitFor(() => expect(routes()).toEqual(['Dashboard', 'MyVorla']));
  expect(backEnd.requestsTo('auth/signin')).toHaveLength(1);
});

describe('a one-time code', () => {
  it('is checked as soon as it is complete, and emptied when it is wrong', async () => {
    await open('Login', { loginNavigatesTo: 'Order' });
    logIn('otp@example.com');
    await waitFor(() => field('FormInputOTP'));
    expect(backEnd.requestsTo('auth/mfa/send')).toHaveLength(1);

    // Five digits must send nothing and the sixth starts the check, hence a single verify request
    // further down.
    type('FormInputOTP', '00000');
    type('FormInputOTP', '000000');
    await waitFor(() => screen.getByText(/code is not correct/));
    expect(field('FormInputOTP').props.value).toBe('');
    expect(backEnd.requestsTo('auth/mfa/verify')).toHaveLength(1);

    type('FormInputOTP', '123456');
    await waitFor(() => expect(routes()).toEqual(['Dashboard', 'Order']));
  });

  it('that is corrected while the first one is being checked is checked instead', async () => {
    // The delay keeps the first check running while the code is corrected.
    backEnd.addRule({ path: 'auth/mfa/verify', delayMs: 300 });
    await open('Login', { loginNavigatesTo: 'Order' });
    logIn('otp@example.com');
    await waitFor(() => field('FormInputOTP'));
    // The first complete code starts a check, the shortened one starts none, and the corrected one
    // starts the second. Submitting the same code again must not add a third, so two requests are
    // expected.
    type('FormInputOTP', '123455');
    type('FormInputOTP', '12345');
    type('FormInputOTP', '123456');
    fireEvent(field('FormInputOTP'), 'submitEditing');
    await waitFor(() => expect(routes()).toEqual(['Dashboard', 'Order']));
    expect(backEnd.requestsTo('auth/mfa/verify')).toHaveLength(2);
  });

  it('that cannot be sent leaves the way back open', async () => {
    backEnd.addRule({ path: 'mfa/send', drop: true });
    const store = await open('Login');
    logIn('otp@example.com');
    await waitFor(() => screen.getByText('Something went wrong. Please try again.'));
    // A loading screen left behind would cover the button that leads back.
    expect(screen.queryByLabelText('loading-screen')).toBeNull();
    press('icon-button');
    expect(routes()).toEqual(['Dashboard']);
    expect(store.getState().login.requiresOTP).toBe(false);
  });
});

it('forgets a challenge and a message with the page or the tab that they belong to', async () => {
  const store = await open('Login', { activeTab: AuthMode.LOGIN });
  logIn('otp@example.com');
  await waitFor(() => field('FormInputOTP'));
  goBack();
  // Going back has to clear the challenge in the store, or the next visit would open on the code
  // field instead of the e-mail field.
  await waitFor(() => expect(store.getState().login.requiresOTP).toBe(false));

  navigate('Login', { activeTab: AuthMode.LOGIN });
  await waitFor(() => field('FormInputEmail'));
  backEnd.addRule({ path: 'auth/signin', status: 400, body: { message: 'Wrong password' } });
  logIn('ann@example.com');
  await waitFor(() => screen.getByText('Wrong password'));
  // Switching to the other tab stays on the same screen, so the message has to be cleared without
  // the screen being left.
  fireEvent.press(screen.getByText(t('LoginRegistration:joinZOR')));
  await waitFor(() => expect(screen.queryByText('Wrong password')).toBeNull());
  navigate('Login', { activeTab: AuthMode.LOGIN });
  await waitFor(() => field('FormInputEmail'));
});

describe('a social sign-in', () => {
  // Plays the provider's part: it asks the back end's start address and reads the code from the
  // redirect, which Node's get does not follow by itself.
  const returnFrom = async (provider: string) => {
    const query = `redirect_uri=dedori://social&identity_provider=${provider}`;
    const answer = await new Promise<IncomingMessage>((resolve) => {
      get(`${RuntimeConfig.api.host}/auth/socialStart?${query}`, resolve);
    });
    // Nobody reads the body, so it is drained to let the connection finish.
    answer.resume();
    // Takes everything after 'code=', so the code has to be the last parameter of the address.
    return answer.headers.location!.split('code=')[1];
  };

  it('is marked as started here before the provider’s page opens', async () => {
    let wasMarked = false;
    // Reads the mark at the very moment the page would open; setting it any later would leave
    // wasMarked false.
    jest.mocked(openAuthLink).mockImplementation(async () => {
      wasMarked = await isSocialSignInUnderWay();
    });
    await open('Login', { loginNavigatesTo: 'Order' });
    press('Sign in with GoogleSocialMediaLogin');
    await waitFor(() => expect(wasMarked).toBe(true));
    expect(jest.mocked(openAuthLink).mock.calls[0][0]).toMatch(
      /\/auth\/socialStart\?redirect_uri=dedori:\/\/social&identity_provider=Google$/,
    );
  });

  it.each([
    ['Google', ['Dashboard', 'Order']],
    ['Facebook', ['Dashboard', 'Registration']],
  ])('with %s goes by its own answer, whatever was given up before', async (provider, expected) => {
    const code = await returnFrom(provider);
    const store = await open('Dashboard');
    // Imitates a sign-up given up earlier. The Google row must still end at Order, although this
    // flag on its own would lead to Registration.
    store.dispatch(socialActions.setSocialRegister(true));
    store.dispatch(socialActions.setNavigatesTo('Order'));
    navigate('Social', { code });
    await waitFor(() => expect(routes()).toEqual(expected));
    // Matching against an array also fixes its length, so the code must be exchanged exactly once.
    expect(backEnd.requestsTo('auth/socialsignin')).toMatchObject([
      { body: { token: code, redirectUri: 'dedori://social', oldDeviceId: 'd-0' } },
    ]);
  });

  it('that was given up leaves nothing in the form of those who register by e-mail', async () => {
    const code = await returnFrom('Facebook');
    await open('Login');
    navigate('Social', { code });
    await waitFor(() => field('EmailFormInput'));
    // Proves that the provider's address did fill the form; otherwise finding it empty at the end
    // would show nothing.
    expect(field('EmailFormInput').props.value).not.toBe('');

    navigate('Login', { activeTab: AuthMode.LOGIN });
    // The press throws until the button is there, so waitFor repeats it and stops after the first
    // one that succeeds.
    await waitFor(() => press(t('LoginRegistration:register')));
    await waitFor(() => field('PasswordFormInput'));
    expect(field('EmailFormInput').props).toMatchObject({ value: '', editable: true });
  });
});

it('tells of the e-mail for a new password only when it was sent', async () => {
  backEnd.addRule({ path: 'auth/forgotpassword', drop: true });
  await open('ForgotPassword');
  const sent = /We've sent you an email/;
  type('Email', 'ann@example.com');
  press('RESET PASSWORD');
  await waitFor(() => screen.getByLabelText('ErrorAlert'));
  press('ErrorAlertCloseButton');
  expect(screen.queryByText(sent)).toBeNull();

  // No further rule is added, so this request is expected to go through, and the earlier alert
  // must not come back.
  press('RESET PASSWORD');
  await waitFor(() => screen.getByText(sent));
  expect(screen.queryByLabelText('ErrorAlert')).toBeNull();
});

it('tells the next visit nothing of a link that was asked for before', async () => {
  // The delay makes the failure arrive after the page has been left.
  backEnd.addRule({ path: 'auth/forgotpassword', status: 500, delayMs: 50 });
  const store = await open('ForgotPassword');
  type('Email', 'ann@example.com');
  press('RESET PASSWORD');
  goBack();
  await waitFor(() => expect(routes()).toEqual(['Dashboard']));
  navigate('ForgotPassword');
  // Waits until the late failure has reached the store; without this the missing alert could just
  // mean that no answer had come yet.
  await waitFor(() => expect(store.getState().login.forgotPasswordError).toBeDefined());
  expect(field('Email').props.value).toBe('');
  expect(screen.queryByLabelText('ErrorAlert')).toBeNull();
});

it('registers after a wrong code and a refused sign-up, without losing what was typed', async () => {
  const store = await open('Registration', { registrationNavigatesTo: 'Order' });
  // The dialog's input has the same label as the name and phone inputs, so it is addressed as the
  // last one.
  const enterCode = async (code: string) => {
    await waitFor(() => screen.getByLabelText('PrimaryModalWithInputButton'));
    type('TextInput', code, -1);
    press('PrimaryModalWithInputButton');
  };
  type('EmailFormInput', 'ann@example.com');
  type('PasswordFormInput', 'Passw0rd2');
  type('ConfirmPasswordFormInput', 'Passw0rd1');
  // Positions 0, 1 and 2 are the first name, the last name and the mobile number.
  ['Zoe', 'Hart', '0491570156'].forEach((text, position) => type('TextInput', text, position));
  press('primary-black-button');
  await waitFor(() => screen.getByText('Password does not match.'));
  // Correcting the password must also clear the mark on the confirmation, though that field is not
  // touched.
  type('PasswordFormInput', 'Passw0rd1');
  expect(screen.queryByText('Password does not match.')).toBeNull();
  press('primary-black-button');
  await enterCode('111111');
  await waitFor(() => screen.getByText(/code is not correct/));
  await enterCode('123456');

  await waitFor(() => press('TermsCheckbox'));
  press('primary-black-button');
  await waitFor(() => screen.getByText(/already an account/));
  // The title NEXT shows that the refusal led back from the last stage to the fields.
  expect(screen.getByText('NEXT')).toBeTruthy();

  type('EmailFormInput', 'zoe@example.com');
  expect(screen.queryByText(/already an account/)).toBeNull();
  press('primary-black-button');
  await waitFor(() => screen.getByLabelText('PrimaryModalWithInputButton'));
  // A new code is asked for, and the one entered before must not be left in the dialog.
  expect(field('TextInput', -1).props.value).toBe('');
  await enterCode('123456');
  // The terms are not ticked a second time: the consent given before the refusal still counts.
  await waitFor(() => screen.getByLabelText('TermsCheckbox'));
  press('primary-black-button');
  await waitFor(() => expect(routes()).toEqual(['Dashboard', 'Order']));
  // The texts survive a refusal, but the password must not stay in the store after a successful
  // sign-up.
  expect(store.getState().registrationDetails.password).toBe('');
});

it('leaves at once when somebody is signed in already', async () => {
  const store = await open('Dashboard');
  // Sets the signed-in state directly in the store, so no form or request takes part.
  store.dispatch(authActions.setTokenStatus(true));
  navigate('Login');
  await waitFor(() => expect(routes()).toEqual(['Dashboard']));
});
