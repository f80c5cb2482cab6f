/*
 * Frames `ShareLocationButton` with a minimum height and rounded corners, and splits its single
 * callback in two: coordinates go to `onPress`, an answer without a position to `onNoPosition`.
 */
import { t } from '@zor/common/texts';
import { Image, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { FindRestaurantSheetStyles } from './findRestaurantSheetStyles';
import { ShareLocationButton } from './ShareLocationButton';

interface AppleShareLocationButtonProps {
  cornerRadius?: number;
  height?: number;
  /**
   * Called once a position has been read, not at the moment of the press.
   */
  onPress: (latitude: number, longitude: number) => void;
  /**
   * Covers a refusal as well as a granted permission that yielded no position.
   */
  onNoPosition: () => void;
  testId?: string;
}

/** Takes the place of the system's own location button, which needs a native view: same answer. */
export function AppleShareLocationButton({
  cornerRadius = 8,
  height = 41,
  onPress,
  onNoPosition,
  testId = 'AppleShareLocationButton',
}: AppleShareLocationButtonProps) {
  return (
    <View
      testID={testId}
      style={[styles.button, { minHeight: height, borderRadius: cornerRadius }]}
    >
      <ShareLocationButton
        title={t('StoreSearch:shareCurrentLocation').toUpperCase()}
        icon={
          <Image source={appIcons.icon_share_location} style={FindRestaurantSheetStyles.navIcon} />
        }
        onAskForLocationPermissionComplete={(position) => {
          if (position) onPress(position.coords.latitude, position.coords.longitude);
          else onNoPosition();
        }}
      />
    </View>
  );
}

/**
 * Clips the button inside to the frame's corner radius.
 */
export const styles = StyleSheet.create({ button: { overflow: 'hidden' } });
