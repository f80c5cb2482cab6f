import type { AppStore } from '@zor/common/data/store/store';
import { appState } from '@zor/common/platform/appState';
import { hearSystemLinks } from '@zor/common/platform/attribution/systemLinks';
import { liveUpdates } from '@zor/common/platform/liveUpdates';
import { isSocialSignInUnderWay } from '@zor/common/platform/storage/socialSignIn';
import { useIsModalOpen } from '@zor/common/ui/modal/modalOrder';
import { useEffect } from 'react';

import { pageInFront } from '../navigation/pageInFront';

/** Nobody types here, but in a dialog. */
const restartPages = ['Home', 'MyZOR'];

/**
 * Looks for a new version each time the app comes back to the front. A restart would empty the cart,
 * take what is typed and the link that waits, and forget a sign-in whose page is still open.
 */
export function useLiveUpdates({ getState }: AppStore) {
  const isModalOpen = useIsModalOpen();
  useEffect(() => {
    // Where it leads may still have to be asked of the link service.
    let isOpenedByLink = false;
    void hearSystemLinks(() => (isOpenedByLink = true));
    const mayRestart = async () => {
      // First: a link may arrive meanwhile.
      if (await isSocialSignInUnderWay()) return false;
      const { cart, branch } = getState();
      const isLinkFollowed = isOpenedByLink || !!branch.navigationAction;
      const isBusy = cart.items.length > 0 || isLinkFollowed || isModalOpen();
      return !isBusy && restartPages.includes(pageInFront()?.name ?? '');
    };
    return appState.subscribe((state) => {
      if (state === 'background') isOpenedByLink = false;
      if (state === 'active') void liveUpdates.installUpdate(mayRestart);
    });
  }, [getState, isModalOpen]);
}
