/*
 * Checks the rules for bundle parts on small made-up sections: which step a tap leads to, how
 * offerOf splits groups from products, and how removals are toggled and described. The builders
 * derive names, prices and product ids from one number, so an expected id can be traced back to
 * its group.
 */
import { offerOf } from '@zor/common/domain/product/partOffer';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuCategory, MenuProduct, MultiPartSection } from '@zor/common/domain/types/menu';

import { describeChoice, nextStep, toggleRemoval } from './bundleParts';

const product = (id: number): MenuProduct => ({ id, name: `Product ${id}`, price: id });
/**
 * Group 2 holds products 21 and 22, which is why an item with product 22 leads back to the bowl.
 */
const group = (id: number, templateId: string): MenuCategory => ({
  id,
  name: `Group ${id}`,
  templateId,
  products: [product(10 * id + 1), product(10 * id + 2)],
});
const part = (products: MenuProduct[], categories: MenuCategory[] = []): MultiPartSection => ({
  name: 'Part',
  products,
  categories,
});
/**
 * Only productId is filled in, so a name in a description has to come from the section's product.
 */
const item = (productId: number) => ({ productId }) as CartItemModel;

const burrito = group(1, 'FF-Burrito');
const bowl = group(2, 'FF-Bowl');
const water = product(5);

it.each<[string, MultiPartSection, CartItemModel | undefined, unknown]>([
  ['takes the only product', part([water]), undefined, { take: water }],
  ['customises the only group', part([], [burrito]), undefined, { customise: burrito }],
  ['lists several choices', part([water], [burrito]), undefined, 'list'],
  ['opens what was chosen', part([water], [burrito, bowl]), item(22), { customise: bowl }],
  ['lists again for a chosen product', part([water]), item(5), 'list'],
])('%s', (_, section, chosen, step) => {
  expect(nextStep(section, chosen)).toEqual(step);
});

// Group 3 is dissolved into its products 31 and 32, which come before the section's own product 5.
it('offers the products of a group that has nothing to customise, not the group', () => {
  const { categories, products } = offerOf(part([water], [group(3, 'Drinks-Template'), burrito]));
  expect(categories).toEqual([burrito]);
  expect(products.map(({ id }) => id)).toEqual([31, 32, 5]);
});

it('names what is left out of a product, until it is put back', () => {
  const ice = { id: 9, name: 'Ice', price: 0 };
  const without = toggleRemoval(item(5), ice);
  expect(describeChoice(part([water]), without)).toMatchObject({
    name: 'Product 5',
    removeText: 'No Ice.',
  });
  // The second toggle leaves an empty list, not a missing one.
  expect(toggleRemoval(without, ice).removeModifier).toEqual([]);
});
