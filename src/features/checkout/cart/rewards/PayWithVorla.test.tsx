/*
 * Renders the dollar form with made-up figures and checks which amounts it asks for, what its
 * field shows and which message appears. The shared mock only records what is asked and never
 * answers, so a test plays the order's part by rendering again with new figures. A form that
 * mounts switched off reports null at once, which is why several tests clear the mock again after
 * the first render.
 */
import { createRef } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { PayWithVorla } from './PayWithVorla';
import type { ApplyTypedDollars, DollarRedemption } from './useDollarRedemption';

const onRedeemDollars = jest.fn();

const form = (props: Partial<DollarRedemption> = {}) => (
  <PayWithVorla
    dollars={12.5}
    total={8}
    totalBeforeDiscount={8}
    redeemDollars={null}
    askedDollars={null}
    redeemDollarsBalance={12.5}
    isLoading={false}
    onRedeemDollars={onRedeemDollars}
    {...props}
  />
);
const flip = (value: boolean) =>
  fireEvent(screen.getByLabelText('PAY WITH MY ZOR DOLLARS'), 'valueChange', value);
/**
 * The field exists only while the switch is on, so this throws when the form is off.
 */
const type = (text: string) =>
  fireEvent(screen.getByDisplayValue(/./), 'change', { nativeEvent: { text } });
const apply = () => fireEvent.press(screen.getByLabelText('ApplyRedeemBtn'));

beforeEach(() => jest.clearAllMocks());

const openForm = () => {
  render(form());
  flip(true);
  // Drops the null of the first render and the 8 of switching on, so a test sees only what it
  // causes itself.
  onRedeemDollars.mockClear();
};

it('redeems as much as the order costs when it is switched on', () => {
  render(form());
  onRedeemDollars.mockClear();
  flip(true);
  expect(onRedeemDollars.mock.calls).toEqual([[8]]);
  expect(screen.getByDisplayValue('8.00')).toBeTruthy();
});

// The 9 is within the balance of 12.5 but above the 8 that the order costs, so it is the order
// that sets the limit here.
it.each([
  ['3.5', 3.5, null],
  ['12.345', null, 'Incorrect format'],
  ['0', null, 'Please insert a value greater than $0.00.'],
  ['9', null, 'Your ZOR$ payment may exceed the amount owing.'],
])('takes "%s" as %p', (text, amount, error) => {
  openForm();
  type(text);
  apply();
  expect(onRedeemDollars.mock.calls).toEqual(amount === null ? [] : [[amount]]);
  if (error) expect(screen.getByText(error)).toBeTruthy();
});

it('never lets more be typed than there is', () => {
  openForm();
  // 50 is above the balance of 12.5, so the field takes the balance as plain text, without padding
  // it to two decimals.
  type('50');
  expect(screen.getByDisplayValue('12.5')).toBeTruthy();
});

it('goes off, and says so, when the order takes no dollars any more', () => {
  render(form({ redeemDollars: 8, total: 0 }));
  expect(screen.getByDisplayValue('8.00')).toBeTruthy();
  expect(onRedeemDollars).not.toHaveBeenCalled();
  // The order had taken 8 and now takes nothing without giving a reason, so the form switches
  // itself off and withdraws the request with null.
  screen.rerender(form({ redeemDollars: null, total: 8 }));
  expect(screen.queryByDisplayValue(/./)).toBeNull();
  expect(onRedeemDollars.mock.calls).toEqual([[null]]);
});

it('goes off with the next figures when there was nothing to redeem', () => {
  render(form({ total: 0 }));
  flip(true);
  // With a total of 0 there is nothing to redeem, so switching on asks for nothing.
  expect(screen.getByDisplayValue('0.00')).toBeTruthy();
  screen.rerender(form({ total: 3.5 }));
  expect(screen.queryByDisplayValue(/./)).toBeNull();
});

it('stays on, with the reason, when the order has refused other dollars than before', () => {
  render(form({ redeemDollars: 5, total: 3 }));
  screen.rerender(form({ redeemDollars: null, total: 8, errorMessage: 'Not today.' }));
  expect(screen.getByText('Not today.')).toBeTruthy();
});

it('takes what was typed but never confirmed once the order is to be paid', () => {
  const applyTyped = createRef<ApplyTypedDollars>();
  render(form({ ref: applyTyped }));
  const pay = () => {
    let isReady;
    act(() => (isReady = applyTyped.current?.()));
    return isReady;
  };
  flip(true);
  onRedeemDollars.mockClear();
  // Switching on has already asked for 8, and nothing has been typed since, so there is nothing
  // left to take.
  expect(pay()).toBe(true);
  type('1.234');
  expect(pay()).toBe(false);
  expect(screen.getByText('Incorrect format')).toBeTruthy();
  type('3');
  // The first call takes the 3 and marks it as confirmed; the second must not ask for it again.
  expect([pay(), pay()]).toEqual([true, true]);
  expect(onRedeemDollars.mock.calls).toEqual([[3]]);
});

it('shows why the order has refused', () => {
  openForm();
  screen.rerender(form({ errorMessage: 'Not today.' }));
  expect(screen.getByText('Not today.')).toBeTruthy();
});
