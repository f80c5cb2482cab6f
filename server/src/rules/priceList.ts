import { DateTime } from 'luxon';
import {
  baseMenu,
  HOT_DRINK_TAG,
  menuOf,
  type Lookups,
  type MultiPart,
  type Product,
  type StoreMenu,
} from './menu';
import { zoneOf, type Restaurant } from './openingHours';

/** A product with all that its price and its description depend on. */
export interface Sellable extends Lookups {
  product: Product;
  category: string;
  isHotDrink: boolean;
}

export interface PriceList {
  products: Map<number, Sellable>;
  multiParts: Map<number, { entry: MultiPart; category: string; parts: Map<number, Sellable> }>;
}

const sellables = (products: Product[], lookups: Lookups, category: string, isHot = false) =>
  products.map((product): [number, Sellable] => [
    product.id,
    {
      product,
      category,
      isHotDrink: isHot || product.tags.includes(HOT_DRINK_TAG),
      tagLookup: lookups.tagLookup,
      modifierLookup: lookups.modifierLookup,
      modifierOverrideLookup: lookups.modifierOverrideLookup,
    },
  ]);

function priceListOf(menu: StoreMenu, sections = menu.sections): PriceList {
  const categories = [
    ...sections.flatMap((section) => section.subSections.flatMap((tab) => tab.categories)),
    ...menu.commonSections.flatMap((section) => section.categories),
  ];
  return {
    products: new Map(
      categories.flatMap((category) =>
        sellables(
          category.products ?? [],
          category,
          category.name,
          category.tags.includes(HOT_DRINK_TAG),
        ),
      ),
    ),
    multiParts: new Map(
      categories.flatMap((category) =>
        (category.multiPart ?? []).map((entry) => [
          entry.id,
          {
            entry,
            category: category.name,
            parts: new Map(
              entry.multiPartSection.flatMap((part) => sellables(part.products, part, part.name)),
            ),
          },
        ]),
      ),
    ),
  };
}

/** What the chain sells anywhere: names what a restaurant does not sell. */
export const allMenus = priceListOf(baseMenu);

/** The menus sold at that time; all of them while none is, as the app shows them then. */
function sectionsAt({ sections }: StoreMenu, time: DateTime) {
  const day = time.setLocale('en').weekdayLong?.toLowerCase();
  const clock = time.toFormat('HH:mm');
  const inForce = sections.filter(({ tradingHours }) =>
    tradingHours
      .find(({ dayOfWeek }) => dayOfWeek === day)
      ?.timePeriods.some(({ openTime, endTime }) => openTime <= clock && clock <= endTime),
  );
  return inForce.length > 0 ? inForce : sections;
}

const cache = new Map<string, PriceList>();

/** What can be ordered for that time, or at any time, with its prices. */
export function priceList(restaurant: Restaurant, time?: string): PriceList {
  const menu = menuOf(restaurant);
  const sections = time
    ? sectionsAt(menu, DateTime.fromISO(time, { zone: zoneOf(restaurant) }))
    : menu.sections;
  const key = [restaurant.id, ...sections.map(({ title }) => title)].join();
  const known = cache.get(key) ?? priceListOf(menu, sections);
  cache.set(key, known);
  return known;
}
