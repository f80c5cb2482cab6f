import { validMenuSectionSelector } from '@zor/common/data/menu/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { calculateItemUnitPrice } from '@zor/common/domain/cart/prices';
import { checkAvailableFavourite } from '@zor/common/domain/favourite/favouriteMatch';
import { getAllMenuIDs } from '@zor/common/domain/menu/menuContent';
import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import { RenameFavourite } from '@zor/common/ui/dialog/RenameFavourite';
import { memo, useMemo, useState } from 'react';

import { FavouriteCard } from './FavouriteCard';
import { useFavouriteCard } from './useFavouriteCard';

interface FavouriteCardContainerProps {
  favouriteCartItem: FavouriteCartItem;
  /** Name of the screen that shows the card. */
  source: string;
  /** Lines of a card of fixed height; without it the card grows with what it says. */
  numberOfExtras?: number;
}

/** One favourite of a member, ready to be ordered again. */
export const FavouriteCardContainer = memo(function FavouriteCardContainer({
  favouriteCartItem,
  source,
  numberOfExtras,
}: FavouriteCardContainerProps) {
  const { line, label, onRename, ...card } = useFavouriteCard(favouriteCartItem, source);
  const [isRenaming, setRenaming] = useState(false);
  const menuStructure = useAppSelector((state) => state.menu.menuStructure);
  const validMenuSection = useAppSelector(validMenuSectionSelector);
  const isAvailable = useMemo(
    () =>
      !!menuStructure &&
      !!validMenuSection &&
      checkAvailableFavourite(
        getAllMenuIDs(validMenuSection.subSections, menuStructure.commonSections),
        [favouriteCartItem],
      ),
    [menuStructure, validMenuSection, favouriteCartItem],
  );
  const price = calculateItemUnitPrice([line], 0) || line.price;
  return (
    <>
      <FavouriteCard
        {...card}
        favouriteCartItem={favouriteCartItem}
        label={label}
        menuStructure={menuStructure}
        price={isAvailable ? price : 0}
        numberOfExtras={numberOfExtras}
        onRenameTagPress={() => setRenaming(true)}
      />
      {isRenaming && (
        <RenameFavourite
          name={label}
          onClose={() => setRenaming(false)}
          onSave={(name) => {
            onRename(name);
            setRenaming(false);
          }}
        />
      )}
    </>
  );
});
