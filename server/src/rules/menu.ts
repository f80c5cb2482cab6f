/*
 * Cuts the seeded menu of the chain down to what one restaurant sells, going by its tags and its
 * all-day setting. The opening hours are divided between breakfast and the other sections on the
 * way. The result is kept per restaurant id, both as an object and as JSON text. The menu id and
 * the picture address depend on the caller, so menuJson puts them into the text on each call
 * instead of storing them.
 */
import menuSeed from '../seed/menu.json';
import { hasTag, minutesOf, timeOf, type Period, type Restaurant } from './openingHours';

export interface Tag {
  tagId: number;
  type: string;
  value: string;
  tagDisplayOrder: number;
}

interface Modifier {
  id: number;
  name: string;
  price: number;
  productId?: number;
}

export interface Product {
  id: number;
  posPlu: string;
  name: string;
  price: number;
  tags: number[];
  defaultModifier?: number[];
}

export interface Lookups {
  tagLookup: Tag[];
  modifierLookup: Modifier[];
  modifierOverrideLookup: Modifier[];
}

interface PartSection extends Lookups {
  name: string;
  products: Product[];
}

export interface MultiPart {
  id: number;
  name: string;
  menuFlowId: number;
  multiPartSection: PartSection[];
}

export interface Category extends Lookups {
  id: number;
  name: string;
  tags: number[];
  products?: Product[];
  multiPart?: MultiPart[];
}

interface Menu {
  store: object;
  menu: { posMenuId: number };
  sections: {
    title: string;
    tradingHours: { dayOfWeek: string; enabled: boolean; timePeriods: Period[] }[];
    subSections: { title: string; categories: Category[] }[];
  }[];
  commonSections: { categories: Category[] }[];
}

/** What a restaurant sells, without the channel that it is sold by. */
export type StoreMenu = Omit<Menu, 'menu'>;

/**
 * Shared by all restaurants. The functions below copy what they change, because a write to this
 * object would show up in every menu built afterwards.
 */
export const baseMenu = menuSeed as unknown as Menu;
export const HOT_DRINK_TAG = 7;
const BREAKFAST = { openTime: '06:00', endTime: '10:30' };

/** The part of opening hours that lies between two times of day; none when they don't meet. */
function within(periods: Period[], from: string, to: string): Period[] {
  // Each period is clipped to the window and dropped if nothing is left. For the window 06:00 to
  // 10:30, a period of 05:00 to 22:00 becomes 06:00 to 10:30, while 11:00 to 22:00 becomes 11:00
  // to 10:30 and goes. Comparing the texts works because timeOf pads hours and minutes to two
  // digits.
  return periods
    .map(({ openTime, endTime }) => ({
      openTime: timeOf(Math.max(minutesOf(openTime), minutesOf(from))),
      endTime: timeOf(Math.min(minutesOf(endTime), minutesOf(to))),
    }))
    .filter(({ openTime, endTime }) => openTime < endTime);
}

/**
 * Where breakfast is served, a day open from 05:00 to 23:00 gives Breakfast 06:00 to 10:30 and
 * each other section 05:00 to 06:00 and 10:30 to 23:00. Without breakfast the hours stay whole.
 */
function menuHours(periods: Period[], title: string, servesBreakfast: boolean): Period[] {
  if (!servesBreakfast) return periods;
  if (title === 'Breakfast') return within(periods, BREAKFAST.openTime, BREAKFAST.endTime);
  return [
    ...within(periods, '00:00', BREAKFAST.openTime),
    ...within(periods, BREAKFAST.endTime, '23:59'),
  ];
}

/**
 * Filters the choices inside meals only; the category's own products pass through unchanged.
 * Copies are made at each level down to the product list, so the shared seed keeps its hot drinks.
 */
function withoutHotDrinks(category: Category): Category {
  return {
    ...category,
    multiPart: category.multiPart?.map((entry) => ({
      ...entry,
      multiPartSection: entry.multiPartSection.map((part) => ({
        ...part,
        products: part.products.filter((product) => !product.tags.includes(HOT_DRINK_TAG)),
      })),
    })),
  };
}

