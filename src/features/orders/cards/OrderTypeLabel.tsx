import { CollectionType } from '@zor/common/domain/order/constants';
import type { OrderCardProps } from '@zor/common/domain/order/orderCards';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';

import { IconLine } from './IconLine';

type Order = Pick<OrderCardProps, 'isTableService' | 'orderCollectionType' | 'checkoutResponse'>;

/** How the customer gets the order. */
export function OrderTypeLabel({ isTableService, orderCollectionType, checkoutResponse }: Order) {
  if (isTableService) {
    const { tableNumber } = checkoutResponse.order;
    return (
      <IconLine
        icon={icons.icon_table}
        text={t('RecentOrders:tableServiceLabel', { tableNumber })}
      />
    );
  }
  return orderCollectionType === CollectionType.DELIVERY ? (
    <IconLine icon={icons.icon_delivery} text={t('RecentOrders:deliveryLabel')} />
  ) : (
    <IconLine icon={icons.icon_pickup} text={t('RecentOrders:pickupAtLabel')} />
  );
}
