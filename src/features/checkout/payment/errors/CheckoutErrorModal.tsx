import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useEffect } from 'react';

import { checkoutErrorWords } from './checkoutErrorWords';
import { retryCheckout } from './retryCheckout';

/** Says why an order was not placed and makes ready for another try. */
export function CheckoutErrorModal() {
  const store = useAppStore();
  const retry = () => retryCheckout(store);
  const checkout = useAppSelector((state) => state.checkout);
  const orderError = useAppSelector((state) => state.order.getOrderError);
  useEffect(() => {
    // One that another screen left behind is none of this one's.
    if (store.getState().checkout.error) retryCheckout(store);
  }, [store]);
  const words = checkout.loading ? undefined : checkoutErrorWords(checkout, orderError);
  return (
    <ModalWithButton
      small
      isVisible={!!words}
      image={images.illustration_error}
      title={words?.title}
      messageBold={words?.message}
      primaryButton={{ name: words?.button ?? '', action: retry }}
      onModalClose={retry}
    />
  );
}
