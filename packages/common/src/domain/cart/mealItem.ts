/*
 * Builds one cart line for a meal made of several parts. The parts come either from a ready record
 * or from the choices made for the meal's sections, and a line is returned only when their number
 * is the expected one. The source of the parts also decides how the meal is priced.
 */
import type { CartItemModel, CartItemParts } from '../types/cart';
import type { MultiPart } from '../types/menu';
import type { MealCustomizeOptions, MealRemoveModifierOptions } from '../types/product';

// Whole-number keys of a record are always walked in ascending order.
export const partsInOrder = (parts: CartItemParts) =>
  Object.values(parts).filter((part) => part !== undefined);

/** A meal with one part for each of its sections; its `price` is for one, whatever the quantity. */
export const generateMIAMcartItem = (
  meal: MultiPart,
  mealSelections: MealCustomizeOptions,
  mealRemovals: MealRemoveModifierOptions,
  quantity: number,
  allowModify: boolean,
  expectedPartCount: number | undefined,
  presetParts?: CartItemParts,
): CartItemModel | undefined => {
  const parts = presetParts
    ? partsInOrder(presetParts)
    : mealParts(meal, mealSelections, mealRemovals);
  // An undefined `expectedPartCount` equals no length, so no line is built then.
  if (!parts || parts.length !== expectedPartCount) return undefined;

  // Preset parts of 4 and 6 give 10; otherwise the meal's own price counts.
  const price = presetParts
    ? parts.reduce((total, part) => total + part.price, 0)
    : (meal.price ?? 0);
  return {
    productId: meal.id,
    menuFlowId: meal.menuFlowId,
    quantity,
    price,
    unitPrice: price,
    name: meal.name,
    allowModify,
    parts,
    labelForFavourite: meal.name,
  };
};

const mealParts = (
  meal: MultiPart,
  mealSelections: MealCustomizeOptions,
  mealRemovals: MealRemoveModifierOptions,
): CartItemModel[] | undefined => {
  const parts = meal.multiPartSection.map((section): CartItemModel | undefined => {
    const product = section.products.find(({ id }) => id === mealSelections[section.name]);
    const removal = section.modifierLookup?.find(({ id }) => id === mealRemovals[section.name]);
    return (
      product && {
        productId: product.id,
        quantity: 1,
        price: product.price ?? 0,
        unitPrice: product.price ?? 0,
        name: product.name,
        removeModifier: removal ? [removal] : [],
        labelForFavourite: product.name,
      }
    );
  });
  // One section without a chosen product makes the whole result undefined, not a shorter list.
  return parts.every((part) => part !== undefined) ? parts : undefined;
};
