/*
 * Keeps the open sections of the list and adjusts them while rendering, so no outdated set reaches
 * the screen. The list is compared by identity: a caller must pass the same array while nothing
 * has changed, because a new one at each render would set the state without end.
 */
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { useState } from 'react';

import { openingStates, toggled, withNearestOpen } from './openStates';

/** Which sections are open. Other restaurants, or another place, open the sections anew. */
export const useOpenStates = (
  stores: readonly StoreRecord[],
  states: readonly string[],
  hasLocation: boolean,
  searchResultApply: boolean,
) => {
  // With a search applied, `WA` open and `VIC` nearest give both; without one, `before` is
  // dropped.
  const opened = (before = openingStates(stores, states, hasLocation)) =>
    searchResultApply
      ? withNearestOpen(before, stores)
      : openingStates(stores, states, hasLocation);
  const [shown, setShown] = useState({ stores, searchResultApply, open: opened() });
  let { open } = shown;
  if (shown.stores !== stores || shown.searchResultApply !== searchResultApply) {
    open = opened(open);
    // Storing the new inputs makes the condition false when React renders again at once.
    setShown({ stores, searchResultApply, open });
  }
  const toggle = (state: string) =>
    setShown({ stores, searchResultApply, open: toggled(open, state) });
  return { open, toggle };
};
