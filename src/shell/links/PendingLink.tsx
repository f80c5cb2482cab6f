import { branchActions } from '@zor/common/data/branch/slice';
import { isOrderBeingPaid } from '@zor/common/data/order/orderState';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { AppStore } from '@zor/common/data/store/store';
import { hasStartLink } from '@zor/common/platform/attribution/systemLinks';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlankPage } from '../../navigation/BlankPage';
import { useInterval } from '../../navigation/useInterval';
import { sessionRestored } from '../startUp/initAppData';
import { useIsHomeInFront } from './useIsHomeInFront';

const RETRY_MS = 1000;
/** What is not known by then may never be, and the customer may want to go elsewhere. */
const COVERED_MS = 5000;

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
export function PendingLink() {
  const store = useAppStore();
  const action = useAppSelector((state) => state.branch.navigationAction);
  const isPaying = useAppSelector(isOrderBeingPaid);
  const isHome = useIsHomeInFront();
  const isStartLinkDue = useIsStartLinkDue();
  const isWaiting = !!action && !isPaying;
  const [lateAction, setLateAction] = useState<() => void>();
  const isLate = isWaiting && action === lateAction;
  useInterval(() => followOn(store), action ? RETRY_MS : undefined);

  useEffect(() => {
    if (!action) return;
    // Whoever hears of a change first may still have to act on it.
    return store.subscribe(() => queueMicrotask(() => followOn(store)));
  }, [store, action]);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLateAction(() => action), COVERED_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, action]);

  // All that waits for a later page is given up with a page that the customer opens instead …
  useEffect(() => {
    if (isLate && !isHome) store.dispatch(branchActions.clearPendingAction());
  }, [store, isLate, isHome]);
  // … or with the way back to the home page.
  useEffect(() => {
    if (isHome && !isOrderBeingPaid(store.getState())) store.dispatch(branchActions.giveUpWishes());
  }, [store, isHome]);

  if (!isStartLinkDue && (!isWaiting || isLate)) return null;
  return (
    <View style={StyleSheet.absoluteFill}>
      <BlankPage />
    </View>
  );
}
