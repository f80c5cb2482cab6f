/*
 * Gathers what the header of a customisable product shows: its starting price, the text of the
 * choices, and the names of extras, removals and meal parts. The selection is first matched to a
 * product, which the modifier names are then looked up against. Meal parts are resolved
 * separately, either from a meal offer or from the product's own kids meal.
 */
import { lowestPrice } from '../menu/lowestPrice';
import type { CommonSection, MenuCategory, MenuProduct, MultiPart } from '../types/menu';
import type { CustomizableOptionState, MealCustomizeOptions } from '../types/product';
import { ProductRoute, SectionTitle } from './constants';
import { mealPartSections } from './mealSections';
import {
  chosenModifiers,
  fittingProduct,
  getCustomizationText,
  getHotDrinksCustomizationText,
} from './productTexts';
import { findMultipart, getProductRoute } from './routing';

interface MealText {
  /** Names of the chosen meal parts. */
  mealOptions?: string;
  /** False while a part of the meal is not chosen; absent when no meal is involved. */
  mealValid?: boolean;
}

/** What the header of a customisable product says. */
export interface CustomizableProductInfo extends MealText {
  name: string;
  quantity: number;
  /** The price from which the product starts, with its kids meal if it has one. */
  price: number;
  /**
   * Follows the selection, while the price above does not change with it.
   */
  customizationText: string;
  imageAngleUrl?: string;
  extraOptions?: string;
  extraFillingOptions?: string;
  removeOptions?: string;
}

/**
 * An empty list gives undefined instead of an empty string. The prefix goes before each name, as
 * in "No Onion, No Coriander".
 */
const joinNames = (items: readonly { name: string }[], prefix = '') =>
  items.map(({ name }) => prefix + name).join(', ') || undefined;

/** The chosen products of a meal, part by part. */
const chosenMealProducts = (meal: MultiPart, mealSelections: MealCustomizeOptions): MenuProduct[] =>
  mealPartSections(meal).flatMap(({ id: part, multipartSection }) => {
    // Selections are keyed by the section ids from mealPartSections, so two parts named Side are
    // read under "Side" and "Side 2". Direct products are searched before categories, and the
    // slice keeps at most one match. A part thus adds one product or none, which the completeness
    // checks below rely on.
    const { products = [], categories = [] } = multipartSection ?? {};
    const isChosen = ({ id }: MenuProduct) => id === mealSelections[part];
    return (
      products.find(isChosen) ??
      categories.flatMap((category) => category.products?.find(isChosen) ?? []).slice(-1)
    );
  });

export function getMealText(
  mealId: number,
  mealSelections: MealCustomizeOptions,
  commonSection: CommonSection,
): MealText {
  const meal = findMultipart(commonSection.categories[0]?.multiPart, mealId);
  // An unknown meal adds neither field, so the header reads as if no meal were involved.
  if (!meal) return {};
  const chosen = chosenMealProducts(meal, mealSelections);
  return {
    mealOptions: joinNames(chosen),
    mealValid: chosen.length === meal.multiPartSection.length,
  };
}

/**
 * Sets mealValid just while a part is open and leaves it out once the kids meal is complete,
 * unlike getMealText, which reports true.
 */
function kidsMealText(meal: MultiPart | undefined, mealSelections: MealCustomizeOptions): MealText {
  const chosen = meal ? chosenMealProducts(meal, mealSelections) : [];
  const isOpen = chosen.length < (meal?.multiPartSection.length ?? 0);
  return { mealOptions: joinNames(chosen), ...(isOpen && { mealValid: false }) };
}

export function getCustomizableProductInfoProps(
  category: MenuCategory,
  selection: CustomizableOptionState,
  quantity: number,
  mealSelections: MealCustomizeOptions = {},
  mealId?: number,
  commonSection?: CommonSection,
): CustomizableProductInfo {
  const route = getProductRoute(category.templateId);
  const isKidsMeal = route === ProductRoute.ComplexCustomisableWithMeal;
  const kidsMeal = isKidsMeal ? category.multiPart?.[0] : undefined;

  // Found once and shared by the three lists of modifier names below.
  const product = fittingProduct(category, selection);
  const namesOf = (key: SectionTitle, prefix?: string) =>
    joinNames(chosenModifiers(category, product, selection[key]), prefix);
  const describe =
    route === ProductRoute.HotDrinks ? getHotDrinksCustomizationText : getCustomizationText;

  // The price adds the cheapest direct product of each kids meal part to the cheapest product of
  // the category: 12 with parts at 1 and 1 gives 14. A meal offer does not enter it. The spreads
  // come last so that meal fields appear only when they apply; a mealId of 0 or undefined spreads
  // nothing.
  return {
    name: category.name,
    quantity,
    price: (kidsMeal?.multiPartSection ?? []).reduce(
      (sum, part) => sum + lowestPrice(part.products),
      lowestPrice(category.products ?? []),
    ),
    customizationText: describe(category, selection),
    imageAngleUrl: category.imageAngleUrl,
    extraOptions: namesOf(SectionTitle.ExtraModifier),
    extraFillingOptions: namesOf(SectionTitle.ExtraFilling),
    removeOptions: namesOf(SectionTitle.RemoveModifier, 'No '),
    ...(mealId && commonSection && getMealText(mealId, mealSelections, commonSection)),
    ...(isKidsMeal && kidsMealText(kidsMeal, mealSelections)),
  };
}
