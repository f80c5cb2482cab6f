import { act, fireEvent, screen } from '@testing-library/react-native';
import { authActions } from '@zor/common/data/auth/slice';
import { favouriteActions } from '@zor/common/data/favourite/slice';
import {
  getFavouriteProducts,
  mapFavouriteToMenu,
} from '@zor/common/domain/favourite/favouriteCartItems';
import { addFavouritePayload } from '@zor/common/domain/favourite/favouritePayload';

import { menuLoaded, menuStructure, startMenuScreens } from '../../../../test/menuScreens';
import { sampleCart } from '../../../../test/sampleCart';
import { MenuContainer } from '../screen/MenuContainer';
import { favouriteLines } from './favouriteLines';

jest.useFakeTimers();
jest.mock('../../orderSetup', () => ({ OrderSetupHeaderContainer: () => null }));

const { customised, bundle, plain } = sampleCart(menuStructure);
const twoMeals = { ...customised, vuviItem: { ...customised.vuviItem!, quantity: 2 } };
const saved = [twoMeals, { ...bundle, quantity: 3 }, { ...plain, productId: 999 }].map(
  (line, index) => ({
    ...addFavouritePayload(line, `My ${index}`),
    favouriteId: `f${index}`,
  }),
);
const favouriteCartItems = getFavouriteProducts(menuStructure, saved);

const start = async () => {
  const app = startMenuScreens({ Menu: MenuContainer });
  await app.dispatch(
    menuLoaded,
    authActions.setTokenStatus(true),
    favouriteActions.setFavourite(saved),
    favouriteActions.setFavouriteCartItemsAndMenu({
      favouriteCartItems,
      favouriteMenuItems: mapFavouriteToMenu(favouriteCartItems),
    }),
  );
  return app;
};
const press = (label: string) =>
  act(async () => void fireEvent.press(screen.getByLabelText(label)));

it('shows two favourites until the customer wants all, and orders what is still sold', async () => {
  const { state } = await start();
  expect(screen.queryByText('My 2')).toBeNull();
  await act(async () => void fireEvent.press(screen.getByText('SHOW ALL FAVOURITES (3)')));
  expect(screen.getByText('SHOW LESS FAVOURITES (3)')).toBeTruthy();

  await press('FavouriteButton-f2');
  expect(state().cart.items).toEqual([]);
  await press('FavouriteButton-f0');
  // The second half of a double tap.
  await press('FavouriteButton-f0');
  expect(state().cart.items).toMatchObject([
    {
      productId: customised.productId,
      quantity: 1,
      vuviItem: { productId: customised.vuviItem?.productId, quantity: 2 },
    },
  ]);
  expect(state().order.shouldUpdateOrder).toBe(true);
});

it('keeps the heart of a favourite that could not be removed', async () => {
  const { dispatch, sent } = await start();
  await press('FavouriteIcon-f0');
  expect(sent(favouriteActions.deleteFavourite)).toMatchObject([{ payload: 'f0' }]);
  expect(screen.queryByLabelText('FavouriteRenameTag-f0')).toBeNull();
  await dispatch(favouriteActions.createFavouriteStatus('No'));
  expect(screen.getByLabelText('FavouriteRenameTag-f0')).toBeTruthy();
});

it('shows a new name at once', async () => {
  await start();
  expect(screen.getByText('3 x My 1')).toBeTruthy();
  await press('FavouriteRenameTag-f1');
  const name = screen.getByDisplayValue('My 1');
  await act(async () => void fireEvent(name, 'change', { nativeEvent: { text: 'Lunch' } }));
  await press('PrimaryModalWithInputButton');
  expect(screen.getByText('3 x Lunch')).toBeTruthy();
});

it('describes variants, modifiers and parts', () => {
  const textsOf = (index: number) =>
    favouriteLines(favouriteCartItems[index].cartItem, menuStructure).map(({ text }) => text);
  expect(textsOf(0)).toEqual([
    'Chicken Large',
    'Add Beef',
    'Add Guacamole',
    'Add Rice',
    'Add Chicken',
    'No Onion',
  ]);
  expect(textsOf(1)).toEqual(['1 x Chicken Burrito', '1 x Beef Burrito', '1 x Milk']);
});
