/*
 * Shows a window about the updated order for as long as showOrderUpdatedModal is set in the store.
 * The window keeps no state of its own: confirming or going back clears the flag, and that closes
 * it.
 */
import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { ModalContent } from '@zor/common/ui/modal/ModalContent';
import { ModalWindow } from '@zor/common/ui/modal/ModalWindow';
import { ModalSize } from '@zor/common/ui/modal/sizes';

/**
 * Only the content, without store access; the caller decides what confirming does. The web gets
 * the small size, other platforms the default.
 */
function OrderUpdatedView({ onConfirm }: { onConfirm: () => void }) {
  return (
    <ModalContent
      title={t('OrderManagement:OrderUpdated')}
      description={t('OrderManagement:OrderDescription')}
      actionButtonTitle={t('OrderManagement:GotIt')}
      onActionTap={onConfirm}
      size={operatingSystem.name === 'web' ? ModalSize.small : ModalSize.default}
    />
  );
}

/** Tells that the cart was priced anew after another kind of order was chosen. */
export function OrderUpdatedNotice() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector((state) => state.order.showOrderUpdatedModal);
  // Serves both the button and the back action. If either left the flag set, the window would stay
  // open.
  const confirm = () => dispatch(orderActions.setShowOrderUpdatedModal(false));
  return (
    <ModalWindow isVisible={isDue} onBack={confirm}>
      <OrderUpdatedView onConfirm={confirm} />
    </ModalWindow>
  );
}
