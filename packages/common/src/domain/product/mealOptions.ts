/*
 * Builds the option lists from which a customer picks a meal, the choices inside a meal part, or a
 * number of tacos. Prices in these lists are relative: a choice costs what it adds over the
 * cheapest one, and a meal costs the sum of its parts' cheapest choices. The builders end in the
 * same sorting and wrapping step, so their options share one shape. The taco screen is assembled
 * in stages, and each stage waits for the choice before it.
 */
import { OrderManagementTexts, textsOf } from '../../texts';
import { sortByDisplayOrder } from '../menu/displayOrder';
import { lowestPrice } from '../menu/lowestPrice';
import { getProductSizeAndTitle, getTheLowestPriceInCategories } from '../menu/menuContent';
import type { Region } from '../region';
import type { CommonSection, MenuCategory, MultiPart, MultiPartSection } from '../types/menu';
import type {
  CustomisationElement,
  CustomisationOption,
  CustomisationOptionSection,
  CustomizableOptionState,
} from '../types/product';
import { offerOf } from './partOffer';
import { mealChoiceSection, mealPartSections } from './mealSections';

export { getMinPriceInList } from '../menu/lowestPrice';

/**
 * Sorts first and wraps afterwards, because the display order sits on the bare choice. A category
 * element is lifted out of the element to sit beside it, and the key is left out when there is
 * none.
 */
const toSortedOptions = (
  choices: (CustomisationElement & { categoryElement?: MenuCategory })[],
): CustomisationOption[] =>
  sortByDisplayOrder(choices).map(({ categoryElement, ...element }) => ({
    element,
    disabled: false,
    ...(categoryElement && { categoryElement }),
  }));

/** The price of a meal part's cheapest choice. */
function basePriceOf({ products, categories = [] }: MultiPartSection): number {
  // The categories count as one more candidate beside the direct products. A falsy category price
  // adds no candidate, so it cannot pull the base down to zero.
  const categoryPrice = getTheLowestPriceInCategories(categories);
  return lowestPrice([...products, ...(categoryPrice ? [{ price: Number(categoryPrice) }] : [])]);
}

/** The item alone and every meal, each meal priced at the least that it adds. */
export function generateMakeMealIdentifierData({
  category,
  categoryImageTopDownUrl,
  categoryImageAngleUrl,
  locale,
  itemOnlyFromPrice = 0,
}: {
  category: MenuCategory | undefined;
  categoryImageTopDownUrl?: string;
  categoryImageAngleUrl?: string;
  locale: Region;
  /**
   * Shown as the price of the item alone; it does not enter the meal prices.
   */
  itemOnlyFromPrice?: number;
}): CustomisationOption[] {
  // With parts whose cheapest choices cost 3 and 2, the meal is priced at 5. Display orders move
  // up by one, so a meal at 2 lands at 3, behind the item alone at 1. Without a category the list
  // holds just the item alone.
  const meals = (category?.multiPart ?? []).map((meal) => ({
    id: meal.id,
    name: meal.name,
    description: meal.description,
    price: meal.multiPartSection.reduce((sum, part) => sum + basePriceOf(part), 0),
    imageTopDownUrl: meal.imageTopDownUrl,
    imageAngleUrl: meal.imageAngleUrl,
    displayOrder: (meal.displayOrder ?? 0) + 1,
  }));
  // Id 0 stands for taking no meal. It is a real choice, so code that asks whether a choice was
  // made has to compare with undefined and not test for truthiness.
  const itemOnly = {
    id: 0,
    name: textsOf(OrderManagementTexts, locale).selectVuviItemOnly,
    price: itemOnlyFromPrice,
    imageTopDownUrl: categoryImageTopDownUrl,
    imageAngleUrl: categoryImageAngleUrl,
    displayOrder: 1,
    isItemOnly: true,
  };
  return toSortedOptions([...meals, itemOnly]);
}

