/*
 * Adds the price of the meal add-on to that of the line, counting a missing add-on as 0. An
 * original price of 10, a price of 8 and an add-on of 3 give 13 struck through above 11.
 */
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { StyleSheet, View } from 'react-native';

/** The price of a line with its meal add-on; above it the price before an offer. */
export function CartItemPrice({ cartItem }: { cartItem: CartItemModel }) {
  const { isValid, originalPrice, displayText, price, vuviItem } = cartItem;
  // Only an explicit false hides the price; a line with isValid undefined keeps it.
  if (isValid === false) return null;
  const mealPrice = vuviItem?.price ?? 0;
  return (
    <View>
      {!!originalPrice && !!displayText && (
        <AppText style={styles.before}>{getFormattedPrice(originalPrice + mealPrice)}</AppText>
      )}
      <AppText style={styles.price}>{getFormattedPrice(price + mealPrice)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  price: { ...Typography.headline },
  before: { ...Typography.captionOne, color: Colors.uiGrey, textDecorationLine: 'line-through' },
});
