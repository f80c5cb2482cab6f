import {
  addFavouritePayload,
  updateFavouritePayload,
} from '@zor/common/domain/favourite/favouritePayload';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { CRUDType, type FavouritePayload } from '@zor/common/domain/types/favourite';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { RenameFavourite } from '@zor/common/ui/dialog/RenameFavourite';
import { useState } from 'react';

import { appIcons } from '../../../../assets/icons';
import { CartItemIcon } from './CartItemIcon';

/** A heart that turns at once, and back when the change failed. */
function useFavouriteHeart(isFavourite: boolean, hasFailed: boolean) {
  const [isSet, setHeart] = useState(isFavourite);
  const [known, setKnown] = useState({ isFavourite, hasFailed });
  if (known.isFavourite !== isFavourite || known.hasFailed !== hasFailed) {
    setKnown({ isFavourite, hasFailed });
    // That a new attempt ends the last failure turns nothing back.
    if (known.isFavourite !== isFavourite || hasFailed) setHeart(isFavourite);
  }
  return [isSet, setHeart] as const;
}

export interface FavouriteActions {
  /** A favourite to add, or the id of one to delete. */
  onCreateORUpdateFavourite: (favourite: FavouritePayload | string, crudType: CRUDType) => void;
  onRenamePress: (favourite: FavouritePayload) => void;
}

export interface CartItemFavouriteProps extends FavouriteActions {
  cartItem: CartItemModel;
  /** The favourite that equals the line. */
  favouriteData?: { favouriteId?: string; label: string };
  isFavouriteUpdateError: boolean;
  disabled: boolean;
}

/** Makes a cart line a favourite, renames that favourite or removes it. */
export function CartItemFavourite({
  cartItem,
  favouriteData,
  isFavouriteUpdateError,
  disabled,
  onCreateORUpdateFavourite,
  onRenamePress,
}: CartItemFavouriteProps) {
  const [isHeartSet, setHeart] = useFavouriteHeart(!!favouriteData, isFavouriteUpdateError);
  const [isRenaming, setRenaming] = useState(false);

  if (!isHeartSet) {
    return (
      <CartItemIcon
        icon={icons.icon_like}
        disabled={disabled}
        onPress={() => {
          setHeart(true);
          onCreateORUpdateFavourite(addFavouritePayload(cartItem), CRUDType.add);
        }}
      />
    );
  }
  // A new favourite has no id before the server has answered.
  const favouriteId = favouriteData?.favouriteId;
  const isOff = disabled || !favouriteId;
  return (
    <>
      <CartItemIcon
        icon={appIcons.icon_rename_tag}
        label={t('Favourite:renameTitle')}
        disabled={isOff}
        onPress={() => setRenaming(true)}
      />
      <CartItemIcon
        icon={icons.icon_like_filled}
        disabled={isOff}
        onPress={() => {
          if (!favouriteId) return;
          setHeart(false);
          onCreateORUpdateFavourite(favouriteId, CRUDType.delete);
        }}
      />
      {isRenaming && favouriteData && (
        <RenameFavourite
          name={favouriteData.label}
          onClose={() => setRenaming(false)}
          onSave={(label) => {
            onRenamePress(updateFavouritePayload(favouriteId, label, cartItem));
            setRenaming(false);
          }}
        />
      )}
    </>
  );
}
