import { containsInvalidModifier, mainProductName } from '@zor/common/domain/cart/cartItemTraits';
import { VisibleCustomisations } from '@zor/common/domain/order/constants';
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
import { Colors } from '@zor/common/ui/theme/palette';
import { Image, View } from 'react-native';

import { CartItemBottomBanner } from './CartItemBottomBanner';
import { CartItemFavourite, type CartItemFavouriteProps } from './CartItemFavourite';
import { CartItemIcon } from './CartItemIcon';
import { CartItemPrice } from './CartItemPrice';
import { styles } from './cartItemStyles';
import { customisationLines } from './customisationLines';
import { CustomisationList, MealSection } from './CustomisationList';

export interface CartItemProps extends Omit<CartItemFavouriteProps, 'disabled'> {
  index: number;
  isLoggedInUser: boolean;
  /** The order is being updated. */
  getOrderLoading: boolean;
  updateCartItemQuantity: (index: number, quantity: number) => void;
  deleteItem: (index: number) => void;
  onItemEdit: (index: number) => void;
}

/** Lines of merchandise come with an offer and stay as they are. */
const MERCHANDISE = 'Merchandise';

/** The card of one cart line. */
export function CartItem({
  index,
  isLoggedInUser,
  getOrderLoading,
  updateCartItemQuantity,
  deleteItem,
  onItemEdit,
  ...favourite
}: CartItemProps) {
  const { cartItem, favouriteData } = favourite;
  const { vuviItem } = cartItem;
  const isMerchandise = cartItem.category === MERCHANDISE;
  const { isOpen, toggle } = useFolding();
  const isExpandable = customisationLines(cartItem).length > VisibleCustomisations;
  return (
    <View {...testId('CartItemContainer')}>
      <View style={styles.card}>
        <View style={styles.header}>
          <AppText style={styles.title}>
            {favouriteData?.label ?? mainProductName(!!vuviItem, cartItem)}
          </AppText>
          <View style={styles.icons}>
            {cartItem.allowModify && (
              <CartItemIcon
                icon={icons.icon_edit}
                color={containsInvalidModifier(cartItem) ? Colors.red : Colors.black}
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
            isError={cartItem.isValid === false}
            getOrderLoading={getOrderLoading}
            forceDisable={isMerchandise}
          />
          <View style={styles.gap} />
          <Image source={images.brand_logo} resizeMode="contain" style={styles.logo} />
        </View>
      </View>
      <CartItemBottomBanner cartItem={cartItem} />
    </View>
  );
}
