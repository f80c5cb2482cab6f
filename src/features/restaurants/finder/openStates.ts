import type { StoreRecord } from '@zor/common/domain/types/restaurant';

/** The states whose sections are open. */
type OpenStates = ReadonlySet<string>;

export const hasOnlyOneExpandableItem = (states: readonly string[]) => states.length === 1;

/** The nearest state is open when it is known, and so is the only one there is. */
export const openingStates = (
  stores: readonly StoreRecord[],
  states: readonly string[],
  hasLocation: boolean,
): OpenStates =>
  new Set(
    stores.length > 0 && (hasLocation || hasOnlyOneExpandableItem(states)) ? [stores[0].state] : [],
  );

/** A searched place opens the state nearest to it and closes none. */
export const withNearestOpen = (open: OpenStates, stores: readonly StoreRecord[]): OpenStates =>
  new Set([...open, ...stores.slice(0, 1).map(({ state }) => state)]);

export const toggled = (open: OpenStates, state: string): OpenStates =>
  new Set(open.has(state) ? [...open].filter((other) => other !== state) : [...open, state]);
