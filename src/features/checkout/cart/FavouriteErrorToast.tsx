import { favouriteActions } from '@zor/common/data/favourite/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { MessageToast } from '@zor/common/ui/feedback/MessageToast';

export function FavouriteErrorToast() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { isCRUDFavouriteError, crudFavouriteErrorMessage } = useAppSelector(
    (state) => state.favourite,
  );
  if (!isCRUDFavouriteError || !isSignedIn) return null;
  return (
    <MessageToast
      title={crudFavouriteErrorMessage}
      isShowClose
      extraButtonHeight
      onClose={() => dispatch(favouriteActions.resetStatus())}
    />
  );
}