/** What can be chosen for one part of a meal, priced over its cheapest choice. */
export function generateMakeMealOptionData(section: MultiPartSection): CustomisationOption[] {
  // The same base is used for products and categories below, which keeps their surcharges
  // comparable. With a base of 3, a product at 5 shows 2 and the cheapest choice shows 0.
  const basePrice = basePriceOf(section);
  const offer = offerOf(section);
  const products = offer.products.map((product) => {
    const { size, title } = getProductSizeAndTitle(product);
    return {
      id: product.id,
      name: title || product.name,
      price: product.price - basePrice,
      nutritionalInfo: product.nutritionalInfo,
      imageTopDownUrl: product.imageTopDownUrl,
      imageAngleUrl: product.imageAngleUrl,
      displayOrder: product.displayOrder,
      ...(size && { size }),
    };
  });
  // A category is priced by its own cheapest product, and the floor of 0 keeps a surcharge from
  // going negative. The category itself travels along as categoryElement.
  const categories = offer.categories.map((category) => ({
    id: category.id,
    name: category.name,
    price: Math.max(0, lowestPrice(category.products ?? []) - basePrice),
    imageTopDownUrl: category.imageTopDownUrl,
    imageAngleUrl: category.imageAngleUrl,
    displayOrder: category.displayOrder,
    categoryElement: category,
  }));
  return toSortedOptions([...products, ...categories]);
}

/**
 * Returns the option when there is exactly one and it is enabled. An empty list or a real choice
 * between several gives undefined.
 */
export const getAutoSelectedMealOption = (
  options: readonly CustomisationOption[],
): CustomisationOption | undefined =>
  options.length === 1 && !options[0].disabled ? options[0] : undefined;

/** The numbers of tacos on offer, priced over the cheapest. */
export function mapMultipartForOptionData(multiParts: readonly MultiPart[]): CustomisationOption[] {
  // Numbers of tacos priced at 12 and 15 come out as 0 and 3.
  const basePrice = lowestPrice(multiParts);
  return toSortedOptions(
    multiParts.map(({ id, name, price = 0, imageTopDownUrl, imageAngleUrl, displayOrder }) => ({
      id,
      name,
      price: price - basePrice,
      imageTopDownUrl,
      imageAngleUrl,
      withoutImage: false,
      displayOrder,
    })),
  );
}

/** Every section of the taco screen for the choices made so far. */
export function generateTacoOptionsData(
  category: MenuCategory,
  region: Region,
  tacos: MultiPart | undefined,
  commonSection: CommonSection | undefined,
  meal: MultiPart | undefined,
  mealId?: number,
): CustomisationOptionSection[] {
  const mealChoice = commonSection ? [mealChoiceSection(commonSection, region)] : [];
  // Undefined means that the meal question is still open, so nothing else is shown. A mealId of 0
  // passes this check.
  if (commonSection && mealId === undefined) return mealChoice;

  const { selectTacoSection, customizeTacoSection, required } = textsOf(
    OrderManagementTexts,
    region,
  );
  const name = category.name.toUpperCase();
  const count: CustomisationOptionSection = {
    id: category.name,
    title: `${selectTacoSection} ${name}`,
    subTitle: required,
    displayOrder: 1,
    isRequired: true,
    data: mapMultipartForOptionData(category.multiPart ?? []),
  };
  // The fillings depend on how many tacos were picked, so the list stops at the count until then.
  if (!tacos) return [...mealChoice, count];

  // The data stays empty; the section carries the chosen multi-part instead.
  const customisation: CustomisationOptionSection = {
    id: tacos.name,
    title: `${customizeTacoSection} ${name}`,
    isRequired: true,
    data: [],
    multiPart: tacos,
  };
  return [...mealChoice, count, customisation, ...mealPartSections(meal)];
}

/**
 * Gives each section name its own fresh empty list, so no two keys share an array.
 */
export const generateMealOptionState = (
  sections: readonly MultiPartSection[],
): CustomizableOptionState => Object.fromEntries(sections.map(({ name }) => [name, []]));
