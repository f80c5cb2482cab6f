/*
 * Builds the sections in which the customer narrows a category down to one product, such as
 * filling or size, led by the meal choice when one is offered. The current selection flows through
 * it twice: `askedTypes` uses it to decide which tag types still need a section, and the filling
 * section uses it to look up nutrition for the chosen size. Sections are therefore to be generated
 * again whenever the selection changes.
 */
import { OrderManagementTexts, textsOf } from '../../texts';
import { sortByDisplayOrder } from '../menu/displayOrder';
import { lowestPrice } from '../menu/lowestPrice';
import type { Region } from '../region';
import type { CategoryTag, CommonSection, MenuCategory, MenuProduct } from '../types/menu';
import type { CustomisationOptionSection, CustomizableOptionState } from '../types/product';
import { askedTypes } from './askedTypes';
import { type CustomisationConfig, getCustomisationMapper, TagType } from './constants';
import { mealChoiceSection } from './mealSections';

/** The first product of this filling in the chosen size; none while no size is chosen. */
export function findFillingForSelectedSize(
  filling: string,
  tagType: string,
  { tagLookup, products }: MenuCategory,
  selection: CustomizableOptionState,
): MenuProduct | undefined {
  // An unset value matches no tag, so its id is undefined.
  const tagIdOf = (type: string, value: unknown) =>
    tagLookup?.find((tag) => tag.type === type && tag.value === value)?.tagId;
  const fillingId = tagIdOf(tagType, filling);
  const sizeId = tagIdOf(TagType.Size, selection[TagType.Size]?.[0]);
  // Compared with undefined rather than tested for truth, so that a tag id of 0 would still count.
  if (fillingId === undefined || sizeId === undefined) return undefined;
  return products?.find(({ tags }) => tags?.includes(fillingId) && tags.includes(sizeId));
}

function identifierSection(
  { type, data }: CategoryTag,
  config: CustomisationConfig,
  category: MenuCategory,
  region: Region,
  selection: CustomizableOptionState,
): CustomisationOptionSection {
  const { displayImage, displayPrice, displayNutritionalInfo } = config;
  // Prices are shown as differences from this base: with a base of 9, a choice at 12 shows 3.
  const basePrice = lowestPrice(data);
  // Applies to fillings alone; for other types, or before a size is chosen, the choice's own
  // nutrition is used.
  const nutritionOf = (value: string) =>
    type === TagType.Filling
      ? findFillingForSelectedSize(value, type, category, selection)?.nutritionalInfo
      : undefined;

  // Option ids are the tag values themselves, which is what `productsLeft` compares the selection
  // with. An empty `tagAttribute` falls back to the configured title, and a switched-off display
  // flag leaves its fields out altogether.
  return {
    id: type,
    title: data[0]?.tagAttribute || config.title,
    subTitle: textsOf(OrderManagementTexts, region).required,
    displayOrder: config.displayOrder,
    isRequired: true,
    data: sortByDisplayOrder(data).map((choice) => ({
      element: {
        id: choice.value,
        name: choice.value,
        withoutImage: !displayImage,
        displayOrder: choice.displayOrder,
        ...(displayPrice && { price: choice.price - basePrice }),
        ...(displayNutritionalInfo && {
          nutritionalInfo: nutritionOf(choice.value) ?? choice.nutritionalInfo,
        }),
        ...(displayImage && {
          imageTopDownUrl: choice.imageTopDownUrl,
          imageAngleUrl: choice.imageAngleUrl,
        }),
      },
      disabled: false,
    })),
  };
}

/** The meal choice, then the choices that name one product of the category. */
export function generateIdentifierData(
  category: MenuCategory,
  region: Region,
  selection: CustomizableOptionState,
  commonSection?: CommonSection,
  mealId?: number,
): CustomisationOptionSection[] {
  const mealChoice = commonSection ? [mealChoiceSection(commonSection, region)] : [];
  // 0 stands for the item alone and is a choice made.
  if (commonSection && mealId === undefined) return mealChoice;

  // Tag types without an entry here get no section, even if the category lists them.
  const configs = new Map(Object.entries(getCustomisationMapper(region)));
  const asked = askedTypes(category, selection);
  const identifiers = (category.categoryTags ?? []).flatMap((tag) => {
    const config = configs.get(tag.type);
    return config && asked.includes(tag.type)
      ? identifierSection(tag, config, category, region, selection)
      : [];
  });
  // The meal choice stays outside the sort; otherwise sections with display order 0, such as the
  // taco type, could compete with it for first place.
  return [...mealChoice, ...sortByDisplayOrder(identifiers)];
}
