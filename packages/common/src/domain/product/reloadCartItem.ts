/*
 * Rebuilds the state of a product screen from a cart line, so that the line can be opened again.
 * The category's route decides the path: a meal is taken apart into its parts, a hot drink has its
 * added modifiers grouped by tag, and other lines have their modifiers sorted by the lists of the
 * product. The product's own tags supply the choices that are no modifiers, such as the size. A
 * product that is no longer in the category yields empty states.
 */
import { getIdsFromModifier } from '../cart/cartItemTraits';
import { tagsOf } from '../menu/categoryTags';
import type { CartItemModel, CartModifier } from '../types/cart';
import type { MenuCategory, MenuProduct, ModifierLookup } from '../types/menu';
import type {
  CustomizableOptionState,
  MealCustomizeOptions,
  MealRemoveModifierOptions,
} from '../types/product';
import { isChoice } from './askedTypes';
import {
  type ProductCustomizationKey,
  productCustomizationList,
  ProductRoute,
  RETRIEVE_MODE,
  type RetrieveMode,
  SectionTitle,
  TagType,
} from './constants';
import { getMultipartSectionCategoryFromCartItem, getProductRoute } from './routing';

export interface ReloadedOptionState {
  /**
   * Keyed by tag type, modifier group or section title; tag types hold tag values, the others
   * modifier ids.
   */
  customizableOptionState: CustomizableOptionState;
  /**
   * The chosen product id under the name of each meal section.
   */
  mealCustomizeOptions: MealCustomizeOptions;
  /**
   * One removed modifier id under the section's name; the key is absent where nothing was removed.
   */
  mealRemoveModifierOptions: MealRemoveModifierOptions;
}

type ModifierLists = Pick<CartItemModel, ProductCustomizationKey>;

/**
 * With entries 1, 2 and 3, a modifier list of [1] and a filling list of [2], the result is [1] and
 * [2]. Id 3 is dropped because the product offers it in neither list, and an id in both lists
 * would appear twice. A list that the product lacks takes nothing.
 */
export function mapModifiersFromCartItemToTemplate(
  entries: readonly CartModifier[],
  product: MenuProduct,
  modifierList: ProductCustomizationKey,
  fillingList: ProductCustomizationKey,
): { mappedModis: number[]; mappedFillings: number[] } {
  const idsIn = (list: ProductCustomizationKey) =>
    getIdsFromModifier(entries).filter((id) => product[list]?.includes(id));
  return { mappedModis: idsIn(modifierList), mappedFillings: idsIn(fillingList) };
}

/**
 * Sorts by the product's own lists: lines from the server carry fillings among the modifiers,
 * so the list that an entry stands in says nothing.
 */
export function getAddOrExtraModifiersAndFillings(
  mode: RetrieveMode,
  product: MenuProduct,
  _list: ProductCustomizationKey,
  state: CustomizableOptionState,
  entries: readonly CartModifier[],
): CustomizableOptionState {
  const { mappedModis, mappedFillings } =
    mode === RETRIEVE_MODE.ADD
      ? mapModifiersFromCartItemToTemplate(entries, product, 'addModifier', 'addFilling')
      : mapModifiersFromCartItemToTemplate(entries, product, 'extraModifier', 'extraFilling');
  // Starts from what earlier lists have put there, since added and extra entries end up under the
  // same two keys. These names must match the SectionTitle values written below, or each call
  // would overwrite the one before.
  const { extras = [], extraFilling = [] } = state;
  return {
    ...state,
    [SectionTitle.ExtraModifier]: [...extras, ...mappedModis],
    [SectionTitle.ExtraFilling]: [...extraFilling, ...mappedFillings],
  };
}

export const reloadCustomizableStateFromMapper = (
  cartItem: ModifierLists,
  product: MenuProduct,
): CustomizableOptionState =>
  productCustomizationList.reduce<CustomizableOptionState>((state, list) => {
    const entries = cartItem[list];
    // A missing list leaves the state untouched, whereas an empty one still creates its keys.
    if (!entries) return state;
    if (list === 'removeModifier') {
      // Removals are taken over as they stand, without a check against the product's lists.
      return { ...state, [SectionTitle.RemoveModifier]: getIdsFromModifier(entries) };
    }
    // The filling and modifier lists share a mode, because the sorting looks at the product and
    // not at the list's name.
    const isAdded = list === 'addFilling' || list === 'addModifier';
    const mode = isAdded ? RETRIEVE_MODE.ADD : RETRIEVE_MODE.EXTRAS;
    return getAddOrExtraModifiersAndFillings(mode, product, list, state, entries);
  }, {});

