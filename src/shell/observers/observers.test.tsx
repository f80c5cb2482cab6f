/*
 * Tests the observers against the real root reducer, with the platform and analytics replaced.
 * observe draws one observer in a store of its own and writes each fetch into mockReports, next to
 * the session events, so a test can compare both in order. Changes of the app state and the
 * network are made by calling the listener that the observer has subscribed.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { rootReducer } from '@zor/common/data/store/rootReducer';
import { userActions } from '@zor/common/data/user/slice';
import { appState, type AppState } from '@zor/common/platform/appState';
import { network } from '@zor/common/platform/network';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { AppStateObserver } from './AppStateObserver';
import { MessageToastContainer } from './MessageToastContainer';
import { NetworkLostContainer } from './NetworkLostContainer';

jest.mock('@zor/common/analytics/instance', () => ({
  AnalyticsInstance: { trackBrazeEvent: (name: string) => mockReports.push(name) },
}));
// subscribe does nothing but remember its arguments, which is how the tests get at the listener.
jest.mock('@zor/common/platform/appState', () => ({
  appState: { current: () => 'active', subscribe: jest.fn() },
}));
jest.mock('@zor/common/platform/network', () => ({
  network: { isConnected: jest.fn(), subscribe: jest.fn() },
}));
/**
 * Jest lifts the mocks above this line and lets them name outer variables that start with "mock".
 * The list is touched only when an event is tracked, and by then it exists.
 */
const mockReports: string[] = [];

const observe = (Observer: ComponentType) => {
  const store = configureStore({
    reducer: (state, action: UnknownAction) => {
      // Recognises a fetch by its action type, such as one ending in "/getFavourite". The action
      // still goes on to the real reducer.
      if (action.type.includes('/get')) mockReports.push('member data');
      return rootReducer(state, action);
    },
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  render(
    <Provider store={store}>
      <Observer />
    </Provider>,
  );
  // Wrapped in act, so that drawings and effects are done before the next line of a test.
  const dispatch = (action: UnknownAction) => act(() => void store.dispatch(action));
  return { dispatch, state: store.getState };
};

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the mock and the store keep using this same array.
  mockReports.length = 0;
});
afterEach(() => jest.useRealTimers());

describe('the app in front and behind', () => {
  // One entry for each of the four requests in fetchMemberData.
  const data = Array(4).fill('member data');
  it.each<[AppState[], string[]]>([
    [['inactive', 'active'], data],
    [
      ['background', 'active'],
      ['session_end', ...data, 'session_start'],
    ],
    [['inactive', 'background'], ['session_end']],
    [
      ['background', 'inactive', 'active'],
      ['session_end', ...data],
    ],
  ])('goes through %j', (states, reports) => {
    const { dispatch } = observe(AppStateObserver);
    // Member data is fetched only for someone signed in.
    dispatch(authActions.setTokenStatus(true));
    // The start itself reports a session. splice(0) checks that and empties the list, so the last
    // check sees just what the changes have caused.
    expect(mockReports.splice(0)).toEqual(['session_start']);
    // The last call belongs to the observer drawn in this test.
    const [change] = jest.mocked(appState.subscribe).mock.lastCall!;
    act(() => states.forEach(change));
    expect(mockReports).toEqual(reports);
  });
});

describe('a toast', () => {
  const show = (title: string, isRed?: boolean) =>
    userActions.setMessageToast({ title, isRed, iconType: 'check' });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const isShown = (title: string) => !!screen.queryByText(title);

  it('has its full time, also when it follows another or says the same again', () => {
    const { dispatch } = observe(MessageToastContainer);
    dispatch(show('Saved'));
    wait(2000);
    dispatch(show('Saved'));
    // This is 4999 ms after the first toast, whose own timer would have ended at 3000 ms. The
    // toast is still there only because the equal one started anew.
    wait(2999);
    expect(isShown('Saved')).toBe(true);
    dispatch(show('Failed', true));
    // A red toast has 5000 ms: it is there at 4999 and gone one millisecond later.
    wait(4999);
    expect(isShown('Failed')).toBe(true);
    wait(1);
    expect(isShown('Failed')).toBe(false);
  });

  it('takes its timer with it when it is closed', () => {
    const { dispatch } = observe(MessageToastContainer);
    dispatch(show('Saved'));
    wait(2000);
    fireEvent.press(screen.getByLabelText('ToastCloseButton'));
    dispatch(show('Added'));
    // The closed toast's timer had 1000 ms left. Had it survived, it would have taken this one
    // away within the wait.
    wait(2999);
    expect(isShown('Added')).toBe(true);
  });
});

it('covers the app while the network is gone, and then fetches what was missed', async () => {
  const { dispatch, state } = observe(NetworkLostContainer);
  dispatch(authActions.setTokenStatus(true));
  const [report] = jest.mocked(network.subscribe).mock.lastCall!;
  const isCovered = () => !!screen.queryByText("YOU'RE OFFLINE");

  act(() => report(false));
  expect([isCovered(), state().user.isOffline]).toEqual([true, true]);
  // The first reload finds no network, so the dialog has to stay.
  jest.mocked(network.isConnected).mockResolvedValueOnce(false);
  // The async act also lets the promise of isConnected settle before the next check.
  await act(async () => void fireEvent.press(screen.getByText('RELOAD')));
  expect(isCovered()).toBe(true);
  jest.mocked(network.isConnected).mockResolvedValueOnce(true);
  await act(async () => void fireEvent.press(screen.getByText('RELOAD')));
  expect([isCovered(), state().user.isOffline]).toEqual([false, false]);
  // Four entries mean a single fetch: neither the loss nor the failed reload has caused one.
  expect(mockReports).toEqual(Array(4).fill('member data'));
});
