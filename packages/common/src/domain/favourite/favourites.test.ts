/*
 * Saves sample cart lines as favourites and loads them again from the sample menu, to see what
 * survives the round trip. `reload` does both steps, and `choices` reduces a line to what should
 * come back. Later tests use the id 999, which the menu does not have, to lose a product or a
 * modifier, and then check availability and matching.
 */
import { sampleCart } from '../../../../../test/sampleCart';
import { sampleMenu } from '../../../../../test/sampleMenu';
import { getIdsFromModifier } from '../cart/cartItemTraits';
import { ConvertMenuStructure } from '../menu/convertMenu';
import type { CartItemModel } from '../types/cart';
import { getFavouriteProducts, mapFavouriteToMenu } from './favouriteCartItems';
import { checkAvailableFavourite, getFavouriteIdLabel, isFavouriteItem } from './favouriteMatch';
import { addFavouritePayload } from './favouritePayload';

/**
 * Both are shared by the tests below, which spread a line into a new object to vary it. A change
 * in place would reach the tests that run afterwards.
 */
const menu = ConvertMenuStructure(sampleMenu());
const cart = sampleCart(menu);

const reload = (line: CartItemModel) =>
  getFavouriteProducts(menu, [{ ...addFavouritePayload(line, 'Friday'), favouriteId: 'f-1' }])[0];

/**
 * Fillings are joined with the modifiers of the same kind because extra fillings come back among
 * the extra modifiers. The ids are not sorted, so their order must survive as well. Prices are
 * left out, since the menu sets them anew.
 */
const choices = (line?: CartItemModel | null): unknown =>
  line && {
    product: [line.productId, line.name, line.quantity],
    modifiers: [
      [line.addModifier, line.addFilling],
      [line.extraModifier, line.extraFilling],
      [line.removeModifier],
    ].map((lists) => lists.flatMap(getIdsFromModifier)),
    parts: line.parts?.map(choices),
  };

it.each(Object.entries(cart))('brings back a saved %s with all its choices', (_, line) => {
  const favourite = reload(line);
  expect(choices(favourite.cartItem)).toEqual(choices(line));
  // A loaded favourite without an add-on has null where the cart's line has undefined; `??
  // undefined` makes them equal.
  expect(choices(favourite.vuviItem) ?? undefined).toEqual(choices(line.vuviItem));
  expect(isFavouriteItem(line, [favourite])).toBe(true);
});

it('takes names, prices and pictures from the current menu', () => {
  // The outdated name and the price of 1 must not come back.
  const regular = { ...cart.customised, productId: 2001, name: 'Old name', price: 1 };
  const favourite = reload(regular);
  expect(favourite).toMatchObject({
    label: 'Friday',
    imageTopDownUrl: '/images/burrito.svg',
    // Guacamole has a price of its own on this product.
    cartItem: { name: 'Chicken Burrito Regular', price: 12, addModifier: [{ price: 2 }] },
  });
  const gone = { id: 999, name: 'Gone', price: 1 };
  const withGone = { ...cart.customised, extraModifier: [gone, ...cart.customised.extraModifier!] };
  expect(getIdsFromModifier(reload(withGone).cartItem.extraModifier)).toEqual([505, 601]);
});

it('keeps a favourite whose product has left the menu, but does not offer it', () => {
  const favourite = reload({
    ...cart.customised,
    productId: 999,
    quantity: 0,
    parts: [cart.plain],
  });
  // The saved quantity of 0 comes back as 1, and the part is dropped although its own product is
  // still sold.
  expect(favourite.cartItem).toMatchObject({ quantity: 1, price: 0, addModifier: [], parts: [] });
  expect(favourite.cartItem.name).toBeUndefined();
  // The add-on is looked up by its own id, so it is found even though the main product is gone.
  expect(favourite.vuviItem).toMatchObject({ productId: 2301 });
  expect(checkAvailableFavourite([2002], [favourite])).toBe(false);
  expect(mapFavouriteToMenu([favourite])).toHaveLength(1);
});

