import { useNavigation } from '@react-navigation/native';
import { engagement } from '@zor/common/platform/engagement';
import { checkNotificationPermission } from '@zor/common/platform/permissions/notifications';
import { useEffect } from 'react';

import { navigate } from '../../../navigation/navigate';

/** The order shows first. Browsers would also take two screens at once for one step back. */
const QUESTION_MS = 500;

/** Whoever waits for an order will want to be told when it is ready. */
export function useNotificationQuestion() {
  const navigation = useNavigation();
  useEffect(() => {
    const timer = setTimeout(async () => {
      const isGranted = await checkNotificationPermission();
      if (isGranted) engagement.setPushSubscriptionType('optedin');
      else if (isGranted === false && navigation.isFocused()) navigate('NotificationPermission');
    }, QUESTION_MS);
    return () => clearTimeout(timer);
  }, [navigation]);
}
