import { act, fireEvent, screen } from '@testing-library/react-native';
import { cartActions } from '@zor/common/data/cart/slice';
import { EditMode } from '@zor/common/domain/product/constants';

import { press, startProductScreens } from '../../../../test/openProduct';
import { sampleCart } from '../../../../test/sampleCart';

const LARGE_MEAL = 2302;
const SNACK_MEAL = 221;
const MOVIE_NIGHT = 273;
const [FRIES, LEMONADE] = [4015, 4018];

it('puts a meal together and opens it again with its parts', async () => {
  const { open, items, menu } = startProductScreens();
  const [commonSection] = menu.commonSections;
  const [category] = commonSection.categories;
  await open(LARGE_MEAL, { category, commonSection });
  await press(`${LARGE_MEAL}RadioItem`);
  await press(`${FRIES}RadioItem`);
  await press('PrimaryAddItemToCartButton');
  expect(items()).toEqual([]);

  await press(`${LEMONADE}RadioItem`);
  await press('IncreaseQuantityBy1');
  expect(screen.getByText('$16.00')).toBeTruthy();
  await press('PrimaryAddItemToCartButton');
  const [line] = items();
  expect(line).toMatchObject({ productId: LARGE_MEAL, quantity: 2 });

  await open(LARGE_MEAL, {
    category,
    commonSection,
    editMode: EditMode.MODIFY_CART_ITEM,
    cartItem: line,
    index: 0,
  });
  await act(async () => fireEvent(screen.getByLabelText('Salt'), 'valueChange', false));
  await press('PrimaryUpdateItemToCartButton');
  expect(items()[0].parts).toMatchObject([
    { productId: FRIES, removeModifier: [{ name: 'Salt' }] },
    { productId: LEMONADE },
  ]);
});

it('asks for each part, also for two of one name, and offers plain groups product by product', async () => {
  const { open, items } = startProductScreens();
  await open(MOVIE_NIGHT);
  await press('2321RadioItem');
  await press('4203RadioItem');
  await press('4211RadioItem');
  await press('PrimaryAddItemToCartButton');
  expect(items()).toEqual([]);
  expect(screen.getAllByText('Guacamole, Regular Lemonade')).toBeTruthy();
  await press('4222RadioItem');
  await press('PrimaryAddItemToCartButton');
  expect(items()[0].parts?.map(({ productId }) => productId)).toEqual([4203, 4211, 4222]);
});

it('takes a sized part once, and opens it again with its removals', async () => {
  const { open, items } = startProductScreens();
  await open(MOVIE_NIGHT);
  await press('2321RadioItem');
  const openFries = () => press('MakeItAMealSection-Customisable-ChildItem-0');
  await openFries();
  expect(screen.queryByLabelText('IncreaseQuantityBy1')).toBeNull();
  await press('4201RadioItem');
  await act(
    async () =>
      void fireEvent(screen.getByLabelText('SimpleProductSpiceSwitch'), 'valueChange', false),
  );
  await press('PrimaryUpdateItemToCartButton');
  await openFries();
  await press('PrimaryUpdateItemToCartButton');
  await press('4211RadioItem');
  await press('4221RadioItem');
  await press('PrimaryAddItemToCartButton');
  expect(items()[0].parts?.[0]).toMatchObject({
    productId: 4201,
    quantity: 1,
    removeModifier: [{ name: 'Salt' }],
  });
});

it('gives back the removals of an edited part that is chosen again', async () => {
  const { open, items, menu, store } = startProductScreens();
  const vuviItem = sampleCart(menu).customised.vuviItem!;
  store.dispatch(cartActions.addItemToCart({ cartItems: [vuviItem] }));
  await open(SNACK_MEAL, { editMode: EditMode.MODIFY_CART_ITEM, cartItem: vuviItem, index: 0 });
  await press('4002RadioItem');
  await press('4001RadioItem');
  await press('PrimaryUpdateItemToCartButton');
  expect(items()[0].parts?.[0].removeModifier).toMatchObject([{ name: 'Salt' }]);
});
