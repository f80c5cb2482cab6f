/*
 * Shows a picture in a white box that works as a button. The side of the box is worked out from
 * the icon's size and also given to `touchReach`, and the press state only changes the opacity of
 * the whole.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';

import { testId } from '../testId';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { buttonShadowStyle } from '../theme/styles';
import { nameOfIcon } from './iconNames';
import { touchReach } from './touchReach';

export type IconButtonProps = {
  iconImage: ImageSourcePropType;
  /**
   * Called without the press event.
   */
  onPress?: () => void;
  size?: number;
  withShadow?: boolean;
  /** Invisible and without effect, but keeps its place. */
  isHidden?: boolean;
  testID?: string;
  /** For screen readers; the common icons have a name already. */
  accessibilityLabel?: string;
};

export const IconButton = ({
  iconImage,
  onPress,
  size = IconSize.Medium,
  withShadow = true,
  isHidden = false,
  testID = 'icon-button',
  accessibilityLabel = nameOfIcon(iconImage),
}: IconButtonProps) => {
  // The margin is `Spacing.Light` in total, so half of it lies on each side of the centred icon.
  const side = size + Spacing.Light;
  return (
    <Pressable
      role="button"
      aria-hidden={isHidden}
      accessibilityLabel={accessibilityLabel}
      {...testId(testID)}
      disabled={isHidden}
      onPress={() => onPress?.()}
      style={({ pressed, hovered }) => {
        // Being hidden outranks this value, so a hidden button does not show up when the pointer
        // passes over it.
        const shownOpacity = pressed || hovered ? 0.8 : 1;
        return [touchReach(side), { opacity: isHidden ? 0 : shownOpacity }];
      }}
    >
      <View
        style={[styles.box, { width: side, height: side }, withShadow && buttonShadowStyle.shadow]}
      >
        <Image source={iconImage} style={{ width: size, height: size }} />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  box: {
    // Below the browser's focus ring, which belongs to the button around it.
    zIndex: -1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
    borderRadius: BorderRadius.Medium,
  },
});
