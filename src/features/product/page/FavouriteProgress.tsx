/*
 * Shows the store's favourite state on top of a screen: a loading screen while it is loading and a
 * toast with the message when a change has failed. Closing the toast dispatches resetStatus, as
 * the error is held in the store and not here. The two are independent of each other.
 */
import { favouriteActions } from '@zor/common/data/favourite/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { MessageToast } from '@zor/common/ui/feedback/MessageToast';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';

/** Covers the screen while the favourites change, and says why a change failed. */
export function FavouriteProgress() {
  const dispatch = useAppDispatch();
  const { isLoading, isCRUDFavouriteError, crudFavouriteErrorMessage } = useAppSelector(
    (state) => state.favourite,
  );
  // Holds back only the toast; the loading screen appears without a login as well.
  const isMember = useAppSelector((state) => state.login.isAuthSuccess);
  return (
    <>
      {isMember && isCRUDFavouriteError && (
        <MessageToast
          isShowClose
          extraButtonHeight
          title={crudFavouriteErrorMessage}
          onClose={() => dispatch(favouriteActions.resetStatus())}
        />
      )}
      <LoadingScreen loading={isLoading} />
    </>
  );
}
