/*
 * Builds the cart lines for products, with or without a meal. A selection is first resolved to one
 * product of the category, then its modifiers are sorted into lists and the price is worked out
 * for the quantity. For a meal, the product line and the meal line are built separately and then
 * joined in one of two ways. The builders return undefined when a choice is missing or the menu
 * has no match, so callers must check before adding to the cart.
 */
import {
  HOT_DRINKS_MODIFIERS,
  productCustomizationKeyMapper,
  ProductRoute,
} from '../product/constants';
import { findTemplateRoute, getModifierLookupsFromIds, getProductRoute } from '../product/routing';
import {
  type CartModifierLists,
  generateCustomisationObject,
  getSelectedProduct,
} from '../product/selectedProduct';
import type { CartItemModel, CartItemParts } from '../types/cart';
import type { MenuCategory, MenuProduct, MultiPart, ProductContainer } from '../types/menu';
import type {
  CustomizableOptionState,
  MealCustomizeOptions,
  MealRemoveModifierOptions,
} from '../types/product';
import { generateMIAMcartItem } from './mealItem';
import { getCartItemWithUpdatedQuantity } from './prices';

const kidsRange = 'Nubbo';
/**
 * Keys of a selection that name a fixed kind of choice; on a hot drink the remaining keys are its
 * own groups.
 */
const sectionKeys: string[] = Object.values(productCustomizationKeyMapper);

/** The choices of a hot drink's groups travel among its added modifiers. */
const hotDrinkModifiers = (
  selection: CustomizableOptionState,
  product: MenuProduct,
  category: MenuCategory,
): CartModifierLists => {
  const lists = generateCustomisationObject(selection, product, category, HOT_DRINKS_MODIFIERS);
  // A set, so that an id chosen in two groups is added, and charged, once.
  const ids = new Set<number>();
  for (const [key, chosen] of Object.entries(selection)) {
    if (sectionKeys.includes(key)) continue;
    // Selections hold texts as well as ids. A text such as "Regular" becomes NaN, which is in no
    // list of ids, and so drops out here.
    chosen
      .map(Number)
      .filter((id) => product.addModifier?.includes(id))
      .forEach((id) => ids.add(id));
  }
  // Replaces the added modifiers of the general sorting with those gathered from the groups; the
  // other lists stay as they were.
  return { ...lists, addModifier: getModifierLookupsFromIds(product.id, [...ids], category) };
};

export const getCustomizableCartItem = (
  selection: CustomizableOptionState,
  category: MenuCategory,
  quantity: number,
): CartItemModel | undefined => {
  const product = getSelectedProduct(selection, category);
  if (!product) return undefined;

  const route = getProductRoute(category.templateId);
  const isHotDrink = route === ProductRoute.HotDrinks;
  // Only a group that is present and empty blocks the drink; a required group with no key in the
  // selection passes.
  if (isHotDrink && product.requiredList?.some((group) => selection[group]?.length === 0)) {
    return undefined;
  }
  const modifiers = isHotDrink ? hotDrinkModifiers : generateCustomisationObject;
  const line: CartItemModel = {
    productId: product.id,
    posPlu: product.posPlu,
    ...modifiers(selection, product, category),
    quantity,
    unitPrice: product.price,
    price: product.price,
    name: product.name,
    allowModify: !!route,
    labelForFavourite: category.name,
  };
  // The line starts with the price of one bare product; this step brings in extras and quantity. A
  // unit price of 12 with extras of 3 gives 30 for two.
  return getCartItemWithUpdatedQuantity(line, quantity);
};

/** The product line, with its make-it-a-meal add-on or inside its kids meal. */
export const getCartItem = (
  selection: CustomizableOptionState,
  category: MenuCategory,
  quantity: number,
  meal?: MultiPart,
  mealSelections?: MealCustomizeOptions,
  mealRemovals?: MealRemoveModifierOptions,
  expectedPartCount?: number,
  presetParts?: CartItemParts,
): CartItemModel[] | undefined => {
  // All three must be given for a meal. Empty objects pass, which lets a caller supply the content
  // through the preset parts alone.
  if (!meal || !mealSelections || !mealRemovals) {
    const line = getCustomizableCartItem(selection, category, quantity);
    return line && [line];
  }
  const route = findTemplateRoute(category);
  const isKidsMeal = route === ProductRoute.ComplexCustomisableWithMeal;
  const mealLine = generateMIAMcartItem(
    meal,
    mealSelections,
    mealRemovals,
    quantity,
    !!route,
    expectedPartCount,
    presetParts,
  );
  // The main product of a kids meal is a part, counted once in each meal.
  const productQuantity = isKidsMeal || category.name.includes(kidsRange) ? 1 : quantity;
  const productLine = getCustomizableCartItem(selection, category, productQuantity);
  // Both halves are required: a finished product with an unfinished meal adds nothing.
  if (!mealLine || !productLine) return undefined;

  // In a kids meal the meal is the line and the product its last part, so the quantity sits on the
  // meal. Otherwise the product is the line and carries the meal.
  return isKidsMeal
    ? [{ ...mealLine, parts: [...(mealLine.parts ?? []), productLine] }]
    : [{ ...productLine, vuviItem: mealLine }];
};

/**
 * Makes a line for one product without looking at extras, so the price is simply unit price times
 * quantity.
 */
export const createCartItem = (
  container: ProductContainer,
  productId: number,
  quantity: number,
  useProductName: boolean,
  removalIds: number[] = [],
): CartItemModel | undefined => {
  const product = container.products?.find(({ id }) => id === productId);
  if (!product) return undefined;

  const { removeModifier: removable } = product;
  // All or nothing: if the product lists what can be removed and one id is not in it, every
  // removal is dropped. With 525 allowed, [525, 999] leaves none. Without such a list the ids go
  // on to the lookup.
  const canRemoveAll = !removable || removalIds.every((id) => removable.includes(id));
  return {
    productId,
    posPlu: product.posPlu,
    name: product.name,
    quantity,
    unitPrice: product.price,
    price: product.price * quantity,
    removeModifier: getModifierLookupsFromIds(
      productId,
      canRemoveAll ? removalIds : [],
      container,
    ).map(({ id, name, price }) => ({ id, name, price })),
    allowModify: !!findTemplateRoute(container),
    labelForFavourite: useProductName ? product.name : container.name,
  };
};

/**
 * The part line for a product chosen in a meal section, of which a meal can have several with one
 * name; an existing part keeps its own choices.
 */
export const getSelectedVuviOption = (
  sectionName: string,
  productId: number,
  meal: MultiPart,
  existingParts?: CartItemModel[],
): CartItemModel | undefined => {
  const sections = meal.multiPartSection.filter(({ name }) => name === sectionName);
  // Products can stand in the section itself or in its categories, so both are searched, the
  // section first.
  const container = sections
    .flatMap((section): ProductContainer[] => [section, ...(section.categories ?? [])])
    .find(({ products }) => products?.some(({ id }) => id === productId));
  if (!container) return undefined;
  // The existing part is returned as it is, not copied. A new one has quantity 1 and no removals.
  return (
    existingParts?.find((part) => part.productId === productId) ??
    createCartItem(container, productId, 1, true)
  );
};
