import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { SectionHeader } from '@zor/common/ui/content/SectionHeader';
import { memo } from 'react';
import { View } from 'react-native';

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
      <SectionHeader
        title={title}
        link={t('RecentOrders:viewAllButton')}
        onLinkPress={onViewAllButtonPress}
      />
      <OrderCardCarousel checkoutResponse={orders} isCurrentOrder={isCurrentOrder} />
    </View>
  );
});
