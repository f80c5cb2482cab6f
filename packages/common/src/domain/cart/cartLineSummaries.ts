import { findMenuNode, findMenuPart } from '../menu/menuNode';
import { productCustomizationList, TagType } from '../product/constants';
import type { CartItemModel } from '../types/cart';
import type { MenuStructure, TagLookupEntry } from '../types/menu';

export const identifierTypes: string[] = [
  TagType.SpiceLevel,
  TagType.Size,
  TagType.ProductQuantity,
  TagType.Filling,
  TagType.TacoType,
  TagType.ChurrosFillings,
];

/** The choices that tell a product from its variants, such as "Large" and "Chicken". */
export const getIdentifiersFromTags = (
  tagIds: number[] | undefined,
  tagLookup: TagLookupEntry[] | undefined,
  addName = false,
  name = '',
): string[] => {
  const values = (tagIds ?? []).flatMap(
    (id) =>
      tagLookup?.find(({ tagId, type }) => tagId === id && identifierTypes.includes(type))?.value ??
      [],
  );
  return addName ? [...values, name] : values;
};

export const getModifiersAmount = (line: CartItemModel) =>
  productCustomizationList.reduce((total, list) => total + (line[list]?.length ?? 0), 0);

export const itemWithModis = (line: CartItemModel) =>
  [line.defaultModifier, line.removeModifier, line.addModifier, line.extraModifier].some(
    (list) => !!list?.length,
  );

export const hasEqualModifiers = (a: CartItemModel, b: CartItemModel) =>
  productCustomizationList.every((list) => {
    const [first, second] = [a[list], b[list]];
    return !first || !second || JSON.stringify(first) === JSON.stringify(second);
  });

export interface CombinedCartItem {
  item: CartItemModel;
  amount: number;
}

/** Equal parts as one entry with their number; each part is compared with the first of its kind. */
export const combineDuplicatedCartItems = (parts: CartItemModel[]): CombinedCartItem[] => {
  const combined: CombinedCartItem[] = [];
  for (const part of parts) {
    const first = part.posPlu ? parts.find(({ posPlu }) => posPlu === part.posPlu) : undefined;
    const entry = combined.find(({ item }) => item.posPlu === part.posPlu);
    if (entry && first && first !== part && hasEqualModifiers(part, first)) {
      entry.amount += 1;
      entry.item = part;
    } else {
      combined.push({ item: part, amount: 1 });
    }
  }
  return combined;
};

/** Whether a part's title stands next to lines of modifiers, its own or those of the part above. */
export const checkIfSurroundedByModifiers = (
  combined: CombinedCartItem[],
  part: CartItemModel,
  identifiers: string[],
  index: number,
  tagLookup?: TagLookupEntry[],
) => {
  const previous = combined[index - 1]?.item;
  return (
    itemWithModis(part) ||
    identifiers.length > 0 ||
    (!!previous &&
      (itemWithModis(previous) || getIdentifiersFromTags(previous.tags, tagLookup).length > 0))
  );
};

/** The same choices for lines without tags of their own: they are looked up on the menu. */
export const findIdentifiersWithMenu = (
  line: CartItemModel,
  menu: MenuStructure | undefined,
  addName: boolean,
  parent?: CartItemModel,
): string[] => {
  const node = findMenuNode(menu, (parent ?? line).productId);
  if (!node) return [];
  if (parent) {
    const part = findMenuPart(node, line.productId);
    return part
      ? getIdentifiersFromTags(part.product.tags, part.tagLookup, addName && !!part.name, part.name)
      : [];
  }
  const product = node.products?.find(({ id }) => id === line.productId);
  return product
    ? getIdentifiersFromTags(product.tags, node.tagLookup, addName, node.name)
    : sizesOf(node.tags, node.tagLookup);
};

const sizesOf = (tagIds: number[] = [], tagLookup: TagLookupEntry[] = []) =>
  tagIds.flatMap(
    (id) => tagLookup.find(({ tagId, type }) => tagId === id && type === TagType.Size)?.value ?? [],
  );
