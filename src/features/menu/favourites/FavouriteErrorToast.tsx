import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { favouriteActions } from '@zor/common/data/favourite/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { MessageToast } from '@zor/common/ui/feedback/MessageToast';
import { useCallback } from 'react';

/** Says why a favourite could not be changed. */
export function FavouriteErrorToast() {
  const { dispatch, getState } = useAppStore();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { isCRUDFavouriteError, crudFavouriteErrorMessage } = useAppSelector(
    (state) => state.favourite,
  );
  // The menu stays drawn below the screens that it opens.
  const isFocused = useIsFocused();
  // On the next screen nobody would know what it is about.
  const forget = useCallback(() => {
    if (getState().favourite.isCRUDFavouriteError) dispatch(favouriteActions.resetStatus());
  }, [dispatch, getState]);
  useFocusEffect(useCallback(() => forget, [forget]));

  if (!isCRUDFavouriteError || !isSignedIn || !isFocused) return null;
  return (
    <MessageToast
      title={crudFavouriteErrorMessage}
      isShowClose
      extraButtonHeight
      onClose={() => dispatch(favouriteActions.resetStatus())}
    />
  );
}
