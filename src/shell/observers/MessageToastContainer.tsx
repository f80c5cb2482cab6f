/*
 * Draws the toast that the user state holds and clears it after its time. The timer and the close
 * button share one callback, which sets the toast to null.
 */
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { MessageToast } from '@zor/common/ui/feedback/MessageToast';
import { useCallback, useEffect } from 'react';

const SHOWN_MS = 3000;
const RED_SHOWN_MS = 5000;

/** The app-wide toast. Each one set gets its full time, also when it equals the one before. */
export function MessageToastContainer() {
  const dispatch = useAppDispatch();
  const toast = useAppSelector((state) => state.user.messageToast);
  // Kept stable, because a new function at each drawing would restart the timer below.
  const close = useCallback(() => dispatch(userActions.setMessageToast(null)), [dispatch]);

  // Depends on the toast object, not its text: a new object cancels the old timer and starts its
  // own.
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(close, toast.isRed ? RED_SHOWN_MS : SHOWN_MS);
    return () => clearTimeout(timer);
  }, [toast, close]);

  if (!toast) return null;
  return (
    <MessageToast
      title={toast.title}
      iconType={toast.iconType ?? 'alert'}
      isRed={toast.isRed}
      isShowClose
      onClose={close}
      extraButtonHeight
    />
  );
}
