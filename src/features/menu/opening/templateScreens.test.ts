import { cartActions, cartReducer, initialState } from '@zor/common/data/cart/slice';
import { ConvertMenuStructure } from '@zor/common/domain/menu/convertMenu';
import { EditMode } from '@zor/common/domain/product/constants';
import { findTemplateRoute } from '@zor/common/domain/product/routing';
import type { CartItemModel } from '@zor/common/domain/types/cart';

import { categoryOf, sampleCart } from '../../../../test/sampleCart';
import { sampleMenu } from '../../../../test/sampleMenu';
import { templateScreens } from './templateScreens';

const menu = ConvertMenuStructure(sampleMenu());
const lines = sampleCart(menu);
const { ADD_CART_ITEM, MODIFY_CART_ITEM, UPDATE_VUVI_ITEM } = EditMode;
const DRINK = 2504;
const BURRITO = 2002;
const TACOS = 2202;
const KIDS_MEAL = 2221;
const FEAST_FOR_TWO = 2102;

/** Parts that an earlier product left behind. */
const leftover: CartItemModel = { ...lines.plain, name: 'leftover' };
const { updateBundleItem, updateTacoItem, updateVUVIItem } = cartActions;
const usedCart = [updateBundleItem, updateTacoItem, updateVUVIItem]
  .map((update) => update({ index: 2, cartItem: leftover }))
  .reduce(cartReducer, initialState);

const names = (parts: Record<number, CartItemModel | undefined>) =>
  Object.fromEntries(Object.entries(parts).map(([index, part]) => [index, part?.name]));
const partNames = ({ parts = [] }: CartItemModel) => names({ ...parts });

function openedWith(id: number, editMode: EditMode, cartItem?: CartItemModel) {
  const category = categoryOf(menu, id);
  const { name, prepareParts } = templateScreens[findTemplateRoute(category)!];
  const actions = prepareParts?.({ category, editMode, cartItem }) ?? [];
  const cart = actions.reduce(cartReducer, usedCart);
  return [name, names(cart.VUVIItem), names(cart.tacoItem), names(cart.bundleItem)];
}

const left = { 2: 'leftover' };
const { kidsMeal, bundle, tacos } = lines;

it.each([
  ['a new burrito', BURRITO, ADD_CART_ITEM, undefined, ['CustomizableProduct', {}, left, left]],
  [
    'a part of a meal, whose other parts stay',
    BURRITO,
    UPDATE_VUVI_ITEM,
    undefined,
    ['CustomizableProduct', left, left, left],
  ],
  ['a drink', DRINK, ADD_CART_ITEM, undefined, ['NonCustomisableProduct', left, left, left]],
  ['a new bundle', FEAST_FOR_TWO, ADD_CART_ITEM, undefined, ['ProductBundle', left, left, {}]],
  [
    'a bundle',
    FEAST_FOR_TWO,
    MODIFY_CART_ITEM,
    bundle,
    ['ProductBundle', left, left, partNames(bundle)],
  ],
  ['new tacos', TACOS, ADD_CART_ITEM, undefined, ['TacoProduct', {}, {}, left]],
  [
    'two tacos after three',
    TACOS,
    MODIFY_CART_ITEM,
    tacos,
    ['TacoProduct', {}, partNames(tacos), left],
  ],
])('opens %s', (_, id, editMode, cartItem, opened) => {
  expect(openedWith(id, editMode, cartItem)).toEqual(opened);
});

it('places the parts of a kids meal after the sections of its main product', () => {
  const [apple, milk, main] = kidsMeal.parts!;
  const partsOf = (parts: CartItemModel[]) =>
    openedWith(KIDS_MEAL, MODIFY_CART_ITEM, { ...kidsMeal, parts })[1];
  expect(partsOf([apple, milk, main])).toEqual({ 5: 'Apple Slices', 6: 'Milk' });
  expect(partsOf([apple, milk, { ...main, productId: 1 }])).toEqual({});
});
