import { HttpStatus } from '@zor/common/data/http/httpStatus';
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { ErrorModalState } from '@zor/common/domain/order/constants';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

/** Several screens of the stack hold one; the screen in front shows it. */
export function OrderErrorModal() {
  const dispatch = useAppDispatch();
  const isFailed = useAppSelector(
    ({ order }) => order.displayGenericOrderError === ErrorModalState.ERROR,
  );
  const error = useAppSelector(({ order }) => order.getOrderError);
  const isRefused = Number(error?.statusCode) === HttpStatus.BadRequest;
  const close = () => dispatch(orderActions.setDisplayErrorModal(ErrorModalState.CLOSED));
  return (
    <ModalWithButton
      small
      isVisible={isFailed}
      image={images.illustration_error}
      title={t('CheckoutPayment:unExpectedStatusTitle')}
      messageBold={(isRefused && error?.message) || t('CheckoutPayment:unExpectedStatusMessage')}
      primaryButton={{ name: t('CheckoutPayment:okGotItButton'), action: close }}
      onModalClose={close}
    />
  );
}
