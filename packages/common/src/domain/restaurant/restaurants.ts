import { locales } from '../region';
import type { ServerStoreRecord, StoreRecord, StoreTag } from '../types/restaurant';
import { DEFAULT_STATE_ORDER_AU, StoreTagLabel } from './constants';
import { openStatusOf } from './openingHours';

const toRecord = (store: ServerStoreRecord): StoreRecord => ({
  id: store.id,
  name: store.name,
  address1: store.address1,
  address2: store.address2,
  city: store.city,
  postCode: store.postCode,
  state: store.state,
  longitude: store.longitude?.toString(),
  latitude: store.latitude?.toString(),
  tradingHours: (store.tradingHours ?? []).map((day) => ({
    ...day,
    timePeriods: day.timePeriods ?? [],
  })),
  phone: store.phone,
  fax: store.fax,
  email: store.email,
  trafficVolume: store.trafficVolume,
  disableStoreOrder: store.disableStoreOrder,
  formattedStoreName: store.formattedStoreName,
  tags: (store.tags ?? []).flatMap(({ tag }) => (tag ? { tag: tag.toLowerCase() } : [])),
  timeZoneInfo: store.timeZoneInfo,
  surcharges: store.surcharges,
});

export const storesMapper = (answer: readonly ServerStoreRecord[]) => answer.map(toRecord);

export const getStoreById = (id: number | null | undefined, stores: readonly StoreRecord[]) =>
  stores.find((store) => store.id === id);

export const checkIfStoreHasTag = (tag: string, tags?: readonly StoreTag[]) =>
  !!tags?.some((entry) => entry.tag === tag);

/** The finder's filter chips: five fixed ones, then whatever else the restaurants offer. */
export const getStoreTags = (stores: readonly StoreRecord[]): StoreTag[] => {
  const tags = new Set<string>([
    StoreTagLabel.OPEN_NOW,
    StoreTagLabel.DRIVE_THRU,
    StoreTagLabel.BREAKFAST,
    StoreTagLabel.COFFEE,
    StoreTagLabel.LIQUOR,
    ...stores.flatMap((store) => store.tags.map(({ tag }) => tag)),
  ]);
  return [...tags].map((tag) => ({ tag }));
};

/** The restaurants that meet every selected tag. */
export const filterStoreByTags = (selected: readonly string[], stores: StoreRecord[]) => {
  if (selected.length === 0) return stores;
  const meets = (store: StoreRecord, tag: string) =>
    tag === StoreTagLabel.OPEN_NOW
      ? openStatusOf(store).isOpen
      : checkIfStoreHasTag(tag, store.tags);
  return stores.filter((store) => selected.every((tag) => meets(store, tag)));
};

export const groupByState = (stores: readonly StoreRecord[]) => {
  // Without a prototype: the keys come from the server.
  const groups: Record<string, StoreRecord[]> = Object.create(null);
  for (const store of stores) (groups[store.state] ??= []).push(store);
  return groups;
};

/** Sorts in place. */
export const sortStringByAlphabetically = (texts: string[]) => texts.sort();

/** With a location the nearest restaurant's state leads; `stores` then lists the nearest first. */
export const sortStates = (
  hasLocation: unknown,
  region: string,
  states: readonly string[],
  stores: readonly StoreRecord[],
) => {
  if (!hasLocation && region === locales.AU) {
    const place = (state: string) => DEFAULT_STATE_ORDER_AU.indexOf(state);
    return [...states].sort((a, b) => place(a) - place(b));
  }
  const sorted = sortStringByAlphabetically([...states]);
  if (!hasLocation || stores.length === 0) return sorted;
  const nearest = stores[0].state;
  return [nearest, ...sorted.filter((state) => state !== nearest)];
};
