/*
 * Turns the choices made in a category, or a cart item, into the short texts that describe them.
 * Names are first strung together as pieces like " Beans,", and a last step cuts the closing
 * comma, ends the text with a period and trims the leading space. The texts for a selection start
 * from the best fitting product, so there is something to say before anything is chosen. The text
 * for a cart item looks its product up by id instead and keeps removed ingredients apart.
 */
import { getIdsFromModifier } from '../cart/cartItemTraits';
import { tagsOf } from '../menu/categoryTags';
import { getProductSizeAndTitle } from '../menu/menuContent';
import type { CartItemModel } from '../types/cart';
import type { MenuCategory, MenuProduct, ModifierLookup } from '../types/menu';
import type { CustomizableOptionState } from '../types/product';
import { isChoice } from './askedTypes';
import { productCustomizationList, ProductRoute, SectionTitle } from './constants';
import { getModifierLookupsFromIds, getProductRoute } from './routing';
import { findSuitableProduct } from './selectedProduct';

/**
 * Cuts a comma only at the very end, with the whitespace after it; the commas between names stay.
 */
export const removeLastComma = (text: string): string => text.replace(/,\s*$/, '');

/**
 * " Beans, Cheese," becomes "Beans, Cheese.", while an empty or undefined text is returned as it
 * is, so that no lone period appears.
 */
export const fomartCustomizationText = <T extends string | undefined>(text: T): T | string =>
  text ? `${removeLastComma(text)}.`.trim() : text;

/**
 * Leaves a comma after the last name too, so that further pieces can be appended before the text
 * is finished. With the prefix "No", two names give " No Beans, No Cheese,".
 */
export const addModifierLookUpNameToCustomizationTxt = (
  text: string,
  modifiers: readonly Pick<ModifierLookup, 'name'>[],
  prefix?: string,
): string =>
  modifiers.reduce((result, { name }) => `${result} ${prefix ? `${prefix} ` : ''}${name},`, text);

/** The product that the choices fit best; before any choice, the first one. */
export const fittingProduct = (
  category: MenuCategory,
  selection: CustomizableOptionState,
): MenuProduct | undefined => findSuitableProduct(selection, category) ?? category.products?.[0];

/**
 * Ids may arrive as strings and are compared as numbers; a value such as "Large" becomes NaN,
 * matches no modifier and drops out.
 */
export const chosenModifiers = (
  category: MenuCategory,
  product: MenuProduct | undefined,
  ids: readonly (string | number)[] | undefined,
): ModifierLookup[] => getModifierLookupsFromIds(product?.id ?? -1, ids?.map(Number), category);

/**
 * Follows the order of the category's tags, not that of the selection, and takes the first value
 * of each type.
 */
const chosenTagValues = (category: MenuCategory, selection: CustomizableOptionState) =>
  (category.categoryTags ?? [])
    .flatMap(({ type }) => selection[type]?.slice(0, 1) ?? [])
    .map((value) => ` ${value},`)
    .join('');

export function getCustomizationText(
  category: MenuCategory,
  selection: CustomizableOptionState,
): string {
  const product = fittingProduct(category, selection);
  const defaults = chosenModifiers(category, product, product?.defaultModifier);
  return fomartCustomizationText(
    addModifierLookUpNameToCustomizationTxt('', defaults) + chosenTagValues(category, selection),
  );
}

export function getHotDrinksCustomizationText(
  category: MenuCategory,
  selection: CustomizableOptionState,
): string {
  const product = fittingProduct(category, selection);
  // Goes through the tag types of the selection as well; their worded values drop out in
  // chosenModifiers, and chosenTagValues puts them in front.
  const modifiers = Object.entries(selection)
    .filter(([key]) => key !== SectionTitle.RemoveModifier)
    .flatMap(([, ids]) => chosenModifiers(category, product, ids));
  return fomartCustomizationText(
    addModifierLookUpNameToCustomizationTxt(
      (category.description ?? '') + chosenTagValues(category, selection),
      modifiers,
    ),
  );
}

/** What the card of a chosen bundle or taco part says. */
export function getMultipartSelectionInfoFromCartItem(
  category: MenuCategory,
  cartItem: CartItemModel,
): { name?: string; customizationText: string; removeText: string; imageUrl?: string } {
  const product = category.products?.find(({ id }) => id === cartItem.productId);
  const route = getProductRoute(category.templateId);
  // Here the product itself is named, with its size as the text; on the other routes the card
  // carries the category's name and picture.
  if (route === ProductRoute.NonCustomization) {
    const { size = '', title } = getProductSizeAndTitle(
      product && { ...product, tagLookup: category.tagLookup },
    );
    return {
      name: title,
      customizationText: size,
      removeText: '',
      imageUrl: product?.imageTopDownUrl,
    };
  }

  const modifiersOf = (ids: readonly number[] | undefined) =>
    getModifierLookupsFromIds(cartItem.productId, ids, category);
  const tagValues =
    route === ProductRoute.SimpleCustomisable
      ? []
      : tagsOf(product?.tags, category.tagLookup)
          .filter(isChoice)
          .map(({ value }) => value);
  // Removals are left out because they get a text of their own, with "No" before each name.
  const choices = productCustomizationList
    .filter((list) => list !== 'removeModifier')
    .flatMap((list) => modifiersOf(getIdsFromModifier(cartItem[list])));
  const removals = modifiersOf(getIdsFromModifier(cartItem.removeModifier));

  return {
    name: category.name,
    customizationText: fomartCustomizationText(
      addModifierLookUpNameToCustomizationTxt('', [
        ...modifiersOf(product?.defaultModifier),
        ...tagValues.map((name) => ({ name })),
        ...choices,
      ]),
    ),
    removeText: fomartCustomizationText(
      addModifierLookUpNameToCustomizationTxt('', removals, 'No'),
    ),
    imageUrl: category.imageTopDownUrl,
  };
}
