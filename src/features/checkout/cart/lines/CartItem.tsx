/*
 * Draws a cart line with its title, customisations, price and quantity control, and a banner
 * below. CartItem keeps only the folding state itself; changes go to the caller through callbacks
 * that carry the line's index. A line with a meal add-on shows two meal sections, while any other
 * shows a customisation list that may fold. While the order is being updated, the edit and
 * favourite icons are disabled and the quantity control is told of it.
 */
import {
  associatedOffersExist,
  containsInvalidModifier,
  mainProductName,
} from '@zor/common/domain/cart/cartItemTraits';
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import { VisibleCustomisations } from '@zor/common/domain/order/constants';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { FoldControl, FoldControlSpace } from '@zor/common/ui/content/FoldControl';
import { useFolding } from '@zor/common/ui/content/useFolding';
import {
  ProductQuantitySelector,
  ProductQuantitySelectorTheme,
} from '@zor/common/ui/order/ProductQuantitySelector';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

import { CartItemBottomBanner } from './CartItemBottomBanner';
import { CartItemFavourite, type CartItemFavouriteProps } from './CartItemFavourite';
import { CartItemIcon } from './CartItemIcon';
import { customisationLines } from './customisationLines';
import { CustomisationList, MealSection } from './CustomisationList';

/** The price of a line with its meal add-on; above it the price before an offer. */
function CartItemPrice({ cartItem }: { cartItem: CartItemModel }) {
  const { isValid, originalPrice, displayText, price, vuviItem } = cartItem;
  // A refused line shows no price. Only an explicit false counts, so a line whose validity is not
  // known keeps its price.
  if (isValid === false) return null;
  // The add-on's price is added to both amounts, so they stay comparable. With a price of 5, an
  // original price of 7 and an add-on of 2, the card shows 9 struck through above 7. The upper
  // price needs an offer text as well as an original price.
  const mealPrice = vuviItem?.price ?? 0;
  return (
    <View>
      {!!originalPrice && !!displayText && (
        <AppText style={priceStyles.before}>{getFormattedPrice(originalPrice + mealPrice)}</AppText>
      )}
      <AppText style={priceStyles.price}>{getFormattedPrice(price + mealPrice)}</AppText>
    </View>
  );
}

const priceStyles = StyleSheet.create({
  price: { ...Typography.headline },
  before: { ...Typography.captionOne, color: Colors.uiGrey, textDecorationLine: 'line-through' },
});

/**
 * The favourite button's own props are taken over, except disabled, which CartItem sets from
 * getOrderLoading.
 */
export interface CartItemProps extends Omit<CartItemFavouriteProps, 'disabled'> {
  /**
   * The line's position in the cart, handed back with each callback. It has to match the current
   * list, or the caller would change another line.
   */
  index: number;
  isLoggedInUser: boolean;
  /** The order is being updated. */
  getOrderLoading: boolean;
  /** A smaller one could have the dishes that are refused. */
  isOrderTooLarge: boolean;
  /**
   * Gets the new quantity, not the difference: one press on minus at 15 passes 14.
   */
  updateCartItemQuantity: (index: number, quantity: number) => void;
  /**
   * Takes out the whole line, whatever its quantity.
   */
  deleteItem: (index: number) => void;
  onItemEdit: (index: number) => void;
}

/** Merchandise can be taken out of the cart, but not changed or added to there. */
const MERCHANDISE = 'Merchandise';