/** The choices of a hot drink's groups, which travel among its added modifiers. */
export function reloadHotDrinkCustomizableOptionStateFromCartItem(
  { addModifier = [] }: { addModifier?: (CartModifier & Pick<ModifierLookup, 'tags'>)[] },
  { tagLookup = [], modifierLookup = [] }: MenuCategory,
): Record<string, number[]> {
  // Collects ids under the value of their group tag, for example 703 under Milk and 712 under
  // Syrup. A modifier with two group tags lands in both groups, and one with none is left out.
  const groups = new Map<string, number[]>();
  for (const { id, tags: ownTags } of addModifier) {
    // Lines from the server name their modifiers without tags.
    const tags = ownTags ?? modifierLookup.find((modifier) => modifier.id === id)?.tags ?? [];
    for (const tag of tagLookup) {
      const isGroup =
        tag.type === TagType.CoffeeModifierGroup || tag.type === TagType.CombinedModifierGroup;
      if (!isGroup || !tags.includes(tag.tagId)) continue;
      groups.set(tag.value, [...(groups.get(tag.value) ?? []), id]);
    }
  }
  return Object.fromEntries(groups);
}

/** The tag values that name the product among the others of its category. */
const identifiersOf = (
  { tags }: MenuProduct,
  { tagLookup }: MenuCategory,
): CustomizableOptionState =>
  Object.fromEntries(
    tagsOf(tags, tagLookup)
      .filter(isChoice)
      .map(({ type, value }) => [type, [value]]),
  );

/** The line's parts are those of the meal and, in no section of it, the main product. */
export function reloadCustomizableOptionWithMealStateFromCartItem(
  { parts = [] }: CartItemModel,
  category: MenuCategory,
): ReloadedOptionState {
  // Only the first multi-part of the category is used.
  const sections = category.multiPart?.[0]?.multiPartSection;
  const reloaded: ReloadedOptionState = {
    customizableOptionState: {},
    mealCustomizeOptions: {},
    mealRemoveModifierOptions: {},
  };
  for (const part of parts) {
    // The section is looked up first, so a part found in one counts as a meal part even if the
    // category lists the same product.
    const section = getMultipartSectionCategoryFromCartItem(part, sections);
    const product = category.products?.find(({ id }) => id === part.productId);
    if (section) {
      reloaded.mealCustomizeOptions[section.name] = part.productId;
      // A section keeps a single removal; further ones are ignored.
      const removal = part.removeModifier?.[0];
      if (removal) reloaded.mealRemoveModifierOptions[section.name] = removal.id;
    } else if (product) {
      // Replaces the whole state instead of adding to it, so the last main product would win. A
      // key from the modifiers goes before the same key from the tags.
      reloaded.customizableOptionState = {
        ...identifiersOf(product, category),
        ...reloadCustomizableStateFromMapper(part, product),
      };
    }
  }
  return reloaded;
}

/** The choices that a cart line was made from, for its product screen. */
export function reloadCustomizableOptionStateFromCartItem(
  cartItem: CartItemModel,
  category: MenuCategory,
): ReloadedOptionState {
  const route = getProductRoute(category.templateId);
  if (route === ProductRoute.ComplexCustomisableWithMeal) {
    return reloadCustomizableOptionWithMealStateFromCartItem(cartItem, category);
  }
  const noMeal = { mealCustomizeOptions: {}, mealRemoveModifierOptions: {} };
  const product = category.products?.find(({ id }) => id === cartItem.productId);
  if (!product) return { customizableOptionState: {}, ...noMeal };

  // For a hot drink only these two lists go through the mapper. Its added modifiers are already
  // under their groups, and passing them too could list them a second time under extras.
  const { extraModifier, removeModifier } = cartItem;
  const modifiers =
    route === ProductRoute.HotDrinks
      ? {
          ...reloadHotDrinkCustomizableOptionStateFromCartItem(cartItem, category),
          ...reloadCustomizableStateFromMapper({ extraModifier, removeModifier }, product),
        }
      : reloadCustomizableStateFromMapper(cartItem, product);
  return {
    customizableOptionState: { ...identifiersOf(product, category), ...modifiers },
    ...noMeal,
  };
}
