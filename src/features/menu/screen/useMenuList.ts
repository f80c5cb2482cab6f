import { useFocusEffect } from '@react-navigation/native';
import { MenuActions } from '@zor/common/data/menu/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getFeaturedItems } from '@zor/common/domain/menu/menuContent';
import { CalculateMenuSectionEnabledByOrderTime } from '@zor/common/domain/menu/menuHours';
import { getMenuListData } from '@zor/common/domain/menu/menuList';
import { mergeMenuSection } from '@zor/common/domain/menu/mergeMenuSection';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import { useCallback, useEffect, useMemo, useState } from 'react';

import { favouritesSection } from './menuSections';

/** The menu in force at the order time; without one, the menu in force when it was loaded. */
function useValidSection(menu?: MenuStructure) {
  const dispatch = useAppDispatch();
  const orderTime = useAppSelector((state) => state.order.orderTime);
  const stored = useAppSelector((state) => state.menu.menuSectionEnabled);
  const inForce = useMemo(() => {
    if (!menu || !orderTime) return undefined;
    const zone = menu.store.timeZoneInfo.storeTimeZone;
    return CalculateMenuSectionEnabledByOrderTime(menu.sections, orderTime, zone);
  }, [menu, orderTime]);

  // An equal list must not draw the menu anew: the order time moves on every minute.
  const positions = !inForce || inForce.join() === stored?.join() ? stored : inForce;
  const section = useMemo(
    () => menu && positions && mergeMenuSection(positions, menu.sections),
    [menu, positions],
  );
  useEffect(() => {
    if (!positions || !section) return;
    dispatch(MenuActions.setMenuSectionEnabled(positions));
    dispatch(MenuActions.setValidMenuSection(section));
  }, [dispatch, positions, section]);
  return section;
}

/** The sections of the list, a member's favourites first. */
export function useMenuList(menu?: MenuStructure) {
  const section = useValidSection(menu);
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
