import { abandonOrder } from '@zor/common/data/order/abandonOrder';
import { useAppStore } from '@zor/common/data/store/hooks';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

export interface AbandonOrderModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** On to the order set-up, with the order or without it. */
  onLeave: () => void;
}

export function AbandonOrderModal({ isVisible, onClose, onLeave }: AbandonOrderModalProps) {
  const store = useAppStore();
  const isCoffeeLoyaltyOn = useFeatureIsOn(FeatureFlags.COFFEE_LOYALTY);
  const abandon = () => {
    abandonOrder(store, isCoffeeLoyaltyOn);
    onLeave();
  };
  return (
    <ModalWithButton
      isVisible={isVisible}
      image={images.illustration_error_question}
      title={t('CheckoutPayment:saveOrderTitle')}
      messageBold={t('CheckoutPayment:saveOrderLabel')}
      primaryButton={{ name: t('CheckoutPayment:saveButton'), action: onLeave }}
      secondaryButton={{ name: t('CheckoutPayment:abandonButton'), action: abandon }}
      onModalClose={onClose}
    />
  );
}
