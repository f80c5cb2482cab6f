/*
 * Draws an icon as a pressable button whose spoken name is looked up from the icon itself, so a
 * new icon needs a name there too. `disabled` both blocks the press and greys the icon.
 */
import { Image, type ImageSourcePropType, Platform, Pressable } from 'react-native';

import { nameOfIcon } from '../buttons/iconNames';
import { touchReach } from '../buttons/touchReach';
import { generateTestID } from '../testId';
import { CommonColors } from '../theme/palette';

export type QuantityButtonProps = {
  icon: ImageSourcePropType;
  size: number;
  /**
   * Left out, the enabled icon gets no tint and keeps its own colours; while disabled, grey wins
   * over it.
   */
  color?: string;
  testId: string;
  disabled: boolean;
  onPress: () => void;
};

export const QuantityButton = ({
  icon,
  size,
  color,
  testId,
  disabled,
  onPress,
}: QuantityButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel={nameOfIcon(icon)}
    disabled={disabled}
    onPress={onPress}
    style={touchReach(size)}
    {...generateTestID(Platform.OS, testId)}
  >
    <Image
      source={icon}
      tintColor={disabled ? CommonColors.uiGrey : color}
      style={{ width: size, height: size }}
    />
  </Pressable>
);
