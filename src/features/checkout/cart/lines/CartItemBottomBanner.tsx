/*
 * Shows one line of text beside a star badge, or nothing at all. The text comes from the first
 * associated offer when the cart item has such offers, and otherwise from the display text of the
 * item itself.
 */
import { associatedOffersExist } from '@zor/common/domain/cart/cartItemTraits';
import type { CartItemModel } from '@zor/common/domain/types/cart';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../../assets/icons';

/** The offer that made a line cheaper. */
export function CartItemBottomBanner({ cartItem }: { cartItem: CartItemModel }) {
  // The two sources are not merged: once associated offers exist, an empty text in the first one
  // is not replaced by the item's own.
  const text = associatedOffersExist(cartItem)
    ? cartItem.associatedOffers?.[0].displayText
    : cartItem.displayText;
  // A missing and an empty text both end here, so no bare black bar with a star is drawn.
  if (!text) return null;
  return (
    <View style={styles.banner} {...testId('CartItemBottomBannerContainer')}>
      <View style={styles.badge}>
        <Image source={appIcons.icon_star} style={styles.star} />
      </View>
      <AppText style={styles.text}>{text}</AppText>
    </View>
  );
}

/**
 * The radius of 12 is half of 24, which makes the badge a circle, and the 16 wide star leaves 4 on
 * each side.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    paddingVertical: Spacing.Thin,
    paddingHorizontal: Spacing.Light,
    backgroundColor: Colors.black,
  },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  star: { width: 16, height: 16 },
  text: { ...Typography.bodyTwoBold, flex: 1, color: Colors.white },
});
