import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useEffect } from 'react';

import { checkoutErrorWords } from './checkoutErrorWords';

interface CheckoutErrorModalProps {
  onModalActionButtonPress: () => void;
}

/** Says why an order was not placed and makes ready for another try. */
export function CheckoutErrorModal({ onModalActionButtonPress }: CheckoutErrorModalProps) {
  const store = useAppStore();
  const checkout = useAppSelector((state) => state.checkout);
  const orderError = useAppSelector((state) => state.order.getOrderError);
  useEffect(() => {
    // One that another screen left behind is none of this one's.
    if (store.getState().checkout.error) onModalActionButtonPress();
  }, [store, onModalActionButtonPress]);
  const words = checkout.loading ? undefined : checkoutErrorWords(checkout, orderError);
  return (
    <ModalWithButton
      small
      isVisible={!!words}
      image={images.illustration_error}
      title={words?.title}
      messageBold={words?.message}
      primaryButton={{ name: words?.button ?? '', action: onModalActionButtonPress }}
      onModalClose={onModalActionButtonPress}
    />
  );
}
