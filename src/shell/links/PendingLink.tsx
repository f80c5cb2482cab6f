import { branchActions } from '@zor/common/data/branch/slice';
import { isOrderBeingPaid } from '@zor/common/data/order/selectors';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { AppStore } from '@zor/common/data/store/store';
import { hasStartLink } from '@zor/common/platform/attribution/systemLinks';
import { IsPageInFront } from '@zor/common/ui/modal/pageInFront';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';

import { usePageInFront } from '../../navigation/pageInFront';
import { useInterval } from '../../navigation/useInterval';
import { sessionRestored } from '../startUp/initAppData';
import { LinkCover } from './LinkCover';

const RETRY_MS = 1000;
/** What is not known by then may never be, and the customer may want to go elsewhere. */
const COVERED_MS = 5000;

/** The tabs are there a moment after the page that holds them. */
const startPages = ['Dashboard', 'Home'];

const followOn = ({ getState }: AppStore) => getState().branch.navigationAction?.();

/** A page that was loaded with a link leads elsewhere as soon as it is known who is signed in. */
function useIsStartLinkDue() {
  const [isDue, setDue] = useState(hasStartLink);
  useEffect(() => void sessionRestored.then(() => setDue(false)), []);
  return isDue;
}

/**
 * Goes on with a link as soon as its target is known. Nobody can press the page below until then, but
 * for a payment, which has a layer of its own.
 */
export function PendingLink({ children }: PropsWithChildren) {
  const store = useAppStore();
  const action = useAppSelector((state) => state.branch.navigationAction);
  const isPaying = useAppSelector(isOrderBeingPaid);
  const page = usePageInFront();
  const isStartLinkDue = useIsStartLinkDue();
  const isWaiting = !!action && !isPaying;
  /** The link from which the cover was taken, and the page that then lay open. */
  const [late, setLate] = useState<{ action?: () => void; pageKey?: string }>({});
  const isLate = isWaiting && action === late.action;
  useInterval(() => followOn(store), action ? RETRY_MS : undefined);

  useEffect(() => {
    if (!action) return;
    // Whoever hears of a change first may still have to act on it.
    return store.subscribe(() => queueMicrotask(() => followOn(store)));
  }, [store, action]);

  const uncover = useEffectEvent(() => setLate({ action, pageKey: page?.key }));
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => uncover(), COVERED_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, action]);

  // Whoever opens another page instead has given the link up …
  const isGivenUp = isLate && page?.key !== late.pageKey;
  useEffect(() => {
    if (isGivenUp) store.dispatch(branchActions.clearPendingAction());
  }, [store, isGivenUp]);
  // … and whoever comes back to the home page, all that waits for a later one.
  const isHome = !page || startPages.includes(page.name);
  useEffect(() => {
    if (!isHome) return;
    store.dispatch(branchActions.giveUpWishes());
    if (!isOrderBeingPaid(store.getState())) store.dispatch(branchActions.clearPendingAction());
  }, [store, isHome]);

  const isCovered = isStartLinkDue || (isWaiting && !isLate);
  return (
    <>
      <IsPageInFront value={!isCovered}>{children}</IsPageInFront>
      <LinkCover isShown={isCovered} />
    </>
  );
}
