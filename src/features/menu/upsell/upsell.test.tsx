/*
 * Runs the cart button and the suggestion screen in a navigator and checks the stack of routes
 * after each press. A shared start fills the store with a menu, a suggestion config, an open order
 * and a cart line. The cases then differ in whether the configured suggestion belongs to the
 * selected menu section and is sold there. Presses count only after the screen has settled, so
 * most steps wait for that first.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { cartActions } from '@zor/common/data/cart/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { upsellActions } from '@zor/common/data/upsell/slice';

import { menuLoaded, menuStructure, startMenuScreens } from '../../../../test/menuScreens';
import { navigationRef } from '../../../navigation/navigate';
import { ViewCartContainer } from '../cartBar/ViewCartContainer';
import { UpsellContainer } from './Upsell';

// With the real hook in place, a press right after a screen opens is ignored, which the first case
// relies on.
jest.unmock('@zor/common/ui/gesture/useHasSettled');

const [, lunch] = menuStructure.sections;
const FRIES = 240;
const LUNCH = 2;

const startWithCart = async (sectionId: number, id: number) => {
  const app = startMenuScreens({ Menu: ViewCartContainer, Upsell: UpsellContainer });
  // The cart is still empty here, so the button must not be there yet.
  expect(screen.queryByLabelText('MenuViewOrderButton')).toBeNull();
  const line = { productId: 1, name: 'Taco', quantity: 1, unitPrice: 5, price: 5 };
  // The suggestion matches only if its section is the selected one and its id is on the menu, as
  // with 2 and 240.
  const config = [{ sectionId, categories: [{ id, displayOrder: 1 }] }];
  await app.dispatch(
    menuLoaded,
    MenuActions.setValidMenuSection(lunch),
    upsellActions.setUpsellItemsPreCardFromConfigSuccess(config),
    orderActions.setOrderResponse({ orderId: 'o-1', basket: {} } as never),
    cartActions.updateCart({ items: [line], totalPrice: 5 }),
  );
  return app;
};
/** A double tap that began on another screen is over. */
const settle = () => act(async () => void (await new Promise((done) => setTimeout(done, 450))));
const press = (label: string) =>
  act(async () => void fireEvent.press(screen.getByLabelText(label)));

it('suggests once in a run what is on the menu, and leads to the cart', async () => {
  const { routes } = await startWithCart(LUNCH, FRIES);
  expect(screen.getByText('$5.00')).toBeTruthy();
  await press('MenuViewOrderButton');
  // This press came before the screen settled, so nothing has moved.
  expect(routes()).toEqual(['Menu']);
  await settle();
  await press('MenuViewOrderButton');
  expect(routes()).toEqual(['Menu', 'Upsell']);
  await press('UpsellButton');
  expect(routes()).toEqual(['Menu', 'Order']);

  // Upsell was replaced rather than covered, so going back lands on Menu, and the next press finds
  // the suggestions already shown.
  await act(async () => navigationRef.goBack());
  await settle();
  await press('MenuViewOrderButton');
  expect(routes()).toEqual(['Menu', 'Order']);
});

it.each([
  ['another menu', 1, FRIES],
  ['nothing that is sold', LUNCH, 999],
])('goes straight to the cart when the suggestions are for %s', async (_, sectionId, id) => {
  const { routes, state } = await startWithCart(sectionId, id);
  await settle();
  await press('MenuViewOrderButton');
  expect(routes()).toEqual(['Menu', 'Order']);
  // The flag stays false: suggestions that could not be shown do not use up the one showing per
  // run.
  expect(state().upsell.isUserShownUpsell).toBe(false);
});

it('shows the cart after the suggested product, whether it was added or not', async () => {
  // The navigation warns of functions in parameters: they could not be saved, and never are.
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  const { routes } = await startWithCart(LUNCH, FRIES);
  await settle();
  await press('MenuViewOrderButton');
  await press('MenuHeading-Fries');
  const { name, params } = navigationRef.getCurrentRoute()!;
  expect([name, params]).toEqual([
    'SimpleCustomisableProduct',
    expect.objectContaining({ isUpsellItem: true, editMode: 'ADD_CART_ITEM' }),
  ]);
  // Calling the parameter directly stands for leaving the product in either way, since both are
  // meant to run the same callback.
  await act(async () => (params as { onClose: () => void }).onClose());
  expect(routes()).toEqual(['Menu', 'Order']);
});
