/*
 * Builds the option sections of a hot drink's screen from the modifier groups on its product.
 * Plain groups become lists with selection limits, while combined groups carry separate type and
 * quantity options plus the lookups they refer to. Both kinds are sorted together, and the extras
 * and removals made by `generateCustomisationSections` follow them. Options built here are marked
 * as having no image.
 */
import { OrderManagementTexts, textsOf } from '../../texts';
import { sortByDisplayOrder } from '../menu/displayOrder';
import { firstOfEach } from '../menu/firstOfEach';
import type { Region } from '../region';
import type {
  CombinedModifierGroup,
  HotDrinkModifierGroup,
  MenuCategory,
  MenuProduct,
  TagLookupEntry,
} from '../types/menu';
import type { CustomisationOption, CustomisationOptionSection } from '../types/product';
import { HOT_DRINKS_MODIFIERS } from './constants';
import { generateCustomisationSections } from './modifierSections';

export const generateOptionPropsFromTagLookups = (
  tags: readonly TagLookupEntry[],
): CustomisationOption[] =>
  tags.map(({ tagId, value }) => ({
    element: { id: tagId, name: value, withoutImage: true },
    disabled: false,
  }));

/**
 * `modifierLookups` must not be empty: the section takes its place from the first entry as listed,
 * before the options are sorted.
 */
function groupSection(
  name: string,
  { tagLookup, modifierLookups }: HotDrinkModifierGroup,
  region: Region,
): CustomisationOptionSection {
  // A group without selection attributes is optional with one choice: 0 to 1.
  const { min = 0, max = 1 } = tagLookup.attributes?.selection ?? {};
  // The limits are converted before they are compared and passed on as `maximumSelection`.
  const [minimum, maximum] = [Number(min), Number(max)];
  const isRequired = minimum > 0;
  return {
    id: name,
    title: name.toUpperCase(),
    subTitle: isRequired ? textsOf(OrderManagementTexts, region).required : undefined,
    displayOrder: modifierLookups[0].displayOrder,
    isRequired,
    data: sortByDisplayOrder(modifierLookups).map(
      ({ id, name: label, price, nutritionalInfo, displayOrder }) => ({
        element: { id, name: label, price, nutritionalInfo, withoutImage: true, displayOrder },
        disabled: false,
      }),
    ),
    // An optional single choice is a check box, so that it can be cleared.
    isMultiple: maximum > 1 || (minimum === 0 && maximum === 1),
    maximumSelection: maximum,
    footerTitle: name.toUpperCase(),
  };
}

/**
 * `data` stays empty because the choices are in `combinedData`; here too the first lookup sets the
 * section's place, so there must be one.
 */
function combinedGroupSection(
  name: string,
  group: CombinedModifierGroup,
): CustomisationOptionSection {
  // `tagId` is the key because it becomes the option's id.
  const optionsOf = (tags: TagLookupEntry[]) =>
    generateOptionPropsFromTagLookups(firstOfEach(tags, ({ tagId }) => tagId));
  return {
    id: name,
    title: name.toUpperCase(),
    displayOrder: group.modifierLookups[0].displayOrder,
    isRequired: false,
    data: [],
    combinedData: {
      combinedModifierTypes: optionsOf(group.combinedModifierTypes),
      combinedModifierQuantity: optionsOf(group.combinedModifierQuantity),
      modifierLookups: group.modifierLookups,
    },
  };
}

/** The drink's groups in their order, then its extras and removals. */
export function generateHotDrinkCustomisationOptionsData(
  product: MenuProduct,
  region: Region,
  category: MenuCategory,
): CustomisationOptionSection[] {
  const groups = Object.entries(product.modifierGroups ?? {});
  const combinedGroups = Object.entries(product.combinedModifierGroups ?? {});
  const modifiers = generateCustomisationSections(HOT_DRINKS_MODIFIERS, product, category, region);
  // Only the groups are sorted against each other. The modifier sections come after the sorted
  // list, so their own `displayOrder` can't move them between groups. In their options
  // `withoutImage` is set after the spread, so it overrides what the option had.
  return [
    ...sortByDisplayOrder([
      ...groups.map(([name, group]) => groupSection(name, group, region)),
      ...combinedGroups.map(([name, group]) => combinedGroupSection(name, group)),
    ]),
    ...modifiers.map((section) => ({
      ...section,
      data: section.data?.map((option) => ({
        ...option,
        element: { ...option.element, withoutImage: true },
      })),
    })),
  ];
}
