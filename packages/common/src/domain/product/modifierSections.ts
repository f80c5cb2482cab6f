/*
 * Turns a product's lists of modifier ids into the sections in which extras, extra fillings and
 * removals are chosen. The ids are resolved against the category, sorted and wrapped as options,
 * and lists whose configuration has the same key are merged into one section. The heading and the
 * selection limit are settled when a section is created, and later lists only add options to it.
 */
import { sortByDisplayOrder } from '../menu/displayOrder';
import type { Region } from '../region';
import type { MenuCategory, MenuProduct, ModifierLookup } from '../types/menu';
import type { CustomisationOption, CustomisationOptionSection } from '../types/product';
import {
  type CustomisationOptionConfig,
  getCustomisationOptionMapper,
  type ProductCustomizationKey,
  SectionTitle,
  TagType,
} from './constants';
import { findLookUpByType, getModifierLookupsFromIds } from './routing';

/** The most that can be chosen, and the subtitle that says so. */
export function prepareModifiersGroupTitle(
  { subTitle, maximumSelection }: CustomisationOptionConfig,
  category: MenuCategory,
  modifiers: readonly ModifierLookup[],
  options: readonly CustomisationOption[],
): { subTitle?: string; maxSelection?: number } {
  // A limit tag on the first modifier of the list speaks for the whole group and wins over the
  // configured maximum.
  const tag = findLookUpByType(category, modifiers[0], TagType.MaxSelection);
  // With a maximum of 6 and 5 options, the limit drops to 5 and the 6 in the subtitle is replaced
  // to match.
  const isShort = maximumSelection !== undefined && options.length < maximumSelection;
  const limit = tag?.attributes?.selection?.max ?? (isShort ? options.length : undefined);
  // Neither a tag nor a shortage applies, so the configured values stand. Both may be undefined,
  // which leaves the section unlimited.
  if (limit === undefined) return { subTitle, maxSelection: maximumSelection };
  return {
    subTitle: subTitle?.replace(String(maximumSelection), String(limit)),
    maxSelection: Number(limit),
  };
}

/** The extras, extra fillings and removals that the product's lists of these names offer. */
export function generateCustomisationSections(
  lists: readonly ProductCustomizationKey[],
  product: MenuProduct,
  category: MenuCategory,
  region: Region,
): CustomisationOptionSection[] {
  const configs = getCustomisationOptionMapper(region);
  const sections = new Map<SectionTitle, CustomisationOptionSection>();

  for (const list of lists) {
    if (!product[list]) continue;
    const config = configs[list];
    // Holds the options that an earlier list put into the same section. Filtering by them keeps an
    // id that appears in both lists from being offered twice.
    const started = sections.get(config.key)?.data;
    const modifiers = getModifierLookupsFromIds(product.id, product[list], category).filter(
      ({ id }) => !started?.some(({ element }) => element.id === id),
    );
    const data = sortByDisplayOrder(modifiers).map((modifier) => ({
      element: {
        id: modifier.id,
        name: modifier.name,
        price: config.key === SectionTitle.RemoveModifier ? 0 : modifier.price,
        nutritionalInfo: modifier.nutritionalInfo,
        imageTopDownUrl: modifier.imageTopDownUrl,
        imageAngleUrl: modifier.imageAngleUrl,
        controlType: findLookUpByType(category, modifier, TagType.ControlType)?.value,
        displayOrder: modifier.displayOrder,
      },
      disabled: false,
    }));

    // Two lists can share a section. The first one that offers anything sets its limit.
    if (started?.length) {
      // Extends the array that the section in the map already holds, so no new set call is needed.
      // Sorting happens per list, so these options stay behind the earlier ones whatever their
      // display order.
      started.push(...data);
      continue;
    }
    const { subTitle, maxSelection } = prepareModifiersGroupTitle(
      config,
      category,
      modifiers,
      data,
    );
    // An empty list still creates a section, but a later list with the same key replaces it along
    // with its limit. The replaced entry keeps its place in the map.
    sections.set(config.key, {
      id: config.key,
      title: config.title,
      subTitle,
      displayOrder: config.displayOrder,
      isRequired: false,
      data,
      isMultiple: config.isMultiple,
      maximumSelection: maxSelection,
      footerTitle: config.footerTitle,
    });
  }
  return [...sections.values()];
}
