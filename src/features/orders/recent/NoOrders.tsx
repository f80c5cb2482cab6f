/*
 * Fills the space of an empty order list with one of two messages: after a failed load it offers
 * the caller's retry, otherwise it offers the menu and leaves onTryAgain unused.
 */
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';

import { navigate } from '../../../navigation/navigate';

export interface NoOrdersProps {
  /** There may be some, but they could not be loaded. */
  hasFailed: boolean;
  onTryAgain: () => void;
}

export const NoOrders = ({ hasFailed, onTryAgain }: NoOrdersProps) =>
  hasFailed ? (
    <ErrorView message={t('Error:defaultErrorMessage')} onTryAgain={onTryAgain} />
  ) : (
    <ErrorView
      img={images.illustration_error_question}
      heading="NO ORDERS YET"
      btnTitle={t('CheckoutPayment:viewMenu')}
      onTryAgain={() => navigate('Menu')}
    />
  );
