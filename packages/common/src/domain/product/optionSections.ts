import { OrderManagementTexts, textsOf } from '../../texts';
import { sortByDisplayOrder } from '../menu/displayOrder';
import type { Region } from '../region';
import type { CommonSection, MenuCategory, MenuProduct, MultiPart } from '../types/menu';
import type {
  CustomisationOption,
  CustomisationOptionSection,
  CustomizableOptionState,
} from '../types/product';
import { ControlType, productCustomizationList, ProductRoute, SectionTitle } from './constants';
import { generateHotDrinkCustomisationOptionsData } from './hotDrinkSections';
import { generateIdentifierData } from './identifierSections';
import { mealPartSections } from './mealSections';
import { generateCustomisationSections } from './modifierSections';
import { getProductRoute } from './routing';

/** The selection before any choice: an empty list for each choice that names the product. */
export const generateCustomizableOptionState = (category: MenuCategory): CustomizableOptionState =>
  Object.fromEntries((category.categoryTags ?? []).map(({ type }) => [type, []]));

/** The modifiers of a product that is no hot drink, then the parts of its kids meal. */
export function generateCustomisationOptionsData(
  product: MenuProduct,
  region: Region,
  category: MenuCategory,
): CustomisationOptionSection[] {
  const modifiers = sortByDisplayOrder(
    generateCustomisationSections(productCustomizationList, product, category, region),
  );
  if (getProductRoute(category.templateId) !== ProductRoute.ComplexCustomisableWithMeal) {
    return modifiers;
  }
  const title = textsOf(OrderManagementTexts, region).bundleMultipartCustomizeSectionTitle;
  return [
    ...modifiers,
    { id: 'customiseMeal', title, isRequired: false },
    ...mealPartSections(category.multiPart?.[0]),
  ];
}

const isInvertedToggle = ({ element }: CustomisationOption) =>
  element.controlType === ControlType.InvertedToggle;

/** Only lists of which one option is taken show switches below them. */
const showsToggles = ({ data, isMultiple }: CustomisationOptionSection) =>
  !!data?.length && !isMultiple;

/**
 * Moves the removals that are shown as switches to the last of the required sections that lead
 * the list and can show them. Changes the given sections; without such a section the switches stay
 * removals.
 */
export function extractRevertedToggleModifierToRequiredSection(
  sections: CustomisationOptionSection[],
): CustomisationOptionSection[] {
  const removals = sections.find(({ id }) => id === SectionTitle.RemoveModifier);
  const toggles = removals?.data?.filter(isInvertedToggle);
  const firstOptional = sections.findIndex(({ isRequired }) => !isRequired);
  const lastRequired = sections.slice(0, Math.max(0, firstOptional)).findLast(showsToggles);
  if (removals && toggles?.length && lastRequired) {
    removals.data = removals.data?.filter((option) => !isInvertedToggle(option));
    lastRequired.revertedToggleData = toggles;
  }
  return sections;
}

/** Every section of the customisable product screen for the choices made so far. */
export function generateOptionsData(
  category: MenuCategory,
  region: Region,
  product: MenuProduct | undefined,
  commonSection: CommonSection | undefined,
  meal: MultiPart | undefined,
  selection: CustomizableOptionState,
  mealId?: number,
): CustomisationOptionSection[] {
  const identifiers = generateIdentifierData(category, region, selection, commonSection, mealId);
  const isMealChoiceOpen = commonSection && mealId === undefined;
  if (!product || isMealChoiceOpen) return identifiers;

  const isHotDrink = getProductRoute(category.templateId) === ProductRoute.HotDrinks;
  const customisations = isHotDrink
    ? generateHotDrinkCustomisationOptionsData(product, region, category)
    : generateCustomisationOptionsData(product, region, category);
  return [
    ...extractRevertedToggleModifierToRequiredSection([...identifiers, ...customisations]),
    ...mealPartSections(meal),
  ];
}