/** The card of one cart line. */
export function CartItem({
  index,
  isLoggedInUser,
  getOrderLoading,
  isOrderTooLarge,
  updateCartItemQuantity,
  deleteItem,
  onItemEdit,
  ...favourite
}: CartItemProps) {
  // These two stay in the rest object as well, so CartItemFavourite receives them along with its
  // other props.
  const { cartItem, favouriteData } = favourite;
  const { vuviItem } = cartItem;
  const isMerchandise = cartItem.category === MERCHANDISE;
  // Used for the card's corners alone; the banner component at the end is rendered in any case and
  // gets the line itself.
  const hasBanner = !!cartItem.displayText || (isMerchandise && associatedOffersExist(cartItem));
  const { isOpen, toggle } = useFolding();
  // Compares with more than, so a line with exactly the visible number of customisations gets no
  // fold control. FoldControlSpace takes its place then.
  const isExpandable = customisationLines(cartItem).length > VisibleCustomisations;
  // A favourite's label goes before the product's name. The quantity control is in its error state
  // only if the line is refused and a smaller order would not help; minus then deletes the line
  // instead of lowering the quantity. Merchandise keeps its edit icon, where allowModify gives it
  // one, but disabled.
  return (
    <View {...testId('CartItemContainer')}>
      <View style={containerStyles(!hasBanner)}>
        <View style={styles.header}>
          <AppText style={styles.title}>
            {favouriteData?.label ?? mainProductName(!!vuviItem, cartItem)}
          </AppText>
          <View style={styles.icons}>
            {cartItem.allowModify && (
              <CartItemIcon
                icon={icons.icon_edit}
                tint={editIconStyles(containsInvalidModifier(cartItem))}
                disabled={getOrderLoading || isMerchandise}
                onPress={() => onItemEdit(index)}
              />
            )}
            {isLoggedInUser && !isMerchandise && (
              <CartItemFavourite {...favourite} disabled={getOrderLoading} />
            )}
          </View>
        </View>

        {vuviItem ? (
          <>
            <MealSection cartItem={cartItem} />
            <MealSection cartItem={vuviItem} />
          </>
        ) : (
          <>
            <CustomisationList cartItem={cartItem} expand={isOpen} />
            {isExpandable ? (
              <FoldControl title={isOpen ? 'Less' : 'More'} isOpen={isOpen} onPress={toggle} />
            ) : (
              <FoldControlSpace />
            )}
          </>
        )}

        <View style={styles.foot}>
          <CartItemPrice cartItem={cartItem} />
          <ProductQuantitySelector
            theme={ProductQuantitySelectorTheme.cart}
            quantity={cartItem.quantity}
            setQuantity={(quantity) => updateCartItemQuantity(index, quantity)}
            deleteItem={() => deleteItem(index)}
            isError={cartItem.isValid === false && !isOrderTooLarge}
            getOrderLoading={getOrderLoading}
            hidePlusButton={isMerchandise}
          />
          <View style={styles.gap} />
          <Image source={images.brand_logo} resizeMode="contain" style={styles.logo} />
        </View>
      </View>
      <CartItemBottomBanner cartItem={cartItem} />
    </View>
  );
}

/**
 * Red points the customer to the edit icon when the line contains an invalid modifier.
 */
export const editIconStyles = (isRed: boolean) => ({
  tintColor: isRed ? Colors.red : Colors.black,
});

/** Only the web build rounds the lower corners, where no banner follows. */
export const containerStyles = (isRounded: boolean) => [
  styles.card,
  isRounded && operatingSystem.name === 'web' && styles.rounded,
];

/**
 * containerStyles above may use this constant because it reads it only when called, after the
 * module has loaded. The empty gap view in the foot takes the free width and so pushes the logo to
 * the right edge.
 */
export const styles = StyleSheet.create({
  rounded: {
    borderBottomLeftRadius: BorderRadius.Medium,
    borderBottomRightRadius: BorderRadius.Medium,
  },
  card: { padding: Spacing.Light, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Spacing.Light,
    marginBottom: Spacing.Thin,
  },
  title: { ...Typography.titleThree, flex: 1, textTransform: 'uppercase' },
  icons: { flexDirection: 'row', gap: Spacing.Light },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Light,
    marginTop: Spacing.ExtraLight,
  },
  gap: { flex: 1 },
  logo: { width: 40, height: 40 },
});
