/*
 * Draws the allergen statement and below it the cart lines, in the order of the data. The list
 * works out a key and a matching favourite for each line and passes the remaining props on
 * unchanged. A row wraps the line in a swipe gesture and reports a deletion by its position in the
 * data.
 */
import { cartLineKeys } from '@zor/common/domain/cart/lineIdentity';
import { getFavouriteIdLabel } from '@zor/common/domain/favourite/favouriteMatch';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import type { FavouriteCartItem } from '@zor/common/domain/types/favourite';
import { t } from '@zor/common/texts';
import { AllergenStatement } from '@zor/common/ui/content/AllergenStatement';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { SwipeableRow } from '@zor/common/ui/gesture/SwipeableRow';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { errorStyle } from '@zor/common/ui/theme/app/styles';
import { Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CartItem, type CartItemProps } from './CartItem';
import { SwipeableDeleteButtonUnderlay } from './SwipeableDeleteButtonUnderlay';

/** A cart line that is drawn to the left to delete it. */
const SwipeableCartItem = memo(function SwipeableCartItem(props: CartItemProps) {
  // The index is a position, not an id, so deleteItem has to count in the same order as the list's
  // data. Swiping is off while the order loads.
  const { cartItem, index, getOrderLoading, deleteItem } = props;
  return (
    <View>
      <CardSticker>
        <SwipeableRow
          enabled={!getOrderLoading}
          renderRightAction={(dragX) => (
            <SwipeableDeleteButtonUnderlay dragX={dragX} onDelete={() => deleteItem(index)} />
          )}
        >
          <CartItem {...props} />
        </SwipeableRow>
      </CardSticker>
      {cartItem.isValid === false && (
        <AppText
          style={[errorStyle.caption, { marginTop: Spacing.Thin }]}
          {...testId('cart-item-error-caption')}
        >
          {t('CheckoutPayment:itemErrorLabel')}
        </AppText>
      )}
    </View>
  );
});

/**
 * The three omitted props differ from line to line, so the list sets them itself.
 */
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
  // Keys are made for the whole list at once and read back by index, so data must not be reordered
  // or filtered between this call and the map below.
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
