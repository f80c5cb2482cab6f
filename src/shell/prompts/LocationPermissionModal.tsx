import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { View } from 'react-native';

import { ShareLocationButton } from '../../features/restaurants/sheet/ShareLocationButton';
import { useCloseScreen } from '../../navigation/useCloseScreen';
import { PermissionPrompt } from './PermissionPrompt';

export function LocationPermissionModal() {
  const close = useCloseScreen();
  return (
    <PermissionPrompt
      testId="ShareLocation"
      title={t('OrderManagement:shareLocationMessageTitle')}
      message={t('OrderManagement:shareLocationMessageBody')}
      onBack={close}
    >
      <View style={{ flex: 1 }} {...testId('ShareLocationButton')}>
        <ShareLocationButton
          title={t('OrderManagement:nextButton')}
          shownInLocationPermissionModal
          onAskForLocationPermissionComplete={close}
        />
      </View>
    </PermissionPrompt>
  );
}
