/*
 * Looks up menu nodes by fixed ids, fills their sections with chosen products and passes both to
 * the cart builders. The result maps a descriptive key to one cart line, so the menu passed in
 * must contain these ids in the expected sections.
 */
import { getBundleCartItem, getTacoCartItem } from '@zor/common/domain/cart/bundleAndTacoItems';
import { createCartItem, getCartItem } from '@zor/common/domain/cart/cartItemBuilders';
import { findMenuNode } from '@zor/common/domain/menu/menuNode';
import type { CartItemModel, CartItemParts } from '@zor/common/domain/types/cart';
import type { MenuCategory, MenuStructure, MultiPart } from '@zor/common/domain/types/menu';

/**
 * The cast is not checked at run time, so an id of another kind of node still compiles.
 */
export const categoryOf = (menu: MenuStructure, id: number) =>
  findMenuNode(menu, id) as MenuCategory;

const multiPartOf = (menu: MenuStructure, id: number) => findMenuNode(menu, id) as MultiPart;

/** One chosen product for each section of a meal, bundle or taco, with the ids removed from it. */
const partsOf = (multiPart: MultiPart, choices: [productId: number, removals?: number[]][]) =>
  Object.fromEntries(
    choices.map(([productId, removals], index) => {
      // Choices pair with sections by position: the first choice must belong to section 0, the
      // second to section 1.
      const section = multiPart.multiPartSection[index];
      const container = [section, ...(section.categories ?? [])].find((holder) =>
        holder.products?.some(({ id }) => id === productId),
      );
      // A product may sit directly in the section or in one of its categories, and the section is
      // tried first. The assertion only quiets the compiler when neither holds it.
      return [index, createCartItem(container!, productId, 1, true, removals)];
    }),
  ) as CartItemParts;

/** One cart line of every kind of product on the sample menu. */
export const sampleCart = (menu: MenuStructure) => {
  // Product 4001 fills section 0 with id 525 removed, and 4004 fills section 1 unchanged. The
  // customised and tacos lines below share this meal and the resulting parts object.
  const meal = multiPartOf(menu, 2301);
  const mealParts = partsOf(meal, [[4001, [525]], [4004]]);
  const bundle = multiPartOf(menu, 2231);
  const tacos = categoryOf(menu, 2202);
  const kidsMeal = categoryOf(menu, 2221);
  const kidsChoice = kidsMeal.multiPart![0];

  // The keys here become the keys of the result and its type, so a new kind needs only a new entry
  // holding an array.
  const lines = {
    customised: getCartItem(
      {
        Filling: ['Chicken'],
        Size: ['Large'],
        extras: [501, 505],
        extraFilling: [602, 601],
        removeIngredient: [521],
      },
      categoryOf(menu, 2002),
      1,
      meal,
      {},
      {},
      2,
      mealParts,
    ),
    hotDrink: getCartItem(
      {
        Size: ['Regular'],
        Milk: [703],
        Syrup: [712],
        extras: [720],
        removeIngredient: [721],
      },
      categoryOf(menu, 1701),
      2,
    ),
    oneChoice: [createCartItem(categoryOf(menu, 2431), 2431, 1, false)],
    plain: [createCartItem({ products: [categoryOf(menu, 2504) as never] }, 2504, 2, true)],
    kidsMeal: getCartItem(
      { Filling: ['Beef'], 'Spice Level': ['Mild'], extras: [502] },
      kidsMeal,
      2,
      kidsChoice,
      {},
      {},
      2,
      partsOf(kidsChoice, [[4099], [4102]]),
    ),
    bundle: getBundleCartItem(partsOf(bundle, [[4109, [522]], [4112], [4114]]), 3, bundle, 1),
    tacos: getTacoCartItem(
      partsOf(tacos.multiPart![1], [[4038, [521]], [4048]]),
      2,
      tacos.multiPart![1],
      1,
      tacos.templateId,
      meal,
      {},
      {},
      mealParts,
      2,
    ),
  };
  // Keeps the first item of each array. An undefined line throws here, while an empty array would
  // yield undefined despite the declared type.
  return Object.fromEntries(
    Object.entries(lines).map(([kind, line]) => [kind, line![0]]),
  ) as Record<keyof typeof lines, CartItemModel>;
};
