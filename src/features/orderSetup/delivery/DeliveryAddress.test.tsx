/*
 * Drives the address step through its text field and rows, with the delivery API, location and
 * recent addresses mocked. What the step hands on is read from onNext, and time is moved by fake
 * timers, as searches wait for a pause in typing. Several cases hold back a promise and answer it
 * late, to show that an outdated answer changes nothing. Others check what is remembered between
 * openings and for whom.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import * as delivery from '@zor/common/data/delivery/api';
import { getRecentAddresses } from '@zor/common/data/order/api';
import { createAppStore } from '@zor/common/data/store/store';
import * as location from '@zor/common/platform/location';
import type { CurrentUser } from '@zor/common/domain/types/user';
import { Provider } from 'react-redux';

import type { OrderSetupWizardState } from '../wizard/wizardState';
import { OrderSetupGlobalState } from '../wizard/orderSetupGlobalState';
import { DeliveryAddress } from './DeliveryAddress';

jest.mock('@zor/common/data/delivery/api');
jest.mock('@zor/common/platform/location');
// A fixed id lets the cases check that the search and the details lookup use the same session.
jest.mock('@zor/common/platform/uuid', () => ({ createUuid: () => 'session-1' }));
// Just the one call is replaced; the rest of the module stays real for the store.
jest.mock('@zor/common/data/order/api', () => ({
  ...jest.requireActual('@zor/common/data/order/api'),
  getRecentAddresses: jest.fn(),
}));
const api = jest.mocked(delivery);
const device = jest.mocked(location);

/**
 * Only this address has a name, and the name is what ends up as Business.
 */
const bondi = { googlePlaceId: 'addr-5', fullAddress: '5 Station St, Bondi', name: 'Beach House' };
const sydney = { googlePlaceId: 'addr-12', fullAddress: '12 Station St, Sydney' };

/**
 * Every call makes a new store, so whatever survives a second open is kept outside it. Without a
 * member the customer is a guest.
 */
const open = (state: OrderSetupWizardState = {}, member?: string) => {
  const store = createAppStore();
  if (member) {
    store.dispatch(authActions.setCurrentUserToState({ cardNumber: member } as CurrentUser));
  }
  const onNext = jest.fn();
  const step = {
    onNext,
    onChange: jest.fn(),
    onBack: jest.fn(),
    onBackToScreen: jest.fn(),
    onChangeCollectionType: jest.fn(),
    onSubmit: jest.fn(),
  };
  render(
    <Provider store={store}>
      <DeliveryAddress state={state} {...step} />
    </Provider>,
  );
  return { store, onNext };
};
/**
 * Even zero milliseconds is useful: it lets settled promises run and their state updates render.
 */
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('SearchStoreInput'), text);
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
};

// Clearing forgets the calls but not the implementations, so the usual answers are set again for
// each case.
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  api.getAddressAutocomplete.mockResolvedValue([bondi, sydney]);
  api.getAddressDetails.mockResolvedValue(bondi);
});
afterEach(() => jest.useRealTimers());

it('searches once the customer pauses, and takes the details of the chosen address', async () => {
  const { onNext } = open({ Instructions: 'Ring twice' });
  type('st');
  await wait(1500);
  type('sta');
  // The first text gets the full pause but has only two letters, and the second is cut off one
  // millisecond short of 1500. That leaves one search, for the last text.
  await wait(1499);
  type('station');
  await wait(1500);
  expect(api.getAddressAutocomplete.mock.calls).toEqual([['station', 'session-1']]);

  await press(bondi.fullAddress);
  expect(api.getAddressDetails).toHaveBeenCalledWith('addr-5', 'session-1');
  expect(onNext).toHaveBeenCalledWith({
    DropoffAddress: bondi,
    Business: 'Beach House',
    AutoCompleteResult: [bondi, sydney],
  });
  // The check above treats an undefined property like a missing one. This one needs the key to be
  // there, since only an explicit undefined overwrites 'Ring twice' when the update is spread over
  // the old state.
  expect(onNext.mock.calls[0][0]).toHaveProperty('Instructions', undefined);
});

it('drops an answer that a newer search has overtaken', async () => {
  let answerLate = (_: (typeof bondi)[]) => {};
  api.getAddressAutocomplete.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  open();
  type('bondi');
  await wait(1500);
  type('sydney');
  // The new text has not been searched yet, as its pause is still running; typing it is enough to
  // make the first answer outdated.
  answerLate([bondi]);
  await wait();
  expect(screen.queryByText(bondi.fullAddress)).toBeNull();
});

