import { engagement } from '@zor/common/platform/engagement';
import { t } from '@zor/common/texts';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { StyleSheet, View } from 'react-native';

import { AllowNotificationButton } from './AllowNotificationButton';
import { PermissionPrompt } from './PermissionPrompt';
import { useClosePrompt } from './useClosePrompt';

export function NotificationPermissionModal() {
  const close = useClosePrompt();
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
