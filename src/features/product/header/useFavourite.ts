import { favouriteActions } from '@zor/common/data/favourite/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getFavouriteIdLabel } from '@zor/common/domain/favourite/favouriteMatch';
import { addFavouritePayload } from '@zor/common/domain/favourite/favouritePayload';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { showAlert } from '@zor/common/platform/alert';
import { t } from '@zor/common/texts';
import { useMemo, useState } from 'react';

/** Whether the product as customised is one of the member's favourites, and how to change that. */
export function useFavourite(cartItem: CartItemModel | undefined) {
  const dispatch = useAppDispatch();
  const isMember = useAppSelector((state) => state.login.isAuthSuccess);
  const favourites = useAppSelector((state) => state.favourite.favouriteCartItems);
  const hasFailed = useAppSelector((state) => state.favourite.isCRUDFavouriteError);
  const match = useMemo(
    () => cartItem && getFavouriteIdLabel(cartItem, favourites),
    [cartItem, favourites],
  );

  /** What was asked for counts until the server's new list arrives, or its refusal. */
  const [wish, setWish] = useState<{
    cartItem: CartItemModel;
    favourites: typeof favourites;
    isFavourite: boolean;
  }>();
  const isAnswered = wish?.cartItem !== cartItem || wish?.favourites !== favourites || hasFailed;
  if (wish && isAnswered) setWish(undefined);
  const isFavourite = wish && !isAnswered ? wish.isFavourite : !!match;

  const save = (name: string) => {
    if (!cartItem) return;
    dispatch(favouriteActions.createFavourite(addFavouritePayload(cartItem, name)));
    setWish({ cartItem, favourites, isFavourite: true });
  };
  const remove = () => {
    if (!cartItem || !match?.favouriteId) return;
    dispatch(favouriteActions.deleteFavourite(match.favouriteId));
    setWish({ cartItem, favourites, isFavourite: false });
  };
  const confirmRemoval = () =>
    showAlert(t('Favourite:favouritedRemoveTitle'), t('Favourite:favouritedRemoveMessage'), [
      { text: t('CheckoutPayment:cancelDeletionButton').toUpperCase(), style: 'cancel' },
      { text: t('Favourite:favouritedRemoveButton').toUpperCase(), onPress: remove },
    ]);

  return { isMember, isFavourite, save, confirmRemoval };
}