it('leaves the suggestions to a customer who types on while details are on their way', async () => {
  const late = { answer: (_: typeof bondi) => {} };
  api.getAddressDetails.mockReturnValueOnce(new Promise((resolve) => (late.answer = resolve)));
  const { onNext } = open({ AutoCompleteResult: [bondi, sydney] });
  await press(bondi.fullAddress);
  // Typing gives up the pending choice, so the details that arrive next must not lead on. The list
  // itself stays, and another address can be pressed.
  type('');
  late.answer(bondi);
  await wait();
  expect(onNext).not.toHaveBeenCalled();
  await press(sydney.fullAddress);
  expect(onNext).toHaveBeenCalledTimes(1);
});

it('keeps what was entered for an address that is chosen again', async () => {
  const { onNext } = open({ DropoffAddress: bondi, AutoCompleteResult: [bondi] });
  await press(bondi.fullAddress);
  // The place id equals that of the address already set, so there is nothing to look up and the
  // update brings no new address or business.
  expect(api.getAddressDetails).not.toHaveBeenCalled();
  expect(onNext).toHaveBeenCalledWith({ AutoCompleteResult: [bondi] });
});

it('stays usable when the details cannot be had', async () => {
  api.getAddressDetails.mockRejectedValueOnce(new Error('offline'));
  const { onNext } = open({ AutoCompleteResult: [bondi] });
  await press(bondi.fullAddress);
  expect(onNext).not.toHaveBeenCalled();
  // Only the first lookup was made to fail; this one gets the usual answer and shows that the row
  // can be pressed again.
  await press(bondi.fullAddress);
  expect(onNext).toHaveBeenCalledTimes(1);
});

it('shows nobody the addresses of whoever used the app before', async () => {
  const remembered = OrderSetupGlobalState.getInstance();
  remembered.modalState = { DropoffAddress: bondi };
  // Only the first request yields an address. If it shows up later, it was remembered and not
  // fetched.
  jest.mocked(getRecentAddresses).mockResolvedValueOnce([sydney]).mockResolvedValue([]);
  open({}, 'ann');
  await wait();
  expect(screen.getByText(sydney.fullAddress)).toBeTruthy();
  screen.unmount();
  const { store } = open({}, 'ann');
  await wait();
  // The second opening has a new store but the same member, and is served without another request.
  expect(getRecentAddresses).toHaveBeenCalledTimes(1);
  // The guest who has signed in keeps the set-up.
  expect(remembered.modalState).toBeDefined();
  // Signing out, unlike signing in, drops the remembered set-up.
  act(() => void store.dispatch(authActions.unsetToken()));
  expect(remembered.modalState).toBeUndefined();
  // Neither a guest nor another member may see what was remembered for 'ann'.
  for (const other of [undefined, 'bo']) {
    screen.unmount();
    open({}, other);
    await wait();
    expect(screen.queryByText(sydney.fullAddress)).toBeNull();
  }
});

it('finds the address where the device is, or explains a refused permission', async () => {
  // The first press is refused and opens the dialog; the second is granted and goes on to read the
  // position.
  device.askLocationPermission.mockResolvedValueOnce(false).mockResolvedValue(true);
  device.enableLocationServices.mockResolvedValue(true);
  const position = { coords: { latitude: -33.9, longitude: 151.2 } };
  device.readPosition.mockResolvedValue({ position, isPrecise: true } as never);
  api.getAddressFromCoordinates.mockResolvedValue(bondi);
  const { store, onNext } = open();
  await press('Use My Location');
  expect(screen.getByText('TURN YOUR LOCATION ON')).toBeTruthy();
  expect(store.getState().user.locationPermissionGranted).toBe(false);

  // A search that is about to begin is given up for it.
  type('station');
  // The text has been typed but its pause is not over. Waiting the full 1500 milliseconds
  // afterwards shows that the search was cancelled and not just late.
  await press('Use My Location');
  await wait(1500);
  expect(api.getAddressAutocomplete).not.toHaveBeenCalled();
  expect(onNext).toHaveBeenCalledWith({ DropoffAddress: bondi, Business: 'Beach House' });
});

it('leads nowhere when the permission is given after the customer has gone on', async () => {
  const question = { answer: (_: boolean) => {} };
  device.askLocationPermission.mockReturnValue(
    new Promise((resolve) => (question.answer = resolve)),
  );
  device.enableLocationServices.mockResolvedValue(true);
  api.getAddressFromCoordinates.mockResolvedValue(bondi);
  const { store, onNext } = open();
  await press('Use My Location');
  screen.unmount();
  // The answer arrives after the step is gone. The permission is still recorded in the store, as
  // it holds for the whole app, but the wizard must not move.
  question.answer(true);
  await wait();
  expect(store.getState().user.locationPermissionGranted).toBe(true);
  expect(onNext).not.toHaveBeenCalled();
});
