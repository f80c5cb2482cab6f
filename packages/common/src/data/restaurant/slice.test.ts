/*
 * Feeds sequences of actions to the restaurant reducer and checks the resulting state, directly or
 * through the selectors. No store or saga runs, so loading and waiting are reached purely by the
 * order of the actions.
 */
import type { ServerStoreRecord } from '../../domain/types/restaurant';
import { asapTimeOf, orderTimeSlotsSelector, storeAsapTimeSelector } from './selectors';
import { initialState, storeActions, storeReducer } from './slice';

/**
 * Neither ids nor names are in order, and the lower-case "de Ruyter St" shows that sorting follows
 * the locale: by character code it would come after "George St".
 */
const stores = [
  { id: 12, name: 'George St' },
  { id: 5, name: 'Bondi' },
  { id: 7, name: 'de Ruyter St' },
] as ServerStoreRecord[];

const after = (...actions: Parameters<typeof storeReducer>[1][]) =>
  actions.reduce(storeReducer, initialState);

describe('a restaurant chosen by its id', () => {
  // The id is text on purpose: the reducer must convert it to match the numeric 12.
  const choose = storeActions.selectStoreById({ storeId: '12' });

  it('waits for the list', () => {
    // getStores comes first because the choice waits only while the list is loading.
    const waiting = after(storeActions.getStores(), choose);
    expect(waiting.selectedStore).toBeNull();
    const loaded = storeReducer(waiting, storeActions.getStoresSuccess(stores));
    expect(loaded).toMatchObject({ selectedStoreId: null, selectedStore: { name: 'George St' } });
    expect(loaded.stores.map(({ name }) => name)).toEqual(['Bondi', 'de Ruyter St', 'George St']);
  });

  it('is dropped when the list fails', () => {
    const state = after(storeActions.getStores(), choose, storeActions.handleApiFailure({}));
    expect(state.selectedStoreId).toBeNull();
  });
});

it('forgets the distances of a searched place together with it', () => {
  const melbourne = { latitude: -37.8, longitude: 145 };
  const far = [
    { id: 5, name: 'Bondi', latitude: -33.9, longitude: 151.3 },
    { id: 1, name: 'Albury', latitude: -36, longitude: 147 },
  ] as never;
  const searched = after(
    storeActions.getStoresSuccess(far),
    storeActions.sortStoresByDistance({ ...melbourne, version: 'AU' }),
    storeActions.setStoreSearchLocation(melbourne),
  );
  expect(searched.stores[0].distance).toBeGreaterThan(0);
  // The reducer removes distances only if a search location was set before, hence the third action
  // above.
  const { stores: cleared } = storeReducer(searched, storeActions.setStoreSearchLocation(null));
  expect(cleared.map(({ distance }) => distance)).toEqual([undefined, undefined]);
});

describe('order time slots', () => {
  // clockAhead is left out, so the reducer falls back to 0.
  const answer = storeActions.setStoreOrderTimeslotsAndOffsetSuccess({
    storeId: 12,
    orderTimes: [{ date: '2027-03-01', timeSlots: ['12:00'] }],
    orderOffset: [15],
    basketValue: 10,
    timeZoneInfo: { storeTimeZone: 'Australia/Sydney' },
    asapTime: 1000,
    timestamp: 0,
  });
  const listed = after(storeActions.getStoresSuccess(stores), answer);
  // The slots held belong to restaurant 12. The list is already loaded, so the choice takes effect
  // at once.
  const select = (storeId: number) => ({
    store: storeReducer(listed, storeActions.selectStoreById({ storeId })),
  });

  it('count for their own restaurant', () => {
    expect(orderTimeSlotsSelector(select(12)).storeOrderTimes).toHaveLength(1);
    expect(storeAsapTimeSelector(select(12)).getTime()).toBe(1000);
  });

  it('are unknown for any other', () => {
    expect(orderTimeSlotsSelector(select(5)).storeOrderTimes).toEqual([]);
    expect(asapTimeOf(orderTimeSlotsSelector(select(5)))).toBeNull();
    // The year of UNKNOWN_ASAP_TIME, which the selector returns in place of null.
    expect(storeAsapTimeSelector(select(5)).getFullYear()).toBe(2100);
  });
});
