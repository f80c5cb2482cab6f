/*
 * Folds several menu sections into one, from left to right. Tabs are matched by title and their
 * entries by id, with those of the earlier section listed ahead of the later ones before
 * duplicates are dropped and the rest is sorted.
 */
import type { MenuSection, MenuSubSection } from '../types/menu';
import { sortByDisplayOrder } from './displayOrder';
import { firstOfEach } from './firstOfEach';

type Entry = { id: number; displayOrder?: number };

const joinEntries = <T extends Entry>(entries: T[], further: T[] = []) =>
  sortByDisplayOrder(firstOfEach([...entries, ...further], ({ id }) => id));

/** A list that the first tab lacks stays absent. */
const joinTabs = (tab: MenuSubSection, further?: MenuSubSection): MenuSubSection => ({
  ...tab,
  ...(tab.categories && { categories: joinEntries(tab.categories, further?.categories) }),
  ...(tab.products && { products: joinEntries(tab.products, further?.products) }),
  ...(tab.multiParts && { multiParts: joinEntries(tab.multiParts, further?.multiParts) }),
});

/**
 * Starting from joinTabs(tab) also sorts a tab that has no namesake in the further section. The
 * further tabs are then appended whole, which brings in those with new titles.
 */
const joinSections = (section: MenuSection, further: MenuSection): MenuSection => ({
  ...section,
  subSections: sortByDisplayOrder(
    firstOfEach(
      [
        ...section.subSections.map((tab) =>
          further.subSections
            .filter(({ title }) => title === tab.title)
            .reduce((joined, other) => joinTabs(joined, other), joinTabs(tab)),
        ),
        ...further.subSections,
      ],
      ({ title }) => title,
    ),
  ),
});

/** One menu out of the sections at these positions; its own fields are those of the first. */
export const mergeMenuSection = (
  positions: readonly number[],
  sections: readonly MenuSection[],
): MenuSection | undefined => {
  // Sections are joined in the order of positions, not in their order in the menu.
  const chosen = positions.map((position) => sections[position]);
  // reduce without a starting value throws on an empty list, hence the check.
  return chosen.length > 0 ? chosen.reduce(joinSections) : undefined;
};
