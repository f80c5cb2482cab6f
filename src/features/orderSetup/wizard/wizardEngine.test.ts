/*
 * Checks the order set-up as plain data, without drawing a screen. The first tests walk through a
 * flow with the engine's functions and look at the step reached and the fields left in the state.
 * The later ones open the wizard from a made-up store state and check which step comes up and
 * which restaurant or address it carries.
 */
import { CollectionType } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';

import { rememberedWizard } from './rememberedWizard';
import {
  currentStep,
  goBackTo,
  goBackward,
  goForward,
  startFlow,
  typeChoice,
  type Wizard,
} from './wizardEngine';

const { DELIVERY, PICK_UP } = CollectionType;
const bondi = { id: 5, name: 'Bondi' } as StoreRecord;
const george = { id: 12, name: 'George St' } as StoreRecord;
const address = { googlePlaceId: 'addr-5' };
const keyOf = (wizard: Wizard) => currentStep(wizard).key;

/**
 * Walks the whole delivery flow: startFlow stands at index 0, and three calls of goForward lead
 * over 1 and 2 to 3, the last step.
 */
const deliverySummary = () => {
  const info = goForward(startFlow(DELIVERY), {
    DropoffAddress: address,
    AutoCompleteResult: [address],
  });
  return goForward(goForward(info, { Apartment: 'Unit 4' }), { ChosenStore: bondi });
};

it('goes back step by step and forgets what each step had set', () => {
  const summary = deliverySummary();
  expect(keyOf(summary)).toBe('DeliveryOrderSetup');
  // The last step has no cleanupOnBack, so leaving it keeps the restaurant. Leaving index 2 is
  // what clears it.
  const restaurants = goBackward(summary);
  expect(restaurants.state.ChosenStore).toBe(bondi);
  const info = goBackward(restaurants);
  expect(info.state).toMatchObject({ ChosenStore: undefined, DropoffAddress: address });
  // From index 1 over 0 to -1, where no step exists and currentStep falls back to the one without
  // a key. The apartment survives because DeliveryInfo has no cleanup.
  const start = goBackward(goBackward(info));
  expect(keyOf(start)).toBeUndefined();
  expect(start.state).toMatchObject({
    DropoffAddress: undefined,
    AutoCompleteResult: undefined,
    Apartment: 'Unit 4',
  });
});

it('goes back to a step of the same flow only', () => {
  const summary = deliverySummary();
  // Goes from index 3 to 0 and cleans up after each step it leaves. The address step is reached
  // but not left, so its address stays there to be edited.
  const editing = goBackTo(summary, 'DeliveryAddress');
  expect(keyOf(editing)).toBe('DeliveryAddress');
  expect(editing.state).toMatchObject({ ChosenStore: undefined, DropoffAddress: address });
  // A key from the other flow is not found, and the very same object comes back.
  expect(goBackTo(summary, 'PickupOrderSetup')).toBe(summary);
});

it('starts pickup at a known restaurant with its confirmation', () => {
  expect(keyOf(startFlow(PICK_UP))).toBe('PickupRestaurantSelect');
  expect(keyOf(startFlow(PICK_UP, {}, bondi))).toBe('PickupRestaurantConfirm');
});

describe('opened again', () => {
  const submitted = { OrderCollectionType: DELIVERY, ChosenStore: bondi, DropoffAddress: address };
  // Stands for a customer who has submitted a delivery from Bondi before; the cases vary only what
  // the store holds since then.
  const open = (order: object, selectedStore?: object, editAddress = false) =>
    rememberedWizard({ modalState: submitted, editAddress }, {
      order,
      store: { selectedStore },
    } as never);

  it.each([
    [
      'the set-up of this order',
      { userConfirmedOrderSetup: true, orderCollectionType: DELIVERY },
      bondi,
      'DeliveryOrderSetup',
    ],
    [
      'the last set-up, for a new order',
      { userConfirmedOrderSetup: false, orderCollectionType: PICK_UP },
      undefined,
      'DeliveryOrderSetup',
    ],
    [
      'nothing when a link has set up another order',
      { userConfirmedOrderSetup: true, orderCollectionType: PICK_UP },
      { id: 12 },
      undefined,
    ],
  ])('shows %s', (_, order, selectedStore, key) => {
    expect(keyOf(open(order, selectedStore))).toBe(key);
  });

  it.each([
    ['picked', false],
    ['set up by a link', true],
  ])('takes along a restaurant that was %s since', (_, userConfirmedOrderSetup) => {
    const wizard = open({ userConfirmedOrderSetup, orderCollectionType: PICK_UP }, george);
    // No key means the order type is asked again, now with restaurant 12 in place of the submitted
    // 5.
    expect(keyOf(wizard)).toBeUndefined();
    expect(wizard.state.ChosenStore).toBe(george);
  });

  it('asks a table that was ordered to for its number alone', () => {
    const state = { order: { tableNumber: '' }, store: { selectedStore: george } };
    const wizard = rememberedWizard({ editAddress: false }, state as never);
    expect(keyOf(wizard)).toBe('PickupOrderSetup');
    expect(wizard.state.ChosenStore).toBe(george);
  });

  it('leads to the address when the cart asked for that', () => {
    const wizard = open({ userConfirmedOrderSetup: false }, undefined, true);
    // Index 0 instead of the last step, with the submitted address still filled in.
    expect(keyOf(wizard)).toBe('DeliveryAddress');
    expect(wizard.state.DropoffAddress).toBe(address);
  });

  it('starts with the order type the first time', () => {
    expect(rememberedWizard({ editAddress: false }, { order: {}, store: {} } as never)).toBe(
      typeChoice,
    );
  });
});
