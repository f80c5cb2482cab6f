const PRODUCTS = 500;
const RESTAURANTS = 400;

interface Category {
  products?: unknown[];
}
interface Menu {
  sections: { subSections: { categories: Category[] }[] }[];
}

/** Every copy has a long name, of 40 to 60 letters. */
const longName = (name: string, copy: number) =>
  copy === 0
    ? name
    : `${name} with slow cooked beef, smoky chipotle salsa and guacamole`.slice(
        0,
        40 + ((copy * 7 + name.length) % 21),
      );

const idKey = /^(id|productId|\w+(Modifier|Filling))$/;

const copyOf = (category: Category, copy: number): Category => {
  const shift = (id: number) => id + copy * 100_000;
  return JSON.parse(JSON.stringify(category), (key, value) => {
    if (key === 'name' && typeof value === 'string') return longName(value, copy);
    if (!idKey.test(key)) return value;
    return Array.isArray(value) ? value.map(shift) : shift(value);
  });
};

const copiesFor = (size: number, sample: number) =>
  Array.from({ length: Math.ceil(size / sample) }, (_, copy) => copy);

/** The sample menu with each category often enough for that of a real chain. */
export function largeMenu(menu: Menu): Menu {
  const parts = menu.sections.flatMap(({ subSections }) => subSections);
  const products = parts.flatMap(({ categories }) => categories.flatMap((each) => each.products));
  const copies = copiesFor(PRODUCTS, products.length);
  for (const part of parts) {
    part.categories = copies.flatMap((copy) =>
      part.categories.map((category) => copyOf(category, copy)),
    );
  }
  return menu;
}

/** The sample restaurants, each often enough. */
export const manyRestaurants = (restaurants: { id: number; name: string }[]) =>
  copiesFor(RESTAURANTS, restaurants.length)
    .flatMap((copy) =>
      restaurants.map((restaurant) => ({
        ...restaurant,
        id: restaurant.id + copy * 1000,
        name: copy === 0 ? restaurant.name : `${restaurant.name} ${copy + 1}`,
      })),
    )
    .slice(0, RESTAURANTS);
