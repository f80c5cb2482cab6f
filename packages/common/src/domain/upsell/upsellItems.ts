/*
 * Turns the upsell configuration into suggestion items by matching configured ids against the
 * entries in a menu section's tabs. Matches of all three kinds are wrapped under their own key,
 * sorted together by the configured order and then stripped of repeats. Ids that the tabs don't
 * contain drop out.
 */
import type { UpsellConfig, UpsellConfigEntry, UpsellItem } from '../types/config';
import type { MenuSection, MenuSubSection } from '../types/menu';

interface MenuEntry {
  id: number;
  displayOrder?: number;
}

/** Copies of the configured menu entries, with the place that the configuration gives them. */
export const findUpsellItemInMenu = <Entry extends MenuEntry>(
  menuEntries: readonly Entry[] = [],
  configured: readonly UpsellConfigEntry[] = [],
): Entry[] =>
  menuEntries.flatMap((entry) =>
    configured
      .filter(({ id }) => id === entry.id)
      .map(({ displayOrder }) => ({ ...entry, displayOrder })),
  );

type Configured = readonly UpsellConfigEntry[] | undefined;

export const findCategoryById = (configured: Configured, tabs: readonly MenuSubSection[]) =>
  tabs.flatMap(({ categories }) => findUpsellItemInMenu(categories, configured));

export const findProductById = (configured: Configured, tabs: readonly MenuSubSection[]) =>
  tabs.flatMap(({ products }) => findUpsellItemInMenu(products, configured));

export const findMultipartById = (configured: Configured, tabs: readonly MenuSubSection[]) =>
  tabs.flatMap(({ multiParts }) => findUpsellItemInMenu(multiParts, configured));

export const entryOf = ({ category, product, multiPart }: UpsellItem) =>
  category ?? product ?? multiPart;

/**
 * An item has a single key, its kind, so a category and a product that share an id still get
 * different keys.
 */
const keyOf = (item: UpsellItem) => `${Object.keys(item)[0]} ${entryOf(item)?.id}`;

const orderOf = (item: UpsellItem) => entryOf(item)?.displayOrder ?? 0;

/** The suggestions for the active menu, which is a merged one when several are enabled. */
export const convertToMenuSection = (
  configs: readonly UpsellConfig[],
  section: Pick<MenuSection, 'id' | 'subSections'>,
  enabledIndexes: readonly number[] = [],
): UpsellItem[] => {
  const tabs = section.subSections;
  // With two or more enabled indexes the section id isn't compared: [0, 1] takes every
  // configuration, [1] only those of this section.
  const items = configs
    .filter(({ sectionId }) => enabledIndexes.length > 1 || sectionId === section.id)
    .flatMap((config): UpsellItem[] => [
      ...findCategoryById(config.categories, tabs).map((category) => ({ category })),
      ...findProductById(config.products, tabs).map((product) => ({ product })),
      ...findMultipartById(config.multiParts, tabs).map((multiPart) => ({ multiPart })),
    ])
    .sort((a, b) => orderOf(a) - orderOf(b));
  // The same entry may stand in several tabs, and several menus may suggest it.
  const places = items.map(keyOf);
  // Must come after the sort, so that the copy kept is the one with the lowest order. `places` is
  // parallel to `items`, which makes `indexOf` the first position of a key.
  return items.filter((item, place) => places.indexOf(keyOf(item)) === place);
};
