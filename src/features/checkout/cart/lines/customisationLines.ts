import {
  checkIfSurroundedByModifiers,
  combineDuplicatedCartItems,
  getIdentifiersFromTags,
} from '@zor/common/domain/cart/cartLineSummaries';
import {
  addCustomisationPrefix,
  productCustomizationList,
} from '@zor/common/domain/product/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';

export interface CustomisationLine {
  kind: 'identifier' | 'modifier' | 'part';
  text: string;
  isValid: boolean;
  /** Keeps a part's title clear of the modifiers above it. */
  hasSpaceAbove?: boolean;
}

/** Marks a modifier that takes the place of another one. */
const SUBSTITUTE = 8;

const modifierLines = (line: CartItemModel) =>
  productCustomizationList.flatMap((list) =>
    (line[list] ?? []).map(({ name, isValid, modifierId }): CustomisationLine => ({
      kind: 'modifier',
      text: `${addCustomisationPrefix(list, modifierId === SUBSTITUTE)} ${name}`,
      isValid: isValid !== false,
    })),
  );

/** What was chosen for a cart line: its variant, its modifiers, then each part with its own. */
export function customisationLines(line: CartItemModel): CustomisationLine[] {
  const identifiers = getIdentifiersFromTags(line.tags, line.tagLookup);
  const lines = modifierLines(line);
  if (identifiers.length) {
    lines.unshift({ kind: 'identifier', text: identifiers.join(' '), isValid: true });
  }
  combineDuplicatedCartItems(line.parts ?? []).forEach(({ item, amount }, index, groups) => {
    const ownIdentifiers = getIdentifiersFromTags(item.tags, line.tagLookup);
    lines.push(
      {
        kind: 'part',
        text: amount > 1 ? `${amount} ${item.name}` : (item.name ?? ''),
        isValid: item.isValid !== false,
        hasSpaceAbove:
          lines.length > 0 &&
          checkIfSurroundedByModifiers(groups, item, ownIdentifiers, index, line.tagLookup),
      },
      ...modifierLines(item),
    );
  });
  return lines;
}
