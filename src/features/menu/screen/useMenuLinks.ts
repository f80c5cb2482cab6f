import { useIsFocused } from '@react-navigation/native';
import { branchActions, type BranchState } from '@zor/common/data/branch/slice';
import { MenuActions } from '@zor/common/data/menu/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import type { MenuListSection } from '@zor/common/domain/types/menuList';
import { useEffect } from 'react';

import type { MenuRecord } from '../menuRecord';
import { findHotDrinks, findRecord } from './menuSections';

const noLink: Partial<BranchState> = {};

/** Carries out what others ask of the menu: links to a section or a record, and the hot drinks. */
export function useMenuLinks(
  menuListData: MenuListSection[],
  openRecord: (record: MenuRecord) => void,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isReady = isFocused && menuListData.length > 0;
  const link = useAppSelector((state) => state.branch);
  const restaurantId = useAppSelector((state) => state.store.selectedStore?.id);
  // It holds for the restaurant that it names.
  const isHere = !link.storeId || Number(link.storeId) === restaurantId;
  const { section, categoryId, storeId } = isHere ? link : noLink;
  const wantsHotDrinks = useAppSelector((state) => state.menu.needScrollToHotDrinks);

  const linked =
    isReady && categoryId !== undefined ? findRecord(menuListData, categoryId) : undefined;
  const record = linked?.record;
  useEffect(() => {
    if (!record) return;
    // A menu that is covered in the same moment would be missing in the browser's history.
    setTimeout(openRecord, 0, record);
    dispatch(branchActions.clearBranchState());
  }, [dispatch, record, openRecord]);

  useEffect(() => {
    if (!wantsHotDrinks || !isReady) return;
    dispatch(MenuActions.needScrollToHotDrinks(false));
    const hotDrinks = findHotDrinks(menuListData);
    if (!hotDrinks) return;
    dispatch(branchActions.setBranchState({ section: String(hotDrinks.id), storeId, categoryId }));
  }, [dispatch, wantsHotDrinks, isReady, menuListData, storeId, categoryId]);

  /** The section to scroll to; behind an opened record, the one that holds it. */
  return isReady ? (section ?? linked?.section.id.toString()) : undefined;
}
