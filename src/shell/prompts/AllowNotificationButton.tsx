import { engagement } from '@zor/common/platform/engagement';
import { requestNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { NotificationsOffDialog } from '@zor/common/ui/dialog/NotificationsOffDialog';
import { useState } from 'react';

export interface AllowNotificationButtonProps {
  testId: string;
  onAllowPress: () => void;
}

export function AllowNotificationButton({ testId, onAllowPress }: AllowNotificationButtonProps) {
  const [isDeniedModalVisible, setDeniedModalVisible] = useState(false);

  const allow = async () => {
    if (await requestNotificationPermission()) {
      onAllowPress();
      engagement.setPushSubscriptionType('optedin');
    } else {
      setDeniedModalVisible(true);
      engagement.setPushSubscriptionType('unsubscribed');
    }
  };

  return (
    <>
      <PrimaryBlackButton
        buttonName={t('Notifications:allowButton')}
        testId={testId}
        onClick={allow}
      />
      <NotificationsOffDialog
        isVisible={isDeniedModalVisible}
        onClose={() => setDeniedModalVisible(false)}
      />
    </>
  );
}
