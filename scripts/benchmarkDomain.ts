/*
 * Times three pieces of the ordering logic against limits in milliseconds: converting a large
 * menu, changing one choice of a burrito, and mapping a basket back. The sample menu is first
 * enlarged to 12 sections. Its converted form then feeds the other two measurements, so the order
 * of the steps matters. A median at or over its limit makes the process end with a failure code.
 */
import { getCartItem } from '@zor/common/domain/cart/cartItemBuilders';
import { calculateItemUnitPrice } from '@zor/common/domain/cart/prices';
import { getSelectedProduct } from '@zor/common/domain/product/selectedProduct';
import { ConvertMenuStructure } from '@zor/common/domain/menu/convertMenu';
import { findMenuNode } from '@zor/common/domain/menu/menuNode';
import { basketMapper } from '@zor/common/domain/order/basketMapper';
import { generateOptionsData } from '@zor/common/domain/product/optionSections';
import { validateCustomSelection } from '@zor/common/domain/product/sectionValidity';
import type { MenuCategory, MenuResponse, MenuSection } from '@zor/common/domain/types/menu';
import { sampleMenu } from '../test/sampleMenu';

/**
 * Matches the keys that hold ids, such as id and addModifier, but not names or prices.
 */
const idKey = /^(id|productId|\w+(Modifier|Filling))$/;

/** The section again, with ids of its own. */
const copyOf = (section: MenuSection, copy: number): MenuSection => {
  // Copy 0 keeps the sample's ids; in copy 3 an id of 2001 becomes 302001. Ids below 100,000
  // therefore can't collide between copies.
  const shift = (id: number) => id + copy * 100_000;
  return JSON.parse(JSON.stringify(section), (key, value) => {
    // The reviver sees an array's elements before the array, under keys such as "0". Those don't
    // match, so a list of ids is shifted once, when its own key comes up.
    if (!idKey.test(key)) return value;
    return Array.isArray(value) ? value.map(shift) : shift(value);
  });
};

function largeMenu(): MenuResponse {
  const sample = sampleMenu();
  const [breakfast, lunch] = sample.sections ?? [];
  // Positions 3, 7 and 11 are breakfast, the other nine lunch. Position 0 is lunch with its ids
  // unchanged, which the lookup of 2001 below relies on.
  const sections = Array.from({ length: 12 }, (_, i) => copyOf(i % 4 === 3 ? breakfast : lunch, i));
  return { ...sample, sections };
}

function measure(name: string, limit: number, runs: number, task: () => unknown) {
  const times = Array.from({ length: runs }, () => {
    const start = performance.now();
    task();
    return performance.now() - start;
  });
  // Sorts a copy, so that times[0] is still the first run, which is reported apart because the
  // engine hasn't warmed up yet. With 50 runs this takes index 25, the upper of the two middle
  // values.
  const median = [...times].sort((a, b) => a - b)[Math.floor(runs / 2)];
  const [first, usual] = [times[0], median].map((time) => `${time.toFixed(3)} ms`);
  console.log(
    `${median < limit ? '✓' : '✗'} ${name}: ${usual} (first ${first}, limit ${limit} ms)`,
  );
  // Sets the code without exiting, so the measurements after it still run.
  if (median >= limit) process.exitCode = 1;
}

const answer = largeMenu();
const productCount = (answer.sections ?? [])
  .flatMap(({ subSections }) => subSections)
  .flatMap(({ categories = [] }) => categories)
  .flatMap(({ products = [] }) => products).length;
measure(`convert ${productCount} products in 12 sections`, 30, 50, () =>
  ConvertMenuStructure(answer),
);

const menu = ConvertMenuStructure(answer);
const burritos = findMenuNode(menu, 2001) as MenuCategory;
const [offer] = menu.commonSections;
const meal = offer.categories[0].multiPart?.[0];
/**
 * Takes the modifiers of the first product; without any, the choices below are empty lists.
 */
const [{ addModifier = [], removeModifier = [] }] = burritos.products ?? [];

let change = 0;
measure('change one choice of a burrito with a meal', 1, 1000, () => {
  // The size alternates between Regular and Large, so no run repeats the choice of the one before.
  const selection = {
    Filling: ['Chicken'],
    Size: [change++ % 2 ? 'Large' : 'Regular'],
    extras: addModifier,
    removeIngredient: removeModifier,
  };
  const product = getSelectedProduct(selection, burritos);
  const sections = generateOptionsData(burritos, 'AU', product, offer, meal, selection, meal?.id);
  const lines = getCartItem(selection, burritos, 1);
  // Stops the benchmark where the choices match nothing, as the time would then tell little about
  // real work.
  if (!product || !lines) throw new Error('The choices name no product');
  calculateItemUnitPrice(lines, 0);
  for (const { id, isRequired } of sections) {
    validateCustomSelection({
      id,
      isRequired,
      customizeOptions: selection,
      mealCustomizeOptions: {},
    });
  }
});

const modifiers = burritos.modifierLookup ?? [];
/**
 * Goes round the products until there are 30 lines. Each carries all of the burritos' modifiers
 * and two parts, so the mapper has nested items to look up as well.
 */
const basket = Array.from({ length: 30 }, (_, i) => {
  const { id, name, price, tags } = burritos.products![i % burritos.products!.length];
  const line = { id, name, price, tags, quantity: 1, category: burritos.name };
  return { ...line, addModifiers: modifiers, parts: [line, line] };
});
measure('map a basket of 30 lines back', 3, 200, () =>
  basketMapper(basket, menu, burritos.tagLookup),
);
