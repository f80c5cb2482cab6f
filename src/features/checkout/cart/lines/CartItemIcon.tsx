/*
 * Draws an icon as a button whose touch area and image both start from the regular icon size. A
 * disabled button takes no presses and turns grey, whatever tint the caller gave.
 */
import { nameOfIcon } from '@zor/common/ui/buttons/iconNames';
import { touchReach } from '@zor/common/ui/buttons/touchReach';
import { Colors } from '@zor/common/ui/theme/palette';
import { IconSize } from '@zor/common/ui/theme/scales';
import { Image, type ImageSourcePropType, Pressable } from 'react-native';

interface CartItemIconProps {
  icon: ImageSourcePropType;
  /** For screen readers; the common icons have a name already. */
  label?: string;
  tint?: { tintColor?: string };
  disabled: boolean;
  onPress: () => void;
}

/**
 * An undefined tint leaves the image in its own colours.
 */
export const iconStyles = (isGrey: boolean) => ({
  tintColor: isGrey ? Colors.uiGrey : undefined,
});

/**
 * A given label wins over the name looked up from the icon.
 */
export const CartItemIcon = ({ icon, label, tint, disabled, onPress }: CartItemIconProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label ?? nameOfIcon(icon)}
    disabled={disabled}
    onPress={onPress}
    style={touchReach(IconSize.Regular)}
  >
    <Image
      source={icon}
      {...(disabled ? iconStyles(true) : tint)}
      style={{ width: IconSize.Regular, height: IconSize.Regular }}
    />
  </Pressable>
);
