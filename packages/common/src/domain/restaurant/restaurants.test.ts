import seed from '../../../../../server/src/seed/restaurants.json';
import type { ServerStoreRecord } from '../types/restaurant';
import { getLocaleDistance, sortByDistance } from './distances';
import { storeFuzzySearch } from './fuzzySearch';
import { getAddress, getInitialCoordinates, StoreSearchResult, updateCenter } from './places';
import {
  filterStoreByTags,
  getStoreTags,
  groupByState,
  sortStates,
  storesMapper,
} from './restaurants';

const [, sample] = seed.AU as ServerStoreRecord[];
const stores = (...changes: Partial<ServerStoreRecord>[]) =>
  storesMapper(changes.map((change, index) => ({ ...sample, id: index, ...change })));
const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);
const tagged = (...tags: string[]) => ({ tags: tags.map((tag) => ({ tag })) });

it('maps a record of the back end', () => {
  const [full, bare] = stores(
    { ...tagged('Drive Thru'), latitude: -33.8688 },
    { tags: undefined, tradingHours: undefined, latitude: 0, longitude: undefined },
  );
  expect(full).toMatchObject({ latitude: '-33.8688', tags: [{ tag: 'drive thru' }] });
  expect(bare).toMatchObject({ latitude: '0', longitude: undefined, tags: [], tradingHours: [] });
});

it('offers the fixed filters first, then the tags of the restaurants', () => {
  const tags = getStoreTags(stores(tagged('Coffee', 'Table Service'), tagged('Pickup', 'Coffee')));
  expect(tags.map(({ tag }) => tag).join()).toBe(
    'open now,drive thru,breakfast,coffee,liquor,table service,pickup',
  );
});

it('filters by every selected tag, "open now" by the clock of the restaurant', () => {
  // Midday in Sydney, the evening before in Los Angeles.
  jest.useFakeTimers({ now: new Date('2024-05-06T05:30:00Z') });
  const list = stores(
    tagged('Coffee'),
    { ...tagged('Coffee'), timeZoneInfo: { storeTimeZone: 'America/Los_Angeles' } },
    tagged('Pickup'),
  );
  expect(idsOf(filterStoreByTags(['open now', 'coffee'], list))).toEqual([0]);
  expect(filterStoreByTags([], list)).toBe(list);
  jest.useRealTimers();
});

it('groups by whatever state text the back end sends', () => {
  const groups = groupByState(stores({ state: 'VIC' }, { state: 'constructor' }, { state: 'VIC' }));
  expect(Object.keys(groups)).toEqual(['VIC', 'constructor']);
  expect(idsOf(groups.VIC)).toEqual([0, 2]);
});

it.each([
  [null, 'AU', ['VIC', 'NSW', 'XYZ', 'WA'], 'XYZ,NSW,VIC,WA'],
  [null, 'US', ['TX', 'CA', 'NY'], 'CA,NY,TX'],
  [{}, 'AU', ['QLD', 'NSW', 'VIC'], 'VIC,NSW,QLD'],
])('orders the states (%j, %s)', (location, region, states, order) =>
  expect(sortStates(location, region, Object.freeze(states), stores({ state: 'VIC' })).join()).toBe(
    order,
  ),
);

describe('search', () => {
  const other = { name: 'Elsewhere', formattedStoreName: 'Elsewhere', postCode: '', city: '' };
  const list = stores({ ...other, city: 'Sydney' }, { ...other, city: 'North Sydney' });

  it.each([
    ['sydney', [0]],
    ['Sydny', [0]],
    ['sy', []],
    ['', []],
    ['sydney and a query of more than thirty-two characters', []],
  ])('%s finds %j', (query, ids) => expect(idsOf(storeFuzzySearch(query, list))).toEqual(ids));

  it('gives five results at most', () =>
    expect(storeFuzzySearch('sydney', Array(9).fill(list[0]))).toHaveLength(5));
});

describe('distances', () => {
  it.each([
    [999.94, 'AU', false, '999.9 m away'],
    [999.96, 'AU', false, '1000.0 m away'],
    [1000, 'AU', false, '1.0 km away'],
    [16093.44, 'US', true, '10.0 mi'],
  ])('%d metres in %s', (metres, region, short, text) =>
    expect(getLocaleDistance(metres, region, short)).toBe(text),
  );

  it('lists the nearest first and places without coordinates last', () => {
    const list = stores(
      { latitude: undefined },
      { latitude: -37.8136, longitude: 144.9631 },
      { latitude: -33.87, longitude: 151.21 },
    );
    const sorted = sortByDistance(list, { latitude: -33.8688, longitude: 151.2093 }, 'AU');
    expect(idsOf(sorted)).toEqual([2, 1, 0]);
    expect(sorted.map((store) => store.distanceTextShort)).toEqual([
      '148.3 m',
      '713.4 km',
      undefined,
    ]);
    expect(sortByDistance(list, undefined, 'AU')).toBe(list);
  });
});

describe('the map', () => {
  it('opens on the country, the customer, or what was searched', () => {
    const point = [-33, 151] as const;
    expect(getInitialCoordinates('US', false)).toMatchObject({ lat: 35.8, long: -95.55, zoom: 4 });
    expect(getInitialCoordinates('AU', false, point)).toMatchObject({ lat: -24.15, zoom: 4.5 });
    expect(getInitialCoordinates('AU', true, point)).toMatchObject({ lat: -33, zoom: 15 });
    expect(getInitialCoordinates('AU', true, point, StoreSearchResult.REGION).zoom).toBe(10);
    expect(updateCenter('AU', false, point, ['-34.5', '150.5'])).toMatchObject({
      lat: -34.5,
      long: 150.5,
      latDelta: 0.05,
    });
  });

  it.each([
    [{ address1: '12 George St.', address2: '', state: 'NSW' }, '12 George St, NSW'],
    [{ address1: 'Shop 1', address2: 'Level 2' }, 'Shop 1, Level 2'],
    [{ address1: 'Shop 1 , ,', state: 'QLD' }, 'Shop 1, QLD'],
  ])('writes an address', (store, line) => expect(getAddress(store)).toBe(line));
});
