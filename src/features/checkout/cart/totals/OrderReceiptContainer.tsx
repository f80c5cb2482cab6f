import { useAppSelector } from '@zor/common/data/store/hooks';
import { formatOrderResponse } from '@zor/common/domain/cart/prices';

import { OrderReceipt } from './OrderReceipt';

export function OrderReceiptContainer() {
  const order = useAppSelector((state) => state.order.getOrderResponse);
  const { redeemDollars, discountAmount, ...totals } = formatOrderResponse(order);
  return (
    <OrderReceipt
      {...totals}
      activeReward={discountAmount}
      zorDollars={redeemDollars}
      deliveryFee={order?.delivery?.fee}
      driverTip={order?.delivery?.tip}
      loyaltyBonusPoints={order?.loyalty?.totalBonusPoints ?? 0}
      loyaltyBonusDollars={order?.loyalty?.totalBonusDollars ?? 0}
    />
  );
}
