import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GoBackButton } from './GoBackButton';
import type { ProductHeadingProps } from './productHeading';
import { fromPrice, ProductTexts } from './ProductTexts';
import { SaveAsFavouriteInputAndModal } from './SaveAsFavouriteInputAndModal';

interface ProductDetailStickyProps extends ProductHeadingProps {
  fadeAnimationSticky?: Animated.Value;
  stickyHeaderVisible?: boolean;
}

/** Stays at the top of the screen once the large header has been scrolled away. */
export function ProductDetailSticky({
  fadeAnimationSticky,
  stickyHeaderVisible = true,
  ...heading
}: ProductDetailStickyProps) {
  const { top } = useSafeAreaInsets();
  const { name, price, hidePrice } = heading;
  return (
    <Animated.View
      aria-hidden={!stickyHeaderVisible}
      inert={!stickyHeaderVisible}
      style={[
        styles.layer,
        { opacity: fadeAnimationSticky ?? 1, zIndex: stickyHeaderVisible ? 1 : -1 },
      ]}
    >
      <View
        style={[styles.card, { paddingTop: top + Spacing.Light }]}
        {...testId('CustomizableProductStickyHeader')}
      >
        <View style={styles.row}>
          <GoBackButton {...heading} />
          <View style={styles.title}>
            <AppText style={Typography.smallProductTitle}>{name}</AppText>
            {!hidePrice && <AppText style={Typography.bodyTwoBold}>{fromPrice(price)}</AppText>}
          </View>
        </View>
        <ProductTexts
          {...heading}
          textStyle={Typography.bodyTwo}
          labelStyle={Typography.bodyTwoBold}
        />
        <SaveAsFavouriteInputAndModal {...heading} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  card: {
    padding: Spacing.Light,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 10px rgba(0, 0, 0, 0.1)',
  },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.Thin },
  title: { flex: 1, marginLeft: Spacing.Light },
});
