/*
 * Puts the texts and image of the abandon question into a dialog and hands each answer to a
 * callback. It keeps no state: the parent decides whether it is visible.
 */
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

interface RecentOrderAbandonModalProps {
  isVisible: boolean;
  /**
   * Called here only with false, when the dialog is closed without an answer. The answer callbacks
   * have to hide the dialog themselves, as keepCart does in the container.
   */
  setAbandonModalVisible: (isVisible: boolean) => void;
  abandonOrder: () => void;
  keepCart: () => void;
}

/** Asks whether a new order drops the cart. */
export const RecentOrderAbandonModal = ({
  isVisible,
  setAbandonModalVisible,
  abandonOrder,
  keepCart,
}: RecentOrderAbandonModalProps) => (
  <ModalWithButton
    isVisible={isVisible}
    image={images.illustration_error}
    title={t('CheckoutPayment:abandonTitle')}
    message={t('CheckoutPayment:abandonLabel')}
    primaryButton={{
      name: t('CheckoutPayment:abandonDelButton').toUpperCase(),
      action: abandonOrder,
    }}
    secondaryButton={{ name: t('CheckoutPayment:continueButton'), action: keepCart }}
    onModalClose={() => setAbandonModalVisible(false)}
  />
);
