import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PressableOpacity } from '@zor/common/ui/buttons/PressableOpacity';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { OrderCardCarousel } from './OrderCardCarousel';
import { useInterruptedOrder } from './useInterruptedOrder';

export interface CurrentRecentOrdersSectionProps {
  title: string;
  orders: CheckoutResponse[];
  isCurrentOrder?: boolean;
  onViewAllButtonPress?: () => void;
}

/** A block of the home screen. */
export const CurrentRecentOrdersSection = memo(function CurrentRecentOrdersSection({
  title,
  orders,
  isCurrentOrder,
  onViewAllButtonPress,
}: CurrentRecentOrdersSectionProps) {
  useInterruptedOrder(orders);
  return (
    <View>
      <View style={styles.header}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        {onViewAllButtonPress && (
          <PressableOpacity onPress={onViewAllButtonPress} hitSlop={10} style={styles.link}>
            <AppText style={Typography.bodyTwoBold}>{t('RecentOrders:viewAllButton')}</AppText>
            <Image source={icons.icon_chevron_right_small} style={styles.chevron} />
          </PressableOpacity>
        )}
      </View>
      <OrderCardCarousel checkoutResponse={orders} isCurrentOrder={isCurrentOrder} />
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.Light,
    marginBottom: Spacing.Thin,
  },
  title: { ...Typography.titleTwo, flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center' },
  chevron: { width: IconSize.Regular, height: IconSize.Regular },
});
