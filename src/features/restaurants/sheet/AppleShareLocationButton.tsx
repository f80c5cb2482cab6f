import { t } from '@zor/common/texts';
import { Image, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { FindRestaurantSheetStyles as styles } from './findRestaurantSheetStyles';
import { ShareLocationButton } from './ShareLocationButton';

export interface AppleShareLocationButtonProps {
  onPress: (latitude: number, longitude: number) => void;
  testId?: string;
}

/** Takes the place of the system's own location button, which needs a native view: same answer. */
export function AppleShareLocationButton({
  onPress,
  testId = 'AppleShareLocationButton',
}: AppleShareLocationButtonProps) {
  return (
    <View testID={testId}>
      <ShareLocationButton
        title={t('StoreSearch:shareCurrentLocation').toUpperCase()}
        icon={<Image source={appIcons.icon_share_location} style={styles.navIcon} />}
        onAskForLocationPermissionComplete={(position) => {
          if (position) onPress(position.coords.latitude, position.coords.longitude);
        }}
      />
    </View>
  );
}
