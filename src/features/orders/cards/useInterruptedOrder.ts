import { useIsFocused } from '@react-navigation/native';
import {
  findInterruptedOrderId,
  forgetCurrentOrderId,
} from '@zor/common/data/order/currentOrderId';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { isOlderThanActiveOrderThreshold } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { useEffect } from 'react';

import { openOrder } from './openOrder';

/** Goes back to the order whose payment was the last thing before the app was closed. */
export function useInterruptedOrder(orders: CheckoutResponse[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    // While the payment is under way elsewhere, its own screen leads on.
    if (!isFocused || !orders.length) return;
    let isCurrent = true;
    const reopen = async () => {
      const orderId = await findInterruptedOrderId();
      const placed = orderId && orders.find(({ order }) => order.orderId === orderId);
      if (!placed || !isCurrent) return;
      if (isOlderThanActiveOrderThreshold(placed)) void forgetCurrentOrderId(orderId);
      openOrder(dispatch, placed);
    };
    void reopen();
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isFocused, orders]);
}
