import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType, OrderProgressEnum } from '@zor/common/domain/order/constants';
import { getRegion } from '@zor/common/domain/region';
import { getStoreById } from '@zor/common/domain/restaurant/restaurants';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { useEffect } from 'react';

import { navigate } from '../../../navigation/navigate';
import { OrderDeliveryStatus } from './OrderDeliveryStatus';
import { OrderStatus } from './OrderStatus';
import { useCheckoutEnd } from './useCheckoutEnd';
import { useCloseStatus } from './useCloseStatus';
import { useLoyaltyAfterOrder } from './useLoyaltyAfterOrder';
import { useNotificationQuestion } from './useNotificationQuestion';
import { useOrderProgress } from './useOrderProgress';

const ends: (OrderProgressEnum | undefined)[] = [
  OrderProgressEnum.FAILED,
  OrderProgressEnum.ABANDONED,
];

/** One placed order, until it is ready or has failed. */
export function FollowedOrder({ placed }: { placed: CheckoutResponse }) {
  const store = useAppStore();
  const isLoggedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const guestLoyalty = useAppSelector((state) => state.guest.guestLoyalty);
  const { status, pollDelay, bgColor, canShowOrderNumber, isFailed, hasFailed } =
    useOrderProgress(placed);
  const balance = useLoyaltyAfterOrder(status);
  const onClose = useCloseStatus(placed, status);
  const isTracked = placed.orderCollectionType === CollectionType.DELIVERY && !isFailed;
  useCheckoutEnd(placed, !!status);
  useNotificationQuestion();

  useEffect(() => {
    if (isTracked) AnalyticsInstance?.trackEvent(Events.OrderStatus, {});
  }, [isTracked]);

  if (isTracked) {
    return (
      <OrderDeliveryStatus
        isFinal={hasFailed || pollDelay === null}
        orderStatus={status}
        onClose={onClose}
      />
    );
  }

  const navigateToStoreDetails = () => {
    const restaurant = getStoreById(Number(placed.store.id), store.getState().store.stores);
    if (restaurant) navigate('RestaurantDetails', { store: restaurant });
  };
  const progress = status?.orderProgressStatus;
  const title = progress?.orderProgressDisplayName ?? t('OrderStatus:loading');
  // The kitchen may have begun an order that failed in the end.
  const isLabelTrue = !isFailed || ends.includes(progress?.orderProgressCode);
  return (
    <OrderStatus
      data={placed}
      status={status}
      isLoggedIn={isLoggedIn}
      locale={getRegion()}
      orderStatusLabel={
        isLabelTrue ? { bgColor, title, titleColor: isFailed ? 'white' : undefined } : undefined
      }
      canShowOrderNumber={canShowOrderNumber}
      isFailed={isFailed}
      {...balance}
      guestLoyalty={guestLoyalty}
      loyaltyBonusPoints={status?.loyalty?.totalBonusPoints ?? 0}
      loyaltyBonusDollars={status?.loyalty?.totalBonusDollars ?? 0}
      navigateToStoreDetails={navigateToStoreDetails}
      goToLogin={() => navigate('Login', { loginNavigatesTo: 'Status' })}
      onClose={onClose}
    />
  );
}