type Section = Menu['sections'][number];

/** The dishes of all menus in one, tab by tab. */
function mergedSection(sections: Section[]): Section {
  // A Map keeps a key at its first position when it is set again, so tabs stay in the order in
  // which they first appear.
  const tabs = new Map<string, Section['subSections'][number]>();
  for (const tab of sections.flatMap(({ subSections }) => subSections)) {
    const known = tabs.get(tab.title)?.categories ?? [];
    // A category already taken from an earlier section is not added twice: ids 1 and 2 followed by
    // 2 and 3 give 1, 2, 3.
    const added = tab.categories.filter(({ id }) => known.every((category) => category.id !== id));
    tabs.set(tab.title, { ...tab, categories: [...known, ...added] });
  }
  return { ...sections[0], title: 'All Day', subSections: [...tabs.values()] };
}

function sectionsOf(restaurant: Restaurant): Section[] {
  // The all-day setting comes before the tags, so such a restaurant gets the breakfast dishes even
  // without a Breakfast tag.
  if (restaurant.hasAllDayMenu) return [mergedSection(baseMenu.sections)];
  return hasTag(restaurant, 'Breakfast')
    ? baseMenu.sections
    : baseMenu.sections.filter((section) => section.title !== 'Breakfast');
}

/** What one restaurant sells, and when. */
function menuFor(restaurant: Restaurant): StoreMenu {
  // An all-day menu has a single section, which must keep the full opening hours and not lose the
  // breakfast window.
  const servesBreakfast = hasTag(restaurant, 'Breakfast') && !restaurant.hasAllDayMenu;
  const adapt = hasTag(restaurant, 'Coffee') ? (entry: Category) => entry : withoutHotDrinks;
  return {
    store: {
      storeId: restaurant.id,
      storeName: restaurant.name,
      timeZoneInfo: restaurant.timeZoneInfo,
    },
    sections: sectionsOf(restaurant).map((section) => ({
      ...section,
      tradingHours: restaurant.tradingHours.map(({ dayOfWeek, timePeriods }) => {
        // A day can be left without periods, for example Breakfast where the restaurant opens at
        // 11:00. It stays in the list, marked as not enabled.
        const periods = menuHours(timePeriods, section.title, servesBreakfast);
        return {
          dayOfWeek: dayOfWeek.toLowerCase(),
          enabled: periods.length > 0,
          timePeriods: periods,
        };
      }),
      subSections: section.subSections
        .filter((tab) => hasTag(restaurant, 'Coffee') || tab.title !== 'Hot Drinks')
        .map((tab) => ({ ...tab, categories: tab.categories.map(adapt) })),
    })),
    commonSections: baseMenu.commonSections.map((section) => ({
      ...section,
      categories: section.categories.map(adapt),
    })),
  };
}

/**
 * Keyed by restaurant id alone, so nothing that varies per request may go into an entry. Callers
 * of menuOf share the stored object and must not change it.
 */
const cache = new Map<number, { menu: StoreMenu; json: string }>();

// Menus never change while the server runs, so each restaurant's is put together once.
function prepared(restaurant: Restaurant) {
  let entry = cache.get(restaurant.id);
  if (!entry) {
    const menu = menuFor(restaurant);
    entry = { menu, json: JSON.stringify(menu) };
    cache.set(restaurant.id, entry);
  }
  return entry;
}

export const menuOf = (restaurant: Restaurant): StoreMenu => prepared(restaurant).menu;

/** The whole menu answer as JSON text, its pictures at the given address. */
export function menuJson(restaurant: Restaurant, channel: number, address: string): string {
  // The ids of two restaurants stay apart only while the channel is a single digit.
  const posMenuId = restaurant.id * 10 + channel;
  // Dropping the first brace of the stored text lets its fields follow the menu field in one
  // object, which saves building the JSON anew. The quote in the search text limits the
  // replacement to strings that begin with the picture path.
  return `{"menu":{"posMenuId":${posMenuId}},${prepared(restaurant)
    .json.slice(1)
    .replaceAll('"/images/', `"${address}/images/`)}`;
}