it('offers only what the menu still has as a whole', () => {
  const { customised, bundle, hotDrink } = cart;
  const meal = reload(customised);
  expect(checkAvailableFavourite([2002, 2301], [meal])).toBe(true);
  expect(checkAvailableFavourite([2002], [meal])).toBe(false);

  const [first, ...parts] = bundle.parts!;
  const withFirst = (changes: Partial<CartItemModel>) => ({
    ...bundle,
    parts: [{ ...first, ...changes }, ...parts],
  });
  const gone = [{ id: 999, name: 'Oat Milk', price: 1 }];
  // The line's own id is always passed as on the menu, so a false result comes from a lost choice.
  const isOffered = (line: CartItemModel) =>
    checkAvailableFavourite([line.productId], [reload(line)]);
  expect(isOffered(bundle)).toBe(true);
  expect(isOffered(withFirst({ productId: 999 }))).toBe(false);
  expect(isOffered(withFirst({ addModifier: gone }))).toBe(false);
  expect(isOffered({ ...hotDrink, addModifier: gone })).toBe(false);
  expect(isOffered({ ...hotDrink, extraModifier: gone })).toBe(false);
  // `wantedIds` leaves removals out, so losing one does not make the favourite incomplete.
  expect(isOffered({ ...hotDrink, removeModifier: gone })).toBe(true);
});

it('takes no other drink for the one whose milk is not sold here', () => {
  const { hotDrink } = cart;
  const gone = { id: 999, name: 'Oat Milk', price: 1 };
  // Once 999 is lost, the loaded line has the same choices as the plain drink. Only `isIncomplete`
  // keeps the two from matching.
  const favourite = reload({ ...hotDrink, addModifier: [...hotDrink.addModifier!, gone] });
  expect(favourite.cartItem.addModifier).toHaveLength(hotDrink.addModifier!.length);
  expect(isFavouriteItem(hotDrink, [favourite])).toBe(false);
});

it('leaves out a record that cannot be read, and keeps the others', () => {
  const { label, basketItems } = addFavouritePayload(cart.plain, 'Mine');
  // Lists can arrive as null instead of being absent, and such a record must still load.
  const noLists = { addFillings: null, addModifiers: null, extraModifiers: null, parts: null };
  const saved = { label, basketItems: [{ ...basketItems[0], ...noLists } as never] };
  const broken = [{ label: 'Empty', basketItems: [] }, { label: 'Bare' } as never];
  expect(getFavouriteProducts(menu, [...broken, saved])).toMatchObject([{ label: 'Mine' }]);
});

it('tells a favourite from the same product with other choices', () => {
  const favourites = [reload(cart.plain), reload(cart.customised)];
  const matches = (changes: Partial<CartItemModel>) =>
    isFavouriteItem({ ...cart.customised, ...changes }, favourites);
  // The quantity is not part of a line's identity, but a removal, the add-on and the add-on's
  // parts are.
  expect(matches({ quantity: 3 })).toBe(true);
  expect(matches({ removeModifier: [] })).toBe(false);
  expect(matches({ vuviItem: undefined })).toBe(false);
  expect(matches({ vuviItem: { ...cart.customised.vuviItem!, parts: [] } })).toBe(false);
  expect(getFavouriteIdLabel({ ...cart.plain, isOfferProduct: true }, favourites)).toEqual({
    favouriteId: 'f-1',
    displayLabel: 'Large Cola',
    label: 'Friday',
  });
  expect(getFavouriteIdLabel(cart.plain, [])).toBeUndefined();
});

// An empty label is kept, because `??` moves on only from null or undefined. `labelForFavourite`
// then comes before the name.
it.each<[string | undefined, Partial<CartItemModel>, string]>([
  ['', {}, ''],
  [undefined, { labelForFavourite: 'Burritos' }, 'Burritos'],
  [undefined, { labelForFavourite: undefined }, 'Large Cola'],
])('labels a new favourite given %p', (label, changes, expected) => {
  expect(addFavouritePayload({ ...cart.plain, ...changes }, label).label).toBe(expected);
});
