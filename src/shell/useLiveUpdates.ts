import { store } from '@zor/common/data/store/store';
import { appState } from '@zor/common/platform/appState';
import { liveUpdates } from '@zor/common/platform/liveUpdates';
import { isSocialSignInUnderWay } from '@zor/common/platform/storage/socialSignIn';
import { useEffect } from 'react';

/** The cart is only in memory: a restart would empty it. */
const isCartEmpty = () => store.getState().cart.items.length === 0;

/** Looks for a new version each time the app comes back to the front. */
export function useLiveUpdates() {
  useEffect(
    () =>
      appState.subscribe(async (state) => {
        if (state === 'active' && !(await isSocialSignInUnderWay())) {
          liveUpdates.installUpdate(isCartEmpty);
        }
      }),
    [],
  );
}
