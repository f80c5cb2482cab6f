/*
 * Tests the search against a real server started in this process, so requests and their mapping
 * run unmocked. Most tests call searchRestaurants directly; the one about clearing goes through a
 * full store, because the cancelling happens in the sagas. The last test makes the server drop
 * autocomplete requests and does not undo it, so tests that need places belong before it.
 */
import { buildServer } from '../../../../../server/src';
import { until } from '../../../../../test/localBackEnd';
import { allAnswered } from '../../../../../test/xmlHttpRequest';
import { storesMapper } from '../../domain/restaurant/restaurants';
import { getConfig, RuntimeConfig } from '../../platform/config';
import { createAppStore } from '../store/store';
import { getStores } from './api';
import { searchRestaurants } from './searchRestaurants';
import { storeActions, type StoreSearchRequest } from './slice';

const backEnd = buildServer();

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the configuration can be pointed at the server
  // only after it listens.
  const address = await backEnd.listen(0);
  RuntimeConfig.api.host = `${address}/prod`;
  Object.assign(getConfig(), { GOOGLE_PLACES_URL: address });
});
afterAll(() => backEnd.close());

const search = async (request: Partial<StoreSearchRequest>) =>
  searchRestaurants({
    searchText: 'Sydney',
    version: 'AU',
    apiKey: '',
    stores: storesMapper(await getStores()),
    ...request,
  });

it('finds restaurants and places', async () => {
  const { fuzzySearchResult, goolePlaceSearchResult } = await search({});
  expect(fuzzySearchResult[0].city).toBe('Sydney');
  expect(goolePlaceSearchResult[0].name).toBe('Sydney');
  expect(goolePlaceSearchResult[0].distance).toBeUndefined();
});

it('lists the nearest place first when the customer is located', async () => {
  const location = { latitude: -33.87, longitude: 151.2 };
  const { goolePlaceSearchResult } = await search({ searchText: 'N', location });
  const distances = goolePlaceSearchResult.map(({ distance }) => distance ?? 0);
  expect(distances.length).toBeGreaterThan(1);
  // Compares with a sorted copy, since sort would reorder the array under test itself.
  expect(distances).toEqual([...distances].sort((a, b) => a - b));
});

it('applies no place that was cleared before it was located', async () => {
  const { goolePlaceSearchResult } = await search({});
  const { dispatch, getState } = createAppStore();
  const { placeId } = goolePlaceSearchResult[0];
  const choose = () =>
    dispatch(storeActions.googlePlaceDetailSearch({ placeId, apiKey: '', version: 'AU' }));
  choose();
  // Dispatched while the lookup is still on its way.
  dispatch(storeActions.setStoreSearchLocation(null));
  // Gives a late answer the chance to arrive; without this wait the null below would prove
  // nothing.
  await allAnswered();
  expect(getState().store.storeSearchLocation).toBeNull();
  // The same choice without clearing does set a location, so the null above came from the clearing
  // and not from a failed lookup.
  choose();
  await until(() => !!getState().store.storeSearchLocation);
});

it('still finds places when the restaurants cannot be searched', async () => {
  // A null list makes the restaurant half reject.
  const { fuzzySearchResult, goolePlaceSearchResult } = await search({ stores: null as never });
  expect(fuzzySearchResult).toEqual([]);
  expect(goolePlaceSearchResult).not.toHaveLength(0);
});

it('still finds restaurants without the place service', async () => {
  backEnd.switches.addRule({ method: 'GET', path: 'autocomplete', drop: true });
  const { fuzzySearchResult, goolePlaceSearchResult } = await search({});
  expect(fuzzySearchResult).not.toHaveLength(0);
  expect(goolePlaceSearchResult).toEqual([]);
});
