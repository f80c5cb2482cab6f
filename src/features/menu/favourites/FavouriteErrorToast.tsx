import { useIsFocused } from '@react-navigation/native';
import { favouriteActions } from '@zor/common/data/favourite/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { MessageToast } from '@zor/common/ui/feedback/MessageToast';

/** Says why a favourite could not be changed. */
export function FavouriteErrorToast() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { isCRUDFavouriteError, crudFavouriteErrorMessage } = useAppSelector(
    (state) => state.favourite,
  );
  // The menu stays drawn below the screens that it opens.
  const isFocused = useIsFocused();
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
