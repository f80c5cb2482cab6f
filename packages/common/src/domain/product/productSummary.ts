import { lowestPrice } from '../menu/lowestPrice';
import type { CommonSection, MenuCategory, MenuProduct, MultiPartSection } from '../types/menu';
import type { CustomizableOptionState, MealCustomizeOptions } from '../types/product';
import { ProductRoute, SectionTitle } from './constants';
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
  customizationText: string;
  imageAngleUrl?: string;
  extraOptions?: string;
  extraFillingOptions?: string;
  removeOptions?: string;
}

const joinNames = (items: readonly { name: string }[], prefix = '') =>
  items.map(({ name }) => prefix + name).join(', ') || undefined;

function chosenMealProduct(
  { name, products, categories = [] }: MultiPartSection,
  mealSelections: MealCustomizeOptions,
): MenuProduct | undefined {
  const isChosen = ({ id }: MenuProduct) => id === mealSelections[name];
  return (
    products.find(isChosen) ??
    categories.flatMap((category) => category.products?.find(isChosen) ?? []).at(-1)
  );
}

export function getMealText(
  mealId: number,
  mealSelections: MealCustomizeOptions,
  commonSection: CommonSection,
): MealText {
  const parts = findMultipart(commonSection.categories[0]?.multiPart, mealId)?.multiPartSection;
  if (!parts) return {};
  const chosen = parts.flatMap((part) => chosenMealProduct(part, mealSelections) ?? []);
  return { mealOptions: joinNames(chosen), mealValid: chosen.length === parts.length };
}

function kidsMealText(
  parts: readonly MultiPartSection[],
  mealSelections: MealCustomizeOptions,
): MealText {
  const chosen = parts.flatMap(
    ({ name, products }) => products.find(({ id }) => id === mealSelections[name]) ?? [],
  );
  return {
    mealOptions: joinNames(chosen),
    ...(chosen.length < parts.length && { mealValid: false }),
  };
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
  const kidsMealParts = isKidsMeal ? (category.multiPart?.[0]?.multiPartSection ?? []) : [];

  const product = fittingProduct(category, selection);
  const namesOf = (key: SectionTitle, prefix?: string) =>
    joinNames(chosenModifiers(category, product, selection[key]), prefix);
  const describe =
    route === ProductRoute.HotDrinks ? getHotDrinksCustomizationText : getCustomizationText;

  return {
    name: category.name,
    quantity,
    price: kidsMealParts.reduce(
      (sum, part) => sum + lowestPrice(part.products),
      lowestPrice(category.products ?? []),
    ),
    customizationText: describe(category, selection),
    imageAngleUrl: category.imageAngleUrl,
    extraOptions: namesOf(SectionTitle.ExtraModifier),
    extraFillingOptions: namesOf(SectionTitle.ExtraFilling),
    removeOptions: namesOf(SectionTitle.RemoveModifier, 'No '),
    ...(mealId && commonSection && getMealText(mealId, mealSelections, commonSection)),
    ...(isKidsMeal && kidsMealText(kidsMealParts, mealSelections)),
  };
}
