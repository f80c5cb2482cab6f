/*
 * Gathers what the menu page needs: useMenuRequest supplies the menu, useMenuList turns it into
 * sections, and useMenuLinks acts on links against those sections. Links, featured items and
 * tapped entries share openRecord, so a record opens the same way from each of them. The result
 * holds the props for Menu beside the loading, error and empty states.
 */
import { branchActions } from '@zor/common/data/branch/slice';
import { AnalyticsAction } from '@zor/common/data/analytics/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { selectIsDelivery } from '@zor/common/data/order/selectors';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { upsellActions } from '@zor/common/data/upsell/slice';
import { EditMode } from '@zor/common/domain/product/constants';
import { UpsellType } from '@zor/common/domain/types/config';
import type { MenuListEntry } from '@zor/common/domain/types/menuList';
import { useCallback, useEffect } from 'react';

import { findCommonSection, type MenuRecord } from '../menuRecord';
import { useTemplate } from '../opening/useTemplate';
import type { MenuProps } from './Menu';
import { recordOf } from './menuSections';
import { useMenuLinks } from './useMenuLinks';
import { useMenuList } from './useMenuList';
import { useMenuRequest } from './useMenuRequest';

export function useMenu() {
  const { dispatch, getState } = useAppStore();
  const openTemplate = useTemplate();
  const { menuStructure, isLoading, error, loadMenu } = useMenuRequest();
  const list = useMenuList(menuStructure);

  // Depends on menuStructure because the common section is looked up in it; a new menu therefore
  // gives a new callback.
  const openRecord = useCallback(
    (record: MenuRecord) =>
      openTemplate({
        category: record,
        editMode: EditMode.ADD_CART_ITEM,
        commonSection: findCommonSection(record, menuStructure),
      }),
    [openTemplate, menuStructure],
  );
  const branchSection = useMenuLinks(list.menuListData, openRecord);

  // Asks for the pre-cart upsell once when the page mounts, and resets the isAddSomethingElse flag
  // when it goes away.
  useEffect(() => {
    dispatch(upsellActions.getUpsellFromConfig(UpsellType.PRECART));
    return () => void dispatch(AnalyticsAction.isAddSomethingElse(false));
  }, [dispatch]);

  const onClearBranchState = useCallback(
    () => void dispatch(branchActions.clearBranchState()),
    [dispatch],
  );

  // Some values here call hooks, so the literal must be reached on every draw, with no early
  // return above it.
  const menu: MenuProps = {
    ...list,
    branchSection,
    onClearBranchState,
    onFeaturedItemPress: openRecord,
    setActiveTab: useCallback(
      (title: string) => {
        // Reads the tab at call time instead of subscribing, so a change of tab does not draw the
        // page again. Repeated reports of the same title send nothing.
        if (getState().menu.activeTab !== title) dispatch(MenuActions.setActiveTab(title));
      },
      [dispatch, getState],
    ),
    isFavouriteMenuAvailable: useAppSelector((state) => state.favourite.isFavouriteMenuAvailable),
    favouriteCartItems: useAppSelector((state) => state.favourite.favouriteCartItems),
    showNutritionInfo: useAppSelector(
      ({ dashboard }) => !!dashboard.mobileAppConfig?.showNutritionalInformation,
    ),
    showSurcharges: !useAppSelector(selectIsDelivery),
    onMenuItemTapped: useCallback(
      (entry: MenuListEntry, categoryId?: number) => {
        // A group tapped without a matching categoryId yields no record: nothing opens, but the
        // pending link is still cleared.
        const record = recordOf(entry, categoryId);
        if (record) openRecord(record);
        onClearBranchState();
      },
      [openRecord, onClearBranchState],
    ),
  };
  return {
    menu,
    error,
    loadMenu,
    isLoading,
    isEmpty: !!menuStructure && list.menuListData.length === 0,
  };
}
