/*
 * Connects the rating modal to the store and to analytics. Choosing a star puts the rating into
 * the store, and an effect sends it from there once the rating, the rated order's id and the
 * member's id are all present. Both choosing and closing report an event and then ask the parent
 * to hide the modal.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { sendRating } from '@zor/common/data/order/sendRating';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

import { RateExperience } from './RateExperience';

export interface RateExperienceContainerProps {
  showRating: boolean;
  /** Only ever called with false. */
  setShowRating: (isShown: boolean) => void;
}

/** Asks how the latest order was. */
export function RateExperienceContainer({
  showRating,
  setShowRating,
}: RateExperienceContainerProps) {
  const dispatch = useAppDispatch();
  const { ratingOrder, ratingValue, ratedOrderId } = useAppSelector((state) => state.order);
  // Undefined while nobody is logged in, which holds the sending back.
  const brazeId = useAppSelector((state) => state.login.currentUser?.brazeId);

  // Tracks one event each time the modal turns visible, not on every render.
  useEffect(() => {
    if (showRating) AnalyticsInstance?.trackEvent(Events.OrderRating, {});
  }, [showRating]);

  // Runs regardless of showRating, so a rating still waiting for an id can go out after the modal
  // has closed, as long as this component stays mounted.
  useEffect(() => {
    if (!ratingValue || !ratedOrderId || !brazeId) return;
    sendRating(ratingValue, brazeId, ratedOrderId, dispatch);
    // Clearing the value makes the effect run again and stop at its first check; a value left in
    // place would be sent again when either id changed.
    dispatch(orderActions.updateRatingValue(null));
  }, [dispatch, ratingValue, ratedOrderId, brazeId]);

  // Without an order id nothing is stored for sending, yet the event is tracked and the modal
  // closes.
  const rate = (rating: number) => {
    // Goes out as soon as the member's engagement id is known.
    if (ratingOrder?.orderId) dispatch(orderActions.updateRatingValue(rating));
    AnalyticsInstance?.trackEvent(Events.SubmitRating, {
      rating,
      cart_size: ratingOrder?.cartSize,
      cart_amount: ratingOrder?.cartAmount,
      order_id: ratingOrder?.orderId,
      store_name: ratingOrder?.storeName,
      store_id: ratingOrder?.storeId,
      order_type: ratingOrder?.orderType,
    });
    setShowRating(false);
  };

  const close = () => {
    AnalyticsInstance?.trackEvent(Events.CancelOrderRating, {});
    setShowRating(false);
  };

  return (
    <RateExperience
      showRating={showRating}
      orderNumber={ratingOrder?.orderNumber ?? ''}
      numberOfOtherProducts={ratingOrder?.numberOfOtherProducts ?? 0}
      productName={ratingOrder?.highestPriceProduct?.name ?? ''}
      productImage={ratingOrder?.productImage ?? ''}
      onRatingPress={rate}
      closeModal={close}
    />
  );
}
