/*
 * Follows one placed order and chooses how to show it. Progress from useOrderProgress feeds the
 * view, the loyalty balance and the closing routine. A delivery that has not failed gets the
 * courier view; other orders, and deliveries that failed, get the full status page. Both views
 * close the same way: order state is cleared, a signed-in customer's data is requested again, and
 * navigation returns to the dashboard.
 */
import { useNavigation } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { loyaltyActions } from '@zor/common/data/loyalty/slice';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType, OrderProgressEnum } from '@zor/common/domain/order/constants';
import { isHoursAhead } from '@zor/common/domain/order/orderTime';
import { toZone } from '@zor/common/domain/time/zonedTime';
import { getRegion } from '@zor/common/domain/region';
import { getStoreById } from '@zor/common/domain/restaurant/restaurants';
import type { CheckoutResponse, OrderStatusResponse } from '@zor/common/domain/types/order';
import { engagement } from '@zor/common/platform/engagement';
import { checkNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { t } from '@zor/common/texts';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useEffect } from 'react';
import { View } from 'react-native';

import { navigate, resetNavigationToDashboard } from '../../../navigation/navigate';
import { OrderDetailsContainer } from '../details/OrderDetailsContainer';
import { OrderStatus } from './OrderStatus';
import { isAnotherOrderOpen, useCheckoutEnd } from './useCheckoutEnd';
import { useLoyaltyAfterOrder } from './useLoyaltyAfterOrder';
import { useOrderProgress } from './useOrderProgress';

/** The order shows first. Browsers would also take two screens at once for one step back. */
const QUESTION_MS = 500;

/** Whoever waits for an order will want to be told when it is ready. */
function useNotificationQuestion() {
  const navigation = useNavigation();
  useEffect(() => {
    // Leaving within the 500 ms cancels the question. Once the permission check has begun the
    // cleanup cannot stop it, hence the focus test after the wait, which keeps the question from
    // opening over another screen.
    const timer = setTimeout(async () => {
      // The answer is compared with false strictly, so a result that is neither true nor false
      // leads to no action.
      const isGranted = await checkNotificationPermission();
      if (isGranted) engagement.setPushSubscriptionType('optedin');
      else if (isGranted === false && navigation.isFocused()) navigate('NotificationPermission');
    }, QUESTION_MS);
    return () => clearTimeout(timer);
  }, [navigation]);
}

/**
 * The type admits undefined so that a missing status can be looked up directly; it is not in the
 * list and therefore counts as not handed over.
 */
const handedOver: (OrderProgressEnum | undefined)[] = [
  OrderProgressEnum.READY,
  OrderProgressEnum.COMPLETED,
];

/** Back to the home screen, with what the order has changed there. */
function useCloseStatus(placed: CheckoutResponse, status: OrderStatusResponse | null) {
  // The returned function reads the state when the customer closes, not when the screen was drawn,
  // so a sign-in in between is respected.
  const { dispatch, getState } = useAppStore();
  return () => {
    const isHandedOver = handedOver.includes(status?.orderProgressStatus.orderProgressCode);
    const isDelivery = placed.orderCollectionType === CollectionType.DELIVERY;
    dispatch(orderActions.clearOrderStatus());
    // The order id tells this order from another one opened meanwhile, whose response must survive
    // the closing of this one.
    if (!isAnotherOrderOpen(getState(), placed.order.orderId)) {
      dispatch(orderActions.clearOrderResponse());
    }
    if (getState().login.isAuthSuccess) {
      // Orders are requested again except after a delivery that was handed over. A READY pickup
      // requests orders and rewards; a COMPLETED delivery only rewards; a delivery still under way
      // requests orders, rewards and loyalty.
      if (!isDelivery || !isHandedOver) dispatch(orderActions.getAuthenticatedOrders());
      dispatch(loyaltyActions.getUserRewards());
      if (!isHandedOver) dispatch(loyaltyActions.getUserLoyalty());
    }
    resetNavigationToDashboard();
  };
}

interface OrderDeliveryStatusProps {
  /** No link to the courier is to be waited for now. */
  isFinal: boolean;
  orderStatus: OrderStatusResponse | null;
  onClose: () => void;
}

/** A delivery on its way. Until the courier can be followed there is only the receipt to show. */
function OrderDeliveryStatus({ isFinal, orderStatus, onClose }: OrderDeliveryStatusProps) {
  // The presence of an expiry is taken as the sign that a courier link exists. A null status or
  // missing delivery counts as not tracked.
  const isTracked = !!orderStatus?.delivery?.trackingUrlExpiresAt;
  return (
    <View style={{ flex: 1 }}>
      <Header
        title={t('OrderManagement:DeliveryWith')}
        rightComponent={<CloseButton onPress={onClose} />}
      />
      <View style={{ flex: 1 }}>
        {isTracked || isFinal ? (
          <OrderDetailsContainer deliveryStatusMode orderStatus={orderStatus} />
        ) : (
          <LoadingScreen loading description="Connecting to Uber" />
        )}
      </View>
    </View>
  );
}

/**
 * Codes whose own title still fits a failed order. If the order failed while its last code is
 * READY, the label is left out rather than announcing a ready order; with FAILED it shows in
 * white.
 */
const ends: (OrderProgressEnum | undefined)[] = [
  OrderProgressEnum.FAILED,
  OrderProgressEnum.ABANDONED,
];

/** One placed order, until it is ready or has failed. */
export function FollowedOrder({ placed }: { placed: CheckoutResponse }) {
  // The store itself, not a selector, because the restaurant list is needed only on a press and
  // should not cause renders.
  const store = useAppStore();
  const isLoggedIn = useAppSelector((state) => state.login.isAuthSuccess);
  // The figures may be those of another order by now.
  const guestLoyalty = useAppSelector(({ guest: { guestLoyalty: figures } }) =>
    figures.orderId === placed.order.orderId ? figures : undefined,
  );
  // The two flags differ in effect: isFailed moves a delivery to the status page, while hasFailed
  // merely ends the wait for the courier link.
  const { status, pollDelay, bgColor, canShowOrderNumber, isFailed, hasFailed } =
    useOrderProgress(placed);
  const balance = useLoyaltyAfterOrder(status);
  const onClose = useCloseStatus(placed, status);
  const isTracked = placed.orderCollectionType === CollectionType.DELIVERY && !isFailed;
  // This and the other hooks must stay above the early return, since isTracked can change between
  // renders and React needs the same hooks each time.
  useCheckoutEnd(placed, !!status);
  useNotificationQuestion();

  useEffect(() => {
    if (isTracked) AnalyticsInstance?.trackEvent(Events.OrderStatus, {});
  }, [isTracked]);

  if (isTracked) {
    // The pickup time is read in the store's time zone. Waiting for a link ends if hasFailed is
    // set, if there is no poll delay, or if pickup is still hours ahead; the receipt then shows at
    // once.
    const time = toZone(placed.order.pickupTime, placed.store.timezoneInfo?.storeTimeZone);
    return (
      <OrderDeliveryStatus
        isFinal={hasFailed || pollDelay === null || isHoursAhead(time.toMillis())}
        orderStatus={status}
        onClose={onClose}
      />
    );
  }

  // The placed order carries the id in a form that needs converting to a number for the lookup. A
  // restaurant missing from the list makes the press do nothing.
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
