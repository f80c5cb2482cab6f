/*
 * Lists the restaurants by state in sections that fold open and shut. The stores are grouped, the
 * groups sorted, and a set of open states decides which sections get their cards. That set starts
 * from the stores and the location, changes with taps, and is worked out again when the stores or
 * the searched place change. To keep opening quick, a section draws its first cards at once and
 * the others afterwards.
 */
import { getRegion, locales } from '@zor/common/domain/region';
import { STAY_TUNE_THRESHOLD } from '@zor/common/domain/restaurant/constants';
import { groupByState, sortStates } from '@zor/common/domain/restaurant/restaurants';
import type { GeoPoint, StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { Accordion } from '@zor/common/ui/content/Accordion';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { startTransition, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BasicStoreDetails, type BasicStoreDetailsProps } from './BasicStoreDetails';
import { openingStates, toggled, withNearestOpen } from './openStates';

interface StoresListProps {
  /**
   * Compared by identity below, so the parent must pass the same array as long as nothing has
   * changed; a fresh copy on each render would undo the customer's taps.
   */
  stores: readonly StoreRecord[];
  location?: GeoPoint;
  handleOrder: (store: StoreRecord) => void;
  /** A searched place is applied. */
  searchResultApply: boolean;
  withDelivery?: boolean;
}

/** Which sections are open. Other restaurants, or another place, open the sections anew. */
const useOpenStates = (
  stores: readonly StoreRecord[],
  states: readonly string[],
  hasLocation: boolean,
  searchResultApply: boolean,
) => {
  // With a searched place the sections open so far go into withNearestOpen; without one they are
  // ignored and the opening set is worked out afresh. The default serves the first render, when
  // there is no earlier set.
  const opened = (before = openingStates(stores, states, hasLocation)) =>
    searchResultApply
      ? withNearestOpen(before, stores)
      : openingStates(stores, states, hasLocation);
  // Keeps the inputs beside the result, so a later render can tell whether the set still belongs
  // to them.
  const [shown, setShown] = useState({ stores, searchResultApply, open: opened() });
  let { open } = shown;
  // State is set during render, not in an effect, so the old sections never appear with the new
  // stores. Saving the new inputs at the same time makes the next comparison equal, which is what
  // ends the repetition. The local `open` is already the new one.
  if (shown.stores !== stores || shown.searchResultApply !== searchResultApply) {
    open = opened(open);
    setShown({ stores, searchResultApply, open });
  }
  // Starts from the set shown in this render and keeps the present inputs, so a tap does not look
  // like a change of stores.
  const toggle = (state: string) =>
    setShown({ stores, searchResultApply, open: toggled(open, state) });
  return { open, toggle };
};

/** They fill any page. */
const FIRST_CARDS = 10;

/**
 * Borrows its types from the card, since both props are passed through to it unchanged.
 */
interface StateStoresProps extends Pick<BasicStoreDetailsProps, 'handleOrder' | 'withDelivery'> {
  stores: readonly StoreRecord[];
}

/** The first restaurants at once, then the others as soon as there is no tap to answer. */
function StateStores({ stores, ...card }: StateStoresProps) {
  // Belongs to one opening of a section: closing it unmounts this component, so the next opening
  // starts with the first cards again.
  const [isWhole, setWhole] = useState(false);
  // The transition marks the larger render as less urgent, so React can interrupt it for a tap.
  // With 25 stores the section shows 10 at first and then all 25; with 10 or fewer nothing visible
  // changes.
  useEffect(() => startTransition(() => setWhole(true)), []);
  return (isWhole ? stores : stores.slice(0, FIRST_CARDS)).map((store) => (
    <BasicStoreDetails key={store.id} store={store} showAddress {...card} />
  ));
}

export function StoresList({
  stores,
  location,
  handleOrder,
  searchResultApply,
  withDelivery,
}: StoresListProps) {
  const region = getRegion();
  const { bottom } = useSafeAreaInsets();
  // Grouping is redone only for a new array of stores, not for each fold or unfold.
  const groups = useMemo(() => groupByState(stores), [stores]);
  const states = Object.keys(groups);
  const { open, toggle } = useOpenStates(stores, states, !!location, searchResultApply);
  // Only in the US, and only up to and including the threshold, does a section end with the
  // caption that follows its cards.
  const hasFew = (state: string) =>
    region === locales.US && groups[state].length <= STAY_TUNE_THRESHOLD;

  // Only open sections build their cards; for a closed one the accordion gets no cards to hide,
  // which keeps a long list cheap.
  return (
    <ScrollView style={styles.list} contentContainerStyle={{ paddingBottom: bottom }}>
      {sortStates(location, region, states, stores).map((state) => (
        <Accordion
          key={state}
          title={state}
          expand={open.has(state)}
          onExpandChanged={() => toggle(state)}
        >
          {open.has(state) && (
            <StateStores stores={groups[state]} {...{ handleOrder, withDelivery }} />
          )}
          {open.has(state) && hasFew(state) && (
            <View style={styles.caption}>
              <AppText style={Typography.largeTitle}>{t('StoreSearch:captionTitle')}</AppText>
              <AppText style={styles.captionCopy}>{t('StoreSearch:captionCopy')}</AppText>
            </View>
          )}
        </Accordion>
      ))}
    </ScrollView>
  );
}

/**
 * The caption is centred twice on purpose: alignItems places the text blocks, textAlign the lines
 * within the copy.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  caption: { alignItems: 'center', gap: Spacing.Thin, padding: Spacing.Regular },
  captionCopy: { ...Typography.bodyBold, textAlign: 'center' },
});
