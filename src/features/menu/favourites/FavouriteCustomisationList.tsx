import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { MenuStructure } from '@zor/common/domain/types/menu';
import { FoldControl } from '@zor/common/ui/content/FoldControl';
import { useFolding } from '@zor/common/ui/content/useFolding';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';

import { favouriteLines } from './favouriteLines';

/** More lines than this are never shown. */
const MOST_LINES = 20;

interface FavouriteCustomisationListProps {
  cartItem: CartItemModel;
  menuStructure?: MenuStructure;
  /** Lines while folded. */
  numberOfExtras: number;
  expandable: boolean;
}

export function FavouriteCustomisationList({
  cartItem,
  menuStructure,
  numberOfExtras,
  expandable,
}: FavouriteCustomisationListProps) {
  const { isOpen, toggle } = useFolding();
  const lines = favouriteLines(cartItem, menuStructure);
  const limit = isOpen ? MOST_LINES : numberOfExtras;
  return (
    <>
      {lines
        .filter(({ position }) => position < limit)
        .map(({ text, position, isPart }) => (
          <AppText
            key={`${isPart}${position}`}
            numberOfLines={expandable && !isPart ? undefined : 1}
            style={Typography.bodyTwo}
          >
            {!expandable && position === limit - 1 ? `${text} ...` : text}
          </AppText>
        ))}
      {expandable && lines.length > numberOfExtras && (
        <FoldControl title={isOpen ? 'Less' : 'More'} isOpen={isOpen} onPress={toggle} />
      )}
    </>
  );
}
