import {
  combineDuplicatedCartItems,
  findIdentifiersWithMenu,
} from '@zor/common/domain/cart/cartLineSummaries';
import { productCustomizationList } from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuStructure } from '@zor/common/domain/types/menu';

interface FavouriteLine {
  text: string;
  /** Parts are counted on their own, so that a long list of extras does not hide them. */
  position: number;
  isPart: boolean;
}

const placed = (texts: string[], isPart: boolean): FavouriteLine[] =>
  texts.map((text, position) => ({ text, position, isPart }));

/** What a favourite consists of: its variant, its modifiers, then its parts. */
export function favouriteLines(line: CartItemModel, menu?: MenuStructure): FavouriteLine[] {
  if (!menu) return [];
  const variant = findIdentifiersWithMenu(line, menu, false).join(' ');
  const modifiers = productCustomizationList.flatMap((list) =>
    (line[list] ?? []).map(({ name }) => `${list === 'removeModifier' ? 'No' : 'Add'} ${name}`),
  );
  const parts = combineDuplicatedCartItems(line.parts ?? []).map(({ item, amount }) => {
    const name = findIdentifiersWithMenu(item, menu, true, line).join(' ') || item.name;
    return `${amount} x ${name}`;
  });
  return [...placed(variant ? [variant, ...modifiers] : modifiers, false), ...placed(parts, true)];
}
