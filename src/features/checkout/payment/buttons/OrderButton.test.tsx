/*
 * Renders the order panel with sound defaults and checks which buttons it offers for each kind of
 * customer, order and fault. Presses go through the accessibility labels, and the flag handed to
 * orderNow tells the saved method (true) from another way to pay (false).
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { OrderButtonProps } from '../../payFlow';
import { OrderButton } from './OrderButton';

/**
 * The defaults describe a signed-in member collecting a faultless order with no saved method.
 * Props given by a test are spread last and so win. The returned mock records the presses of this
 * render.
 */
const draw = (props: Partial<OrderButtonProps>) => {
  const orderNow = jest.fn();
  render(
    <OrderButton
      getOrderLoading={false}
      isLoggedIn
      isSavePayment
      onSavePaymentMethod={jest.fn()}
      basketError={false}
      hasOrderInvalidProducts={false}
      total={12.5}
      orderNow={orderNow}
      isDelivery={false}
      isDeliveryCheckout={false}
      {...props}
    />,
  );
  return orderNow;
};
const method = (type: string) => ({ type, nonce: 'n', deviceData: '' });
const SAVED = 'pay-with-existing-button';
const OTHER = 'payment-option-button';
const ORDER = 'OrderNowButton';
const SWITCH = 'save-payment-switch';
const press = (id: string) => fireEvent.press(screen.getByLabelText(id));

it('pays with the saved card or another way', () => {
  // The type is upper-cased and its underscore becomes a space, which gives the name in the
  // expected label.
  const orderNow = draw({ previousPayMethod: method('american_express') });
  expect(screen.getByText('PAY WITH AMERICAN EXPRESS')).toBeTruthy();
  press(SAVED);
  press(OTHER);
  expect(orderNow.mock.calls).toEqual([[true], [false]]);
});

it.each(['APPLE_PAY', 'GOOGLE_PAY'])(
  'pays with a saved %s without its name, but not while the order changes',
  (type) => {
    const orderNow = draw({ previousPayMethod: method(type) });
    expect(screen.getByText('PAY NOW')).toBeTruthy();
    expect(screen.getByText('$12.50')).toBeTruthy();
    press(SAVED);
    expect(orderNow.mock.calls).toEqual([[true]]);

    // Drawing again points screen at the new render, so the press below lands on the busy button
    // and not on the first one.
    const orderNowLater = draw({ previousPayMethod: method(type), getOrderLoading: true });
    press(SAVED);
    expect(orderNowLater).not.toHaveBeenCalled();
  },
);

// The delivery in the cart has a saved method on purpose: it must still get the single review
// button, as payment comes later.
it.each([
  ['a member', {}, 'ORDER NOW', true],
  ['a guest', { isLoggedIn: false }, 'ORDER NOW', false],
  [
    'a delivery in the cart',
    { isDelivery: true, previousPayMethod: method('VISA') },
    'REVIEW YOUR ORDER',
    false,
  ],
  [
    'a delivery at the checkout',
    { isDelivery: true, isDeliveryCheckout: true },
    'ORDER & PAY',
    true,
  ],
])('has one button for %s', (_, props, label, hasSwitch) => {
  draw(props);
  expect(screen.getByText(label)).toBeTruthy();
  expect(!!screen.queryByLabelText(SWITCH)).toBe(hasSwitch);
  expect(screen.queryByLabelText(SAVED)).toBeNull();
});

// Each case has a saved method too, which shows that a fault takes away the saved-method buttons
// as well as the switch.
it.each<[string, Partial<OrderButtonProps>]>([
  ['was refused', { orderError: { statusCode: 400 } }],
  ['has a fault', { basketError: true }],
  ['holds what is not sold there', { hasOrderInvalidProducts: true }],
])('takes no press for an order that %s', (_, fault) => {
  const orderNow = draw({ ...fault, previousPayMethod: method('VISA') });
  press(ORDER);
  expect(orderNow).not.toHaveBeenCalled();
  expect(screen.queryByLabelText(SWITCH)).toBeNull();
});
