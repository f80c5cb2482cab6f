import { engagement } from '@zor/common/platform/engagement';
import { openAppSettings } from '@zor/common/platform/links';
import { requestNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { ModalWithButton } from '@zor/common/ui/dialog/ModalWithButton';
import { useState } from 'react';

export interface AllowNotificationButtonProps {
  testId: string;
  onAllowPress: () => void;
}

export function AllowNotificationButton({ testId, onAllowPress }: AllowNotificationButtonProps) {
  const [isDeniedModalVisible, setDeniedModalVisible] = useState(false);
  const hideDeniedModal = () => setDeniedModalVisible(false);

  const allow = async () => {
    if (await requestNotificationPermission()) {
      onAllowPress();
      engagement.setPushSubscriptionType('optedin');
    } else {
      setDeniedModalVisible(true);
      engagement.setPushSubscriptionType('unsubscribed');
    }
  };
  const goToSettings = () => {
    openAppSettings();
    hideDeniedModal();
  };

  return (
    <>
      <PrimaryBlackButton
        buttonName={t('Notifications:allowButton')}
        testId={testId}
        onClick={allow}
      />
      <ModalWithButton
        isVisible={isDeniedModalVisible}
        onModalClose={hideDeniedModal}
        image={images.illustration_error_question}
        title={t('Notifications:turnNotificationsOn')}
        messageBold={t('Notifications:pushNotificationsTurnedOffMessage')}
        primaryButton={{ name: t('Notifications:goToSettings'), action: goToSettings }}
      />
    </>
  );
}
