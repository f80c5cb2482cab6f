import { useIsFocused } from '@react-navigation/native';
import { MenuActions } from '@zor/common/data/menu/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getMenuChannelId } from '@zor/common/domain/order/constants';
import { useCallback, useEffect, useState } from 'react';

/** Longer than this nobody waits for the favourites. */
const FAVOURITES_LIMIT_MS = 3000;

/** Whether the list can be drawn without the favourites pushing it down soon after. */
function useIsSettled() {
  const areFavouritesDue = useAppSelector(
    ({ favourite, login }) =>
      login.isAuthSuccess && favourite.isLoading && favourite.favourites.length === 0,
  );
  const [isSettled, setSettled] = useState(!areFavouritesDue);
  if (!isSettled && !areFavouritesDue) setSettled(true);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), FAVOURITES_LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}

/**
 * The selected restaurant's menu, which can be asked for again while there is one.
 * The order set-up loads it; this makes up for what went wrong.
 */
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

  const isSettled = useIsSettled();

  const isMissing = !structure && !isLoading && !error;
  useEffect(() => {
    if (isFocused && isMissing) request();
  }, [isFocused, isMissing, request]);

  // Nobody may order at another restaurant's prices while the new menu is on its way.
  const isOutdated = isLoading && !!storeId && structure?.store.storeId !== storeId;
  const loadMenu = storeId ? request : undefined;
  return {
    menuStructure: isOutdated || !isSettled ? undefined : structure,
    isLoading: isLoading || (!!structure && !isSettled),
    error,
    loadMenu,
  };
}
