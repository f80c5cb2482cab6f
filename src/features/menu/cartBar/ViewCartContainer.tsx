import { useAppSelector } from '@zor/common/data/store/hooks';
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { SafeArea } from '@zor/common/ui/buttons/SafeArea';
import { Spinner } from '@zor/common/ui/buttons/Spinner';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { useViewCart } from './useViewCart';

/** Stands at the bottom of the menu while there is something in the cart. */
export function ViewCartContainer() {
  const { items, totalPrice } = useAppSelector((state) => state.cart);
  const isPricing = useAppSelector(
    ({ order }) => order.getOrderLoading || order.updateOrderLoading,
  );
  const isPriced = useAppSelector(({ order }) => totalPrice > 0 || !!order.getOrderResponse);
  const viewCart = useViewCart();
  if (items.length === 0) return null;
  return (
    <View style={styles.panel}>
      <Pressable
        role="button"
        onPress={viewCart}
        style={({ pressed, hovered }) => [styles.bar, (pressed || hovered) && styles.touched]}
        {...testId('MenuViewOrderButton')}
      >
        <Image source={icons.icon_cart} style={styles.icon} />
        <AppText style={styles.title}>{t('OrderManagement:viewOrderBtn')}</AppText>
        <View style={styles.total}>
          {isPricing && <Spinner color={Colors.black} />}
          {!isPricing && isPriced && (
            <AppText style={styles.price}>{getFormattedPrice(totalPrice)}</AppText>
          )}
        </View>
      </Pressable>
      <SafeArea />
    </View>
  );
}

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
    paddingHorizontal: Spacing.ExtraLight,
    borderRadius: BorderRadius.Medium,
    backgroundColor: Colors.yellow,
  },
  touched: { opacity: 0.8 },
  icon: { width: IconSize.Medium, height: IconSize.Medium },
  title: { ...Typography.titleThree, flex: 1, textAlign: 'center' },
  total: { minWidth: 64, height: 34, alignItems: 'flex-end', justifyContent: 'center' },
  price: { ...Typography.viewCartBtnPrice, color: Colors.black },
});
