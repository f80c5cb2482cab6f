/*
 * Connects one order card to the store and to navigation. The reorder button runs useReorder,
 * which adds the lines, keeps them for later or raises a question about a filled cart; that
 * question is rendered beside the card. The details button and a press on the card itself share
 * one handler, which ends in openOrder.
 */
import { useAppDispatch } from '@zor/common/data/store/hooks';
import type { OrderCardProps } from '@zor/common/domain/order/orderCards';
import { isOlderThanActiveOrderThreshold } from '@zor/common/domain/order/placedOrders';
import { t } from '@zor/common/texts';

import { openOrder } from './openOrder';
import { OrderCard } from './OrderCard';
import { RecentOrderAbandonModalContainer } from './RecentOrderAbandonModalContainer';
import { useReorder } from './useReorder';

/** A placed order that can be opened and ordered again. */
export function OrderCardContainer(card: OrderCardProps) {
  const dispatch = useAppDispatch();
  const { checkoutResponse: placed, price } = card;
  // The card's price is the total in the reorder report, and adding straight to the cart is
  // reported as well. The question is mounted only while it is open, which is why its isVisible is
  // constantly true.
  const { reorder, isAbandonModalVisible, setAbandonModalVisible } = useReorder(placed, {
    total: price,
    reportsAdding: true,
  });
  const goToOrderStatus = () => openOrder(dispatch, placed);
  return (
    <>
      <OrderCard
        orderCardViewProps={card}
        isOlderThanActiveOrderThreshold={isOlderThanActiveOrderThreshold(placed)}
        primaryButtonText={t('RecentOrders:reorderButton')}
        secondaryButtonText={t('RecentOrders:viewDetailsButton')}
        onPrimaryButtonPress={reorder}
        onSecondaryButtonPress={goToOrderStatus}
        goToOrderStatus={goToOrderStatus}
      />
      {isAbandonModalVisible && (
        <RecentOrderAbandonModalContainer
          orderDetail={placed}
          isVisible
          setAbandonModalVisible={setAbandonModalVisible}
        />
      )}
    </>
  );
}
