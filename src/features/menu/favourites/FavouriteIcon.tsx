import { nameOfIcon } from '@zor/common/ui/buttons/iconNames';
import { touchReach } from '@zor/common/ui/buttons/touchReach';
import { testId } from '@zor/common/ui/testId';
import { IconSize } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, Pressable } from 'react-native';

interface FavouriteIconProps {
  icon: ImageSourcePropType;
  id: string;
  /** For screen readers; otherwise the icon's own name. */
  label?: string;
  onPress: () => void;
}

export const FavouriteIcon = ({ icon, id, label, onPress }: FavouriteIconProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label ?? nameOfIcon(icon)}
    {...testId(id)}
    onPress={onPress}
    style={touchReach(IconSize.Medium)}
  >
    <Image source={icon} style={{ width: IconSize.Medium, height: IconSize.Medium }} />
  </Pressable>
);
