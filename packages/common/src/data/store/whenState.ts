import type { RootState } from './rootReducer';
import type { AppStore } from './store';

/** Waits for a state; at once when it is there already. */
export const whenState = (
  { getState, subscribe }: Pick<AppStore, 'getState' | 'subscribe'>,
  isReached: (state: RootState) => boolean,
) =>
  new Promise<void>((resolve) => {
    if (isReached(getState())) return resolve();
    const unsubscribe = subscribe(() => {
      if (!isReached(getState())) return;
      unsubscribe();
      resolve();
    });
  });
