import { act, fireEvent, screen } from '@testing-library/react-native';
import { EditMode } from '@zor/common/domain/product/constants';

import { press, startProductScreens } from '../../../../test/openProduct';

const LARGE_MEAL = 2302;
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
