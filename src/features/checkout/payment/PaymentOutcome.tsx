import { memberCardOf } from '@zor/common/data/checkout/settlePayments';
import { CheckoutAction, type PaymentDoubt } from '@zor/common/data/checkout/slice';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useEffect } from 'react';

import { useIsLayerOpen } from '../../../navigation/useIsLayerOpen';
import { usePaidOrder } from './flow/usePaidOrder';

const words = (stage?: PaymentDoubt['stage']) => {
  switch (stage) {
    case 'confirming':
      return [t('CheckoutPayment:timeoutTitle'), t('CheckoutPayment:timeoutDesc')];
    case 'unconfirmed':
      return [t('CheckoutPayment:errorTimeoutTitle'), t('CheckoutPayment:errorTimeoutDesc')];
    case 'notPlaced':
      return [t('CheckoutPayment:orderNotPlacedTitle'), t('CheckoutPayment:orderNotPlacedDesc')];
    default:
      return [t('CheckoutPayment:inProgressTitle'), t('CheckoutPayment:inProgressDesc')];
  }
};

/** Follows payments on every screen, after a restart too, and tells while their outcome is open. */
export function PaymentOutcome() {
  const { dispatch } = useAppStore();
  const doubt = useAppSelector((state) => state.checkout.doubt);
  const memberCard = useAppSelector(memberCardOf);
  // The back end tells members of their orders only while they are signed in.
  useEffect(() => void dispatch(CheckoutAction.settlePayments()), [dispatch, memberCard]);
  usePaidOrder();
  const isLayerOpen = useIsLayerOpen();

  const [title, message] = words(doubt?.stage);
  const close = () => dispatch(CheckoutAction.closeDoubt());
  const isOpen = doubt?.stage === 'confirming' || doubt?.stage === 'another';
  return (
    <ModalWithButton
      small
      isVisible={!!doubt && !isLayerOpen}
      image={images.illustration_error}
      title={title}
      message={message}
      messageBold={doubt?.amount ? getFormattedPrice(doubt.amount) : undefined}
      primaryButton={
        isOpen
          ? {
              name: t('CheckoutPayment:checkAgainButton'),
              action: () => dispatch(CheckoutAction.settlePayments(doubt.orderId)),
            }
          : { name: t('CheckoutPayment:okGotItButton'), action: close }
      }
      secondaryButton={
        doubt?.stage === 'another'
          ? {
              name: t('CheckoutPayment:orderAndPayButton'),
              action: () => dispatch(CheckoutAction.payDespiteDoubt()),
            }
          : undefined
      }
      onModalClose={close}
    />
  );
}
