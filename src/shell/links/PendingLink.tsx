import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import type { AppStore } from '@zor/common/data/store/store';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlankPage } from '../../navigation/BlankPage';
import { useInterval } from '../../navigation/useInterval';

const RETRY_MS = 1000;
/** What is not known by then may never be, and the customer may want to go elsewhere. */
const COVERED_MS = 5000;

const followOn = ({ getState }: AppStore) => getState().branch.navigationAction?.();

/** Goes on with a link as soon as its target is known. Nobody can press the page below until then. */
export function PendingLink() {
  const store = useAppStore();
  const isPending = useAppSelector((state) => state.branch.hasPendingNavigation);
  const [isLate, setLate] = useState(false);
  useInterval(() => followOn(store), isPending ? RETRY_MS : undefined);

  useEffect(() => {
    if (!isPending) return;
    const unsubscribe = store.subscribe(() => followOn(store));
    const timer = setTimeout(() => setLate(true), COVERED_MS);
    return () => {
      unsubscribe();
      clearTimeout(timer);
      setLate(false);
    };
  }, [store, isPending]);

  if (!isPending || isLate) return null;
  return (
    <View style={StyleSheet.absoluteFill}>
      <BlankPage />
    </View>
  );
}
