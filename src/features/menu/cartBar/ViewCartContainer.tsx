/*
 * Draws the bar with the cart icon, the button that leads to the cart and the total. It works from
 * two views of the same cart: the live one in the store decides whether the bar is there, the
 * deferred one from useShownCart fills it. While the two differ, or a price is awaited, a spinner
 * takes the place of the total. Icon and button share one viewCart, so both take the same way to
 * the cart.
 */
import { cartActions } from '@zor/common/data/cart/slice';
import { isOrderInStep, isPriceAwaited } from '@zor/common/data/order/selectors';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import { t } from '@zor/common/texts';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { SafeArea } from '@zor/common/ui/buttons/SafeArea';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { DoubleTapGuard } from '../../../navigation/DoubleTapGuard';
import { CartYellowIconButton } from './CartYellowIconButton';
import { useShownCart } from './useShownCart';
import { useViewCart } from './useViewCart';

/**
 * Stands at the bottom of the menu while there is something in the cart. Its content is drawn after the
 * menu; the bar itself at once, as it keeps a second press on "add to order" from the row below.
 */
export function ViewCartContainer() {
  const dispatch = useAppDispatch();
  // Asks the live cart, so the bar comes with the first item and goes with the last without
  // waiting for the deferred value. Right after the first item shownCart may still be empty, and
  // the yellow bar then stands without content.
  const isEmpty = useAppSelector((state) => state.cart.items.length === 0);
  // Compared by identity with the store's cart below, so it must be used as it comes: a copy would
  // never equal that cart, and the spinner would stay.
  const shownCart = useShownCart();
  const { items, totalPrice, cartItemSource } = shownCart;
  // The bar is drawn a moment after the cart has changed: the old total must not stand there.
  const isPricing = useAppSelector((state) => isPriceAwaited(state) || state.cart !== shownCart);
  // Counts only once isPricing is over; when neither holds, the place of the total stays blank.
  const isPriced = useAppSelector(isOrderInStep);
  const viewCart = useViewCart();
  // Has to stay below the hooks, which must run in the same order on every render.
  if (isEmpty) return null;
  return (
    <View style={styles.panel}>
      <DoubleTapGuard>
        <View style={styles.bar}>
          {items.length > 0 && (
            <>
              <CartYellowIconButton
                noShadow
                items={items}
                lastCartItemSource={cartItemSource}
                onClick={viewCart}
                onCleanSource={() => dispatch(cartActions.clearCartItemSource())}
              />
              <PressableOpacity
                onPress={viewCart}
                style={styles.button}
                {...testId('MenuViewOrderButton')}
              >
                <AppText style={styles.title}>{t('OrderManagement:viewOrderBtn')}</AppText>
                <View style={styles.total}>
                  {isPricing && <Spinner color={Colors.black} />}
                  {!isPricing && isPriced && (
                    <AppText style={styles.price}>{getFormattedPrice(totalPrice)}</AppText>
                  )}
                </View>
              </PressableOpacity>
            </>
          )}
        </View>
      </DoubleTapGuard>
      <SafeArea />
    </View>
  );
}

/**
 * The least width of total keeps the title from shifting as spinner, price and blank take turns,
 * as long as the price fits into 64.
 */
const styles = StyleSheet.create({
  panel: {
    zIndex: 4,
    padding: Spacing.Thin,
    paddingHorizontal: Spacing.Light,
    backgroundColor: Colors.white,
    boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.1)',
  },
  bar: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacing.ExtraThin,
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.yellow,
  },
  button: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: Spacing.Light,
  },
  title: { ...Typography.titleThree, flex: 1, textAlign: 'center' },
  total: { minWidth: 64, height: 34, alignItems: 'flex-end', justifyContent: 'center' },
  price: { ...Typography.viewCartBtnPrice, color: Colors.black },
});
