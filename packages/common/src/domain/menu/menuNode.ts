import type {
  MenuCategory,
  MenuProduct,
  MenuStructure,
  MultiPart,
  ProductContainer,
} from '../types/menu';
import { jsonPathAccessor } from './menuContent';

/** A category, a lifted product or a multi-part: whatever `categoryLookup` can lead to. */
export type MenuNode = Partial<MenuCategory & MenuProduct & MultiPart>;

export const findMenuNode = (
  menu: MenuStructure | null | undefined,
  id: number,
): MenuNode | undefined => {
  if (!menu || !Object.hasOwn(menu.categoryLookup, id)) return undefined;
  return jsonPathAccessor(menu.categoryLookup[id].split('/'), menu) as MenuNode | undefined;
};

/** The product of a part, with what its tag and modifier ids refer to. */
export interface MenuPart extends Omit<ProductContainer, 'products'> {
  product: MenuProduct;
}

/** Parts of bundles and meals: a section can hold categories beside products of its own. */
const partsOfSections = ({ multiPartSection = [], tagLookup }: MenuNode): MenuPart[] =>
  multiPartSection.flatMap((section) => [
    ...(section.categories ?? []).flatMap((category) =>
      (category.products ?? []).map((product) => ({ ...category, product })),
    ),
    ...section.products.map((product) => ({ ...section, product, name: product.name, tagLookup })),
  ]);

/** Parts of tacos, and of kids meals besides their main product. */
const partsOfChoices = ({ multiPart = [], tagLookup }: MenuNode): MenuPart[] =>
  multiPart
    .flatMap(({ multiPartSection }) => multiPartSection)
    .flatMap((section) =>
      section.products.map((product) => ({
        ...section,
        product,
        ...(multiPart.length === 1 && { name: product.name, tagLookup }),
      })),
    );

/** Finds a part of a bundle, taco or meal through the menu node of the whole. */
export const findMenuPart = (parent: MenuNode, partId: number): MenuPart | undefined => {
  if (parent.multiPartSection?.length) return lastWithId(partsOfSections(parent), partId);
  const main = parent.products?.find(({ id }) => id === partId);
  return main
    ? { ...parent, product: main, name: undefined }
    : lastWithId(partsOfChoices(parent), partId);
};

const lastWithId = (parts: MenuPart[], partId: number) =>
  parts.filter(({ product }) => product.id === partId).at(-1);
