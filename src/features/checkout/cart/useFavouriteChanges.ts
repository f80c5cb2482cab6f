import { Events, FavouriteSource } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { favouriteOrderPayload } from '@zor/common/analytics/payloads/favourite';
import { favouriteActions } from '@zor/common/data/favourite/slice';
import { validMenuSectionSelector } from '@zor/common/data/menu/selectors';
import { useAppStore } from '@zor/common/data/store/hooks';
import type { FavouritePayload } from '@zor/common/domain/types/favourite';
import { useEffect, useMemo } from 'react';

import type { FavouriteActions } from './lines/CartItemFavourite';

/** Favourites made, renamed and removed in the cart. */
export function useFavouriteChanges(): FavouriteActions {
  const { dispatch, getState } = useAppStore();
  useEffect(() => () => void dispatch(favouriteActions.resetStatus()), [dispatch]);

  return useMemo(() => {
    const create = (favourite: FavouritePayload) => {
      const { store } = getState();
      const restaurant = store.selectedStore ?? store.stores[0];
      dispatch(favouriteActions.createFavourite(favourite));
      AnalyticsInstance?.trackEvent(
        Events.FavouriteOrder,
        favouriteOrderPayload(
          favourite,
          FavouriteSource.CART,
          restaurant?.id,
          restaurant?.name,
          validMenuSectionSelector(getState()),
        ),
      );
    };
    return {
      onCreateORUpdateFavourite: (favourite) => {
        if (typeof favourite === 'string') dispatch(favouriteActions.deleteFavourite(favourite));
        else create(favourite);
      },
      onRenamePress: (favourite) => {
        dispatch(favouriteActions.renameFavourite(favourite));
        AnalyticsInstance?.trackEvent(Events.FavouriteRenamed, { custom_name: favourite.label });
      },
    };
  }, [dispatch, getState]);
}
