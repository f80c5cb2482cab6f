/*
 * Draws a titled block of order cards with a carousel and page dots, and can lead the customer
 * back to an interrupted order. The same orders feed both: the carousel turns them into cards,
 * while an effect looks among them for the remembered order id and opens the match. The
 * isCurrentOrder flag decides the direction and the height of the cards.
 */
import { useIsFocused } from '@react-navigation/native';
import {
  findInterruptedOrderId,
  forgetCurrentOrderId,
} from '@zor/common/data/order/currentOrderId';
import { useAppDispatch } from '@zor/common/data/store/hooks';
import { mapCheckoutResponseToOrderCardProps } from '@zor/common/domain/order/orderCards';
import { isOlderThanActiveOrderThreshold } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';
import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { SectionHeader } from '@zor/common/ui/content/SectionHeader';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { memo, useEffect, useState } from 'react';
import { View } from 'react-native';

import { openOrder } from './openOrder';
import { OrderCardContainer } from './OrderCardContainer';

/** Goes back to the order whose payment was the last thing before the app was closed. */
function useInterruptedOrder(orders: CheckoutResponse[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    // While the payment is under way elsewhere, its own screen leads on.
    if (!isFocused || !orders.length) return;
    // The lookup is asynchronous. If the screen loses focus or the orders change meanwhile, the
    // cleanup sets this to false and the late answer opens nothing.
    let isCurrent = true;
    const reopen = async () => {
      const orderId = await findInterruptedOrderId();
      const placed = orderId && orders.find(({ order }) => order.orderId === orderId);
      if (!placed || !isCurrent) return;
      // The order is opened either way, but here its id is dropped only once it is past the
      // threshold.
      if (isOlderThanActiveOrderThreshold(placed)) void forgetCurrentOrderId(orderId);
      openOrder(dispatch, placed);
    };
    void reopen();
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isFocused, orders]);
}

interface OrderCardCarouselProps {
  checkoutResponse: CheckoutResponse[];
  isCurrentOrder?: boolean;
}

/** Cards of past orders have buttons, the others need less room. */
const heightOf = ({ checkoutResponse, isCurrentOrder }: OrderCardCarouselProps) => {
  if (!isCurrentOrder) return CAROUSEL_SIZES.STANDARD;
  // The slides share one height, so a single older order among the current ones is enough to
  // change it for all.
  const hasButtons = checkoutResponse.some(isOlderThanActiveOrderThreshold);
  return CAROUSEL_SIZES.STANDARD - (hasButtons ? Spacing.Thin : Spacing.Medium);
};

function OrderCardCarousel(props: OrderCardCarouselProps) {
  // May point past the end when the list shrinks: on slide 2 of three cards, with two left, the
  // dots fall back to 0.
  const [currentSlide, setCurrentSlide] = useState(0);
  const newestFirst = mapCheckoutResponseToOrderCardProps(props.checkoutResponse);
  // Here reverse turns the array round in place, so newestFirst is no longer in its old order
  // afterwards.
  const cards = props.isCurrentOrder ? newestFirst.reverse() : newestFirst;
  if (!cards.length) return null;
  return (
    <>
      <Carousel
        slides={cards}
        height={heightOf(props)}
        setCurrentSlide={setCurrentSlide}
        renderSlide={(card) => (
          <OrderCardContainer key={card.checkoutResponse.order.orderId} {...card} />
        )}
      />
      <Pagination
        length={cards.length}
        activeIndex={currentSlide < cards.length ? currentSlide : 0}
      />
    </>
  );
}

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
  // The effect inside depends on the identity of the array, so a caller that builds a new one for
  // each drawing starts the lookup again every time.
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
