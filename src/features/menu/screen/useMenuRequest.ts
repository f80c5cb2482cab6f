import { useIsFocused } from '@react-navigation/native';
import { MenuActions } from '@zor/common/data/menu/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getMenuChannelId } from '@zor/common/domain/order/constants';
import { useCallback, useEffect } from 'react';

/** The selected restaurant's menu, which can be asked for again while there is one. The order set-up loads it; this makes up for what went wrong. */
export function useMenuRequest() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const storeId = useAppSelector((state) => state.store.selectedStore?.id);
  const channelId = useAppSelector((state) => getMenuChannelId(state.order.orderCollectionType));
  const structure = useAppSelector((state) => state.menu.menuStructure);
  const isLoading = useAppSelector((state) => state.menu.loading);
  const error = useAppSelector((state) => state.menu.error);

  const request = useCallback(() => {
    if (storeId) dispatch(MenuActions.getMenuStructure({ storeId, channelId }));
  }, [dispatch, storeId, channelId]);

  const isMissing = !structure && !isLoading && !error;
  useEffect(() => {
    if (isFocused && isMissing) request();
  }, [isFocused, isMissing, request]);

  // Nobody may order at another restaurant's prices while the new menu is on its way.
  const isOutdated = isLoading && !!storeId && structure?.store.storeId !== storeId;
  const loadMenu = storeId ? request : undefined;
  return { menuStructure: isOutdated ? undefined : structure, isLoading, error, loadMenu };
}
