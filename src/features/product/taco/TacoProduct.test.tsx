/*
 * Drives the taco screen through its test ids and checks the cart that comes of it: adding a line,
 * opening one again, and saving one whose meal isn't found. Each test calls startProductScreens
 * first and reads the cart through items().
 */
import { screen } from '@testing-library/react-native';
import { cartActions } from '@zor/common/data/cart/slice';
import {
  calculateItemUnitPrice,
  getPriceForNewCartItemQuantity,
} from '@zor/common/domain/cart/prices';
import { EditMode } from '@zor/common/domain/product/constants';

import { press, startProductScreens } from '../../../../test/openProduct';
import { sampleCart } from '../../../../test/sampleCart';

const TWO_TACOS = 2202;

it('asks for what is missing, then adds the tacos with their meal', async () => {
  const { open, items } = startProductScreens();
  await open(TWO_TACOS);
  expect(screen.getByText('SELECT A MEAL OR AN ITEM')).toBeTruthy();
  await press('0RadioItem');
  await press(`${TWO_TACOS}RadioItem`);
  await press('TacoMultiPartItemButton-Taco 1');
  await press('CrunchyRadioItem');
  await press('FishRadioItem');
  await press('PrimaryUpdateItemToCartButton');

  // Just one of the two tacos is made by now, so the press on the add button must leave the cart
  // empty.
  expect(screen.getByText('MAKE REQUIRED SELECTIONS')).toBeTruthy();
  await press('PrimaryAddItemToCartButton');
  expect(items()).toEqual([]);

  // The same number again is no reason to lose the tacos.
  await press(`${TWO_TACOS}RadioItem`);
  // Copies the first taco to the second place; this can work only if choosing the same number
  // again kept that taco.
  await press('TacoApplyAllButton');
  expect(screen.getByText('$12.00')).toBeTruthy();
  await press('PrimaryAddItemToCartButton');
  expect(items()[0].parts?.map(({ productId }) => productId)).toEqual([4043, 4049]);
});

it('opens a line again with its tacos and its meal, whatever was built before', async () => {
  const { open, items, store, menu } = startProductScreens();
  // The quantity is 2, so the saved line must cost twice the unit price worked out from its parts.
  const tacos = getPriceForNewCartItemQuantity(sampleCart(menu).tacos, 2);
  store.dispatch(cartActions.addItemToCart({ cartItems: [tacos] }));
  // Index 2 is a third place, which a product of two tacos doesn't have, so this leftover must not
  // reach the saved line.
  const third = { index: 2, cartItem: tacos.parts![0] };
  store.dispatch(cartActions.updateTacoItem(third));

  await open(TWO_TACOS, { editMode: EditMode.MODIFY_CART_ITEM, cartItem: tacos, index: 0 });
  await press('PrimaryUpdateItemToCartButton');
  // The cart shows the line before the server has priced it.
  const { price } = items()[0];
  const unitPrice = calculateItemUnitPrice(tacos.parts!, 0);
  expect(price).toBe(2 * unitPrice);
  expect(items()).toEqual([{ ...tacos, price, unitPrice }]);
});

it('asks again for a meal that is no longer offered', async () => {
  const { open, items, store, menu } = startProductScreens();
  const { tacos } = sampleCart(menu);
  // The sample's meal gets another product id; no radio is checked for it, and the save must leave
  // the line as it was.
  const cartItem = { ...tacos, vuviItem: { ...tacos.vuviItem!, productId: 2399 } };
  store.dispatch(cartActions.addItemToCart({ cartItems: [cartItem] }));
  await open(TWO_TACOS, { editMode: EditMode.MODIFY_CART_ITEM, cartItem, index: 0 });
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
  await press('PrimaryUpdateItemToCartButton');
  expect(items()).toEqual([cartItem]);
});
