/*
 * Draws one provider button with an icon at the left and a centred title. Pressable calls frame
 * with its current state, and frame returns the row style with a matching background.
 */
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { BorderRadius, IconSize, Spacing } from '@zor/common/ui/theme/scales';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type PressableStateCallbackType,
  StyleSheet,
} from 'react-native';

interface SocialMediaButtonProps {
  /**
   * Also the first part of both test ids, so they change with the text: "Google" gives
   * "GoogleSocialMediaLogin".
   */
  title: string;
  icon: ImageSourcePropType;
  /**
   * Called without arguments; the press event stays in the button.
   */
  onPress: () => void;
}

/**
 * Hover is tested before press, so a button that is both keeps the hover colour. The pressed
 * colour shows when there is no hover, as with a finger.
 */
const frame = ({ pressed, hovered }: PressableStateCallbackType) => {
  let backgroundColor: string = Colors.white;
  if (hovered) backgroundColor = Colors.starburstOpacity;
  else if (pressed) backgroundColor = Colors.starburst;
  // The background comes last in the array, because later styles override earlier ones.
  return [styles.row, { backgroundColor }];
};

export const SocialMediaButton = ({ title, icon, onPress }: SocialMediaButtonProps) => (
  <Pressable
    role="button"
    onPress={() => onPress()}
    style={frame}
    {...testId(`${title}SocialMediaLogin`)}
  >
    <Image source={icon} style={styles.icon} {...testId(`${title}SocialMediaIcon`)} />
    <AppText style={styles.title}>{title}</AppText>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.Light,
    borderRadius: BorderRadius.Medium,
  },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  // As far from the right as the icon is wide, so that the title stands in the middle.
  title: { ...Typography.bodyBold, flex: 1, marginRight: IconSize.Regular, textAlign: 'center' },
});
