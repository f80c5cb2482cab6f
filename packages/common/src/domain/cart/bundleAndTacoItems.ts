/*
 * Turns the parts chosen for a bundle or a set of tacos into a cart line. Both builders first
 * demand a complete set of parts and return undefined until they have it, so a caller must handle
 * that result. A result is a list with one line; tacos can carry a meal on that line as well.
 */
import { getProductRoute } from '../product/routing';
import type { CartItemModel, CartItemParts } from '../types/cart';
import type { MultiPart } from '../types/menu';
import type { MealCustomizeOptions, MealRemoveModifierOptions } from '../types/product';
import { generateMIAMcartItem, partsInOrder } from './mealItem';

/** Nothing until every part is chosen. */
const completeParts = (parts: CartItemParts, expectedCount: number) => {
  const chosen = partsInOrder(parts);
  // Both counts are needed: with three parts expected, { 0: a, 1: undefined, 2: c } has three keys
  // but only two chosen parts.
  const isComplete = chosen.length === expectedCount && Object.keys(parts).length === expectedCount;
  return isComplete ? chosen : undefined;
};

export const getBundleCartItem = (
  partsByIndex: CartItemParts,
  expectedPartCount: number,
  bundle: MultiPart,
  quantity: number,
): CartItemModel[] | undefined => {
  const parts = completeParts(partsByIndex, expectedPartCount);
  if (!parts) return undefined;
  const price = bundle.price ?? 0;
  return [
    {
      productId: bundle.id,
      parts,
      quantity,
      price,
      unitPrice: price,
      name: bundle.name,
      menuFlowId: bundle.menuFlowId,
      allowModify: !!getProductRoute(bundle.templateId),
      labelForFavourite: bundle.name,
    },
  ];
};

export const getTacoCartItem = (
  partsByIndex: CartItemParts,
  expectedPartCount: number,
  tacos: MultiPart | undefined,
  quantity: number,
  templateId: string | undefined,
  meal?: MultiPart,
  mealSelections?: MealCustomizeOptions,
  mealRemovals?: MealRemoveModifierOptions,
  presetMealParts?: CartItemParts,
  expectedMealPartCount?: number,
): CartItemModel[] | undefined => {
  const parts = tacos && completeParts(partsByIndex, expectedPartCount);
  if (!parts) return undefined;

  const allowModify = !!getProductRoute(templateId);
  const line: CartItemModel = {
    productId: tacos.id,
    parts,
    quantity,
    price: 0,
    unitPrice: 0,
    name: tacos.name,
    menuFlowId: tacos.menuFlowId,
    allowModify,
    labelForFavourite: tacos.name,
  };
  // The meal is added only when all three are given; an empty selections object still counts as
  // given.
  if (!meal || !mealSelections || !mealRemovals) return [line];

  const vuviItem = generateMIAMcartItem(
    meal,
    mealSelections,
    mealRemovals,
    quantity,
    allowModify,
    expectedMealPartCount,
    presetMealParts,
  );
  // An incomplete meal makes the whole result undefined, so the tacos are not added without the
  // meal that was asked for.
  return vuviItem && [{ ...line, vuviItem }];
};
