/*
 * Joins the caller's loading flag with the payment state of the store into one full-screen loader.
 * The processing animation and text appear just for the payment part; plain loading shows neither.
 */
import { isPaymentAwaited } from '@zor/common/data/order/selectors';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { orderProcessingAnimation } from '@zor/common/ui/artwork/animations';
import { LoadingScreen } from '@zor/common/ui/loading/LoadingScreen';
import { useState } from 'react';

/** Covers the page that an order is paid on until its status has taken the page's place. */
export function ProcessingCover({ isLoading }: { isLoading: boolean }) {
  const isAwaited = useAppSelector(isPaymentAwaited);
  const isPaid = useAppSelector((state) => state.checkout.paymentSuccess);
  const [isPayPage, setPayPage] = useState(isAwaited);
  // Setting state while rendering makes React render again at once; the second condition ends that
  // after one round. Nothing sets it back, so it lasts until the unmount.
  if (isAwaited && !isPayPage) setPayPage(true);
  const isProcessing = isAwaited || (isPayPage && isPaid);
  return (
    <LoadingScreen
      fullscreen
      loading={isLoading || isProcessing}
      textAnimation={isProcessing ? orderProcessingAnimation : undefined}
      description={isProcessing ? t('OrderManagement:orderProcessingDescription') : undefined}
    />
  );
}
