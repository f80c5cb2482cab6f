/*
 * Drives the bundle screen through presses and checks the resulting cart lines. The first test
 * fills a three-part bundle, adds it, then reopens the line with another quantity; the second
 * checks that an emptied part blocks ordering.
 */
import { screen } from '@testing-library/react-native';
import { getPriceForNewCartItemQuantity } from '@zor/common/domain/cart/prices';
import { EditMode } from '@zor/common/domain/product/constants';

import { press, startProductScreens } from '../../../../test/openProduct';

const FEAST_FOR_TWO = 2102;
const LUNCH_BOX = 2101;

it('fills every part, copies one at the price of the other, and opens the line again', async () => {
  const { open, items } = startProductScreens();
  await open(FEAST_FOR_TWO);
  await press('BundleMultiPartItemButton-Second Main');
  // Closing the list without a choice must leave Second Main empty, so that the copy made below
  // can fill it.
  await press('BOTTOM_MODAL_OVERLAY');
  await press('BundleMultiPartItemButton-Chips');

  await press('BundleMultiPartItemButton-First Main');
  await press('Burrito');
  await press('BeefRadioItem');
  await press('PrimaryUpdateItemToCartButton');
  await press('SecondaryButton');
  await press('PrimaryAddItemToCartButton');
  const [line] = items();
  expect(line).toMatchObject({ productId: FEAST_FOR_TWO, quantity: 1, price: 26 });
  // The copy has its own product id but costs the same 11, so the line totals 11 + 11 + 4 = 26.
  expect(line.parts?.map(({ productId, price }) => [productId, price])).toEqual([
    [4073, 11],
    [4077, 11],
    [4080, 4],
  ]);

  // Reopening at quantity 3 must save 3 × 26 = 78 and leave the rest of the line as it was.
  const cartItem = getPriceForNewCartItemQuantity(line, 3);
  await open(FEAST_FOR_TWO, { editMode: EditMode.MODIFY_CART_ITEM, cartItem, index: 0 });
  await press('PrimaryUpdateItemToCartButton');
  expect(items()).toEqual([{ ...line, quantity: 3, price: 78 }]);
});

it('cannot be ordered while a part is missing', async () => {
  const { open, items } = startProductScreens();
  await open(LUNCH_BOX);
  await press('BundleMultiPartItemButton-Burrito');
  await press('ChickenRadioItem');
  await press('PrimaryUpdateItemToCartButton');
  await press('BundleMultiPartItemButton-Drink');
  await press('Sparkling Water');
  // Both parts were filled before this reset, so the missing total and the empty cart come from
  // the cleared Burrito alone.
  await press('BundleMultiPartItemReset-Burrito');
  expect(screen.queryByText('$11.50')).toBeNull();
  await press('PrimaryAddItemToCartButton');
  expect(items()).toEqual([]);
});
