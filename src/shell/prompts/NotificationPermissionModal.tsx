import { engagement } from '@zor/common/platform/engagement';
import { requestNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { NotificationsOffDialog } from '@zor/common/ui/dialog/NotificationsOffDialog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCloseScreen } from '../../navigation/useCloseScreen';
import { PermissionPrompt } from './PermissionPrompt';

interface AllowNotificationButtonProps {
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

export function NotificationPermissionModal() {
  const close = useCloseScreen();
  const deny = () => {
    close();
    engagement.setPushSubscriptionType('unsubscribed');
  };
  return (
    <PermissionPrompt
      testId="PushNotifications"
      imageTestId="PushNotificationsImg"
      title={t('Notifications:pushNotifications')}
      message={t('Notifications:pushNotificationsDescription')}
      onBack={close}
    >
      <View style={styles.half}>
        <TertiaryButton
          testId="DenyNotificationButton"
          title={t('Notifications:denyButton')}
          onClick={deny}
        />
      </View>
      <View style={styles.half}>
        <AllowNotificationButton testId="AllowNotificationButton" onAllowPress={close} />
      </View>
    </PermissionPrompt>
  );
}

const styles = StyleSheet.create({ half: { flex: 1 } });
