import { cartLineKeys } from '@zor/common/domain/cart/lineIdentity';
import { getFavouriteIdLabel } from '@zor/common/domain/favourite/favouriteMatch';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import { t } from '@zor/common/texts';
import { AllergenStatement } from '@zor/common/ui/content/AllergenStatement';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CartItemProps } from './CartItem';
import { SwipeableCartItem } from './SwipeableCartItem';

export interface CartItemListProps extends Omit<
  CartItemProps,
  'cartItem' | 'index' | 'favouriteData'
> {
  data: CartItemModel[];
  favouriteCartItems: FavouriteCartItem[];
  onOpenAllergenLink: () => void;
}

export const CartItemList = memo(function CartItemList({
  data,
  favouriteCartItems,
  onOpenAllergenLink,
  ...row
}: CartItemListProps) {
  const keys = cartLineKeys(data);
  return (
    <View style={styles.list}>
      <AllergenStatement
        statement={t('OrderStatus:allergenCopy')}
        label={t('OrderStatus:allergenLabel')}
        onOpenLink={onOpenAllergenLink}
      />
      {data.map((cartItem, index) => (
        <SwipeableCartItem
          key={keys[index]}
          {...row}
          cartItem={cartItem}
          index={index}
          favouriteData={getFavouriteIdLabel(cartItem, favouriteCartItems)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ list: { gap: Spacing.Light, padding: Spacing.Light } });
