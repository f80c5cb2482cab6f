/*
 * Draws the text and the single button of the notice about an updated order, and leaves the effect
 * of the button to onConfirm. It takes the small size on the web and the default elsewhere.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { ModalContent } from '@zor/common/ui/modal/ModalContent';
import { ModalSize } from '@zor/common/ui/modal/sizes';

export function OrderUpdatedView({ onConfirm }: { onConfirm: () => void }) {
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
