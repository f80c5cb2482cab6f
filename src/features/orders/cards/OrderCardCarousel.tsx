/*
 * Turns placed orders into cards, shows them as slides and marks the current one in the
 * pagination. The slide index is the only state: Carousel sets it and Pagination reads it.
 */
import { mapCheckoutResponseToOrderCardProps } from '@zor/common/domain/order/orderCards';
import { isOlderThanActiveOrderThreshold } from '@zor/common/domain/order/placedOrders';
import type { CheckoutResponse } from '@zor/common/domain/types/order';
import { Carousel } from '@zor/common/ui/carousel/Carousel';
import { Pagination } from '@zor/common/ui/carousel/Pagination';
import { Spacing } from '@zor/common/ui/theme/scales';
import { CAROUSEL_SIZES } from '@zor/common/ui/theme/styles';
import { useState } from 'react';

import { OrderCardContainer } from './OrderCardContainer';

export interface OrderCardCarouselProps {
  checkoutResponse: CheckoutResponse[];
  isCurrentOrder?: boolean;
}

/** Cards of past orders have buttons, the others need less room. */
const heightOf = ({ checkoutResponse, isCurrentOrder }: OrderCardCarouselProps) => {
  if (!isCurrentOrder) return CAROUSEL_SIZES.STANDARD;
  // All slides share one height, so a single past order among the current ones is enough to choose
  // the height with room for buttons.
  const hasButtons = checkoutResponse.some(isOlderThanActiveOrderThreshold);
  return CAROUSEL_SIZES.STANDARD - (hasButtons ? Spacing.Thin : Spacing.Medium);
};

export function OrderCardCarousel(props: OrderCardCarouselProps) {
  // The index can outlive a shrinking list. If it is 2 and only two cards remain, the pagination
  // falls back to 0 instead of pointing past the end.
  const [currentSlide, setCurrentSlide] = useState(0);
  const newestFirst = mapCheckoutResponseToOrderCardProps(props.checkoutResponse);
  // Current orders run opposite to the order the mapper returns. reverse() works in place, so
  // newestFirst is turned round as well.
  const cards = props.isCurrentOrder ? newestFirst.reverse() : newestFirst;
  if (!cards.length) return null;
  return (
    <>
      <Carousel
        slides={cards}
        height={heightOf(props)}
        setCurrentSlide={setCurrentSlide}
        renderSlide={(card) => <OrderCardContainer key={card.orderNo} {...card} />}
      />
      <Pagination
        length={cards.length}
        activeIndex={currentSlide < cards.length ? currentSlide : 0}
      />
    </>
  );
}
