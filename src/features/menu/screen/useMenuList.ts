import { useFocusEffect } from '@react-navigation/native';
import { validMenuSectionSelector } from '@zor/common/data/menu/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { getFeaturedItems } from '@zor/common/domain/menu/menuContent';
import { getMenuListData } from '@zor/common/domain/menu/menuList';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import { useCallback, useMemo, useState } from 'react';

import { favouritesSection } from './menuSections';

/** The sections of the list, a member's favourites first. */
export function useMenuList(menu?: MenuStructure) {
  const valid = useAppSelector(validMenuSectionSelector);
  const section = menu && valid;
  const favourites = useAppSelector((state) => state.favourite.favouriteMenuItems);
  const isMember = useAppSelector((state) => state.login.isAuthSuccess);
  const [viewMoreFavourites, setViewMoreFavourites] = useState(true);
  useFocusEffect(useCallback(() => setViewMoreFavourites(true), []));

  const sections = useMemo(() => (section ? getMenuListData(section) : []), [section]);
  const menuListData = useMemo(
    () =>
      isMember && favourites.length > 0 && sections.length > 0
        ? [favouritesSection(favourites, viewMoreFavourites), ...sections]
        : sections,
    [sections, favourites, isMember, viewMoreFavourites],
  );
  return {
    menuListData,
    featuredItems: useMemo(() => (section ? getFeaturedItems(section) : []), [section]),
    viewMoreFavourites,
    toggleViewMoreFavourites: useCallback(() => setViewMoreFavourites((isMore) => !isMore), []),
  };
}
