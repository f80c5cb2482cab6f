import type { AppStore } from '@zor/common/data/store/store';
import { appState } from '@zor/common/platform/appState';
import { liveUpdates } from '@zor/common/platform/liveUpdates';
import { isSocialSignInUnderWay } from '@zor/common/platform/storage/socialSignIn';
import { useEffect } from 'react';

/** A restart would empty the cart, and forget a sign-in whose page is still open. */
const mayRestart = async ({ getState }: AppStore) =>
  getState().cart.items.length === 0 && !(await isSocialSignInUnderWay());

/** Looks for a new version each time the app comes back to the front. */
export function useLiveUpdates(store: AppStore) {
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active') liveUpdates.installUpdate(() => mayRestart(store));
      }),
    [store],
  );
}
