/*
 * Asks for a second confirmation before a reward is used up. Both buttons and the closing of the
 * dialog hide it through the caller's flag, but just the primary one goes on to onConfirm.
 */
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';

export interface RewardWarningModalProps {
  isVisible: boolean;
  setShowRewardWarning: (isDue: boolean) => void;
  onConfirm: () => void;
}

export function RewardWarningModal({
  isVisible,
  setShowRewardWarning,
  onConfirm,
}: RewardWarningModalProps) {
  const goBack = () => setShowRewardWarning(false);
  // Hides the warning first, so it is already on its way out when the order goes on.
  const confirmWarningModal = () => {
    goBack();
    onConfirm();
  };
  return (
    <ModalWithButton
      isVisible={isVisible}
      testId="reward-warning-moodal"
      modalId="reward-warning-moodal"
      image={images.illustration_error_question}
      title={t('Loyalty:loyaltyWarningTitle')}
      messageBold={t('Loyalty:loyaltyWarningCopy')}
      primaryButton={{ name: t('Loyalty:loyaltyWarningConfirm'), action: confirmWarningModal }}
      secondaryButton={{ name: t('Loyalty:loyaltyWarningBack'), action: goBack }}
      onModalClose={goBack}
    />
  );
}
