import type { FavouriteMenuItem } from '@zor/common/domain/types/favourite';
import type { MenuListEntry, MenuListSection } from '@zor/common/domain/types/menuList';
import { t } from '@zor/common/texts';

import type { MenuRecord } from '../menuRecord';

export const FAVOURITES_ID = -1;
export const COLLAPSED_FAVOURITES = 2;

/** The block above the menu's own sections. */
export const favouritesSection = (
  favourites: FavouriteMenuItem[],
  isCollapsed: boolean,
): MenuListSection => ({
  id: FAVOURITES_ID,
  title: t('Favourite:title'),
  data: isCollapsed ? favourites.slice(0, COLLAPSED_FAVOURITES) : favourites,
});

/** What an entry opens; a group needs to know which of its categories was chosen. */
export const recordOf = (
  { category, multiPart, product, combinedCategory }: MenuListEntry,
  categoryId?: number,
): MenuRecord | undefined =>
  category ?? multiPart ?? product ?? combinedCategory?.data.find(({ id }) => id === categoryId);

/** Where the menu shows a record that a link names. */
export function findRecord(sections: MenuListSection[], id: number) {
  for (const section of sections) {
    const record = section.data
      .map((entry) => recordOf(entry, id))
      .find((candidate) => candidate?.id === id);
    if (record) return { section, record };
  }
  return undefined;
}

/** Restaurants with a café name it differently. */
export const findHotDrinks = (sections: MenuListSection[]) =>
  sections.find(({ title }) => title === 'Hot Drinks') ??
  sections.find(({ title }) => title === 'Café Lunto!');
