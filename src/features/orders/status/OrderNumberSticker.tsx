/*
 * Draws a yellow circle holding the order number or, without one, the logo. The circle measures
 * its own width after layout and feeds it back as its height, so a wider number makes it grow in
 * both directions. Web and native differ in starting size and in how the limits are set.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { AppText } from '@zor/common/ui/text/AppText';
import { fontFamily } from '@zor/common/ui/theme/fontFamily';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { shadowTextstyle } from '@zor/common/ui/theme/styles';
import { useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

const isWeb = operatingSystem.name === 'web';
const MIN_WIDTH = 166;
const MAX_WIDTH = 180;

/** A circle that grows with its number; the brand's sign stands in while there is none. */
export function OrderNumberSticker({ orderId }: { orderId?: string }) {
  // The web starts at the upper bound, native at the lower one, from where content can widen it.
  const [width, setWidth] = useState(isWeb ? MAX_WIDTH : MIN_WIDTH);
  const getOrderNumberContainerWidth = ({ nativeEvent }: LayoutChangeEvent) => {
    // Widths outside 166 to 180 are ignored: 172 is taken, 200 is not. Once the height follows at
    // 172, the same width is reported and the state no longer changes, so measuring settles.
    const laidOut = nativeEvent.layout.width;
    if (laidOut >= MIN_WIDTH && laidOut <= MAX_WIDTH) setWidth(laidOut);
  };
  // The web gets a fixed height equal to the width; native gets minimums that content may exceed
  // up to 180.
  const size = isWeb
    ? { minWidth: width, height: width }
    : { minWidth: width, minHeight: width, maxWidth: MAX_WIDTH, maxHeight: MAX_WIDTH };
  return (
    <View style={[styles.sticker, size]} onLayout={getOrderNumberContainerWidth}>
      {orderId ? (
        <>
          <AppText style={styles.title}>{t('OrderStatus:orderNo')}</AppText>
          <AppText numberOfLines={1} adjustsFontSizeToFit style={styles.number}>
            {orderId}
          </AppText>
        </>
      ) : (
        <Image source={images.brand_logo} style={styles.logo} />
      )}
    </View>
  );
}

const cutOut = shadowTextstyle(2).shadow;

/**
 * A radius of 180 is more than half the largest side, 90, so the shape stays round at each
 * permitted size.
 */
const styles = StyleSheet.create({
  sticker: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.Light,
    borderRadius: MAX_WIDTH,
    backgroundColor: Colors.yellow,
  },
  title: { ...Typography.titleTwo, ...cutOut },
  number: {
    ...cutOut,
    fontFamily: fontFamily('Dazo-Bold'),
    fontSize: isWeb ? 60 : 66,
    lineHeight: isWeb ? 64 : 70,
    color: Colors.darkGrey,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  logo: { width: 144, height: 144 },
});
