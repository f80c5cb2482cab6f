/*
 * Mounts the hook in a navigator of two pages, with app state, system links and the installer
 * mocked, and puts to it the question an installer would ask: may the app restart now? The one
 * test goes through the reasons against it in turn. Store and navigation are shared by all steps,
 * so each reason is undone before the next.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { branchActions } from '@zor/common/data/branch/slice';
import { cartActions } from '@zor/common/data/cart/slice';
import type { AppStore } from '@zor/common/data/store/store';
import { appState } from '@zor/common/platform/appState';
import { hearSystemLinks } from '@zor/common/platform/attribution/systemLinks';
import { liveUpdates } from '@zor/common/platform/liveUpdates';
import { markSocialSignInStarted } from '@zor/common/platform/storage/socialSignIn';
import { MiddleModal } from '@zor/common/ui/modal/MiddleModal';

import { screenStore } from '../../test/screenStore';
import { navigationRef } from '../navigation/navigate';
import { useLiveUpdates } from './useLiveUpdates';

jest.mock('@zor/common/platform/appState', () => ({ appState: { subscribe: jest.fn() } }));
jest.mock('@zor/common/platform/attribution/systemLinks', () => ({ hearSystemLinks: jest.fn() }));
jest.mock('@zor/common/platform/liveUpdates', () => ({
  liveUpdates: { installUpdate: jest.fn() },
}));

const Stack = createNativeStackNavigator();
const pages = ['Home', 'Login'];
const { store } = screenStore();

/**
 * With asksForCode a dialog is open on the mounted pages, which the hook must notice although the
 * page in front is still Home.
 */
function App({ asksForCode = false }) {
  useLiveUpdates(store as unknown as AppStore);
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {pages.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => <MiddleModal isVisible={asksForCode} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** Whether a new version may restart the app as soon as it comes to the front. */
async function mayRestart() {
  // The latest listener counts, as the hook subscribes again when its effect runs anew.
  const [change] = jest.mocked(appState.subscribe).mock.lastCall!;
  // The hook calls installUpdate within this very call, so its callback can be read right after.
  change('active');
  const [ask] = jest.mocked(liveUpdates.installUpdate).mock.lastCall!;
  return ask();
}

it('restarts the app only where nothing is lost', async () => {
  const { rerender } = render(<App />);
  expect(await mayRestart()).toBe(true);

  act(() => navigationRef.navigate('Login'));
  expect(await mayRestart()).toBe(false);
  act(() => navigationRef.goBack());
  expect(await mayRestart()).toBe(true);

  rerender(<App asksForCode />);
  expect(await mayRestart()).toBe(false);
  rerender(<App />);

  // Not awaited yet: the hook is still reading the sign-in mark while the action is dispatched. It
  // must read the store after that, or it would miss the action and answer true.
  const asked = mayRestart();
  store.dispatch(branchActions.setPendingAction(() => {}));
  expect(await asked).toBe(false);
  store.dispatch(branchActions.clearPendingAction());

  const [openLink] = jest.mocked(hearSystemLinks).mock.lastCall!;
  // The store holds no pending action here, so the refusal comes from the hook's own flag alone.
  // Going to the background clears it.
  openLink('https://zor.app.link/table7');
  expect(await mayRestart()).toBe(false);
  const [changeState] = jest.mocked(appState.subscribe).mock.lastCall!;
  changeState('background');
  expect(await mayRestart()).toBe(true);

  store.dispatch(cartActions.updateCart({ items: [{ quantity: 1 } as never] }));
  expect(await mayRestart()).toBe(false);
  store.dispatch(cartActions.clearCart());
  expect(await mayRestart()).toBe(true);

  // Comes last, as the mark is left standing and would refuse each later restart.
  await markSocialSignInStarted();
  expect(await mayRestart()).toBe(false);
});
