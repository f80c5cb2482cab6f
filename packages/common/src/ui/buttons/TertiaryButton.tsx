/*
 * Draws a pressable box with an optional icon before an upper-case title. The caller's colours are
 * resolved first, then a style function picks the fill again for each press or hover state. A
 * disabled button is drawn at half opacity, and Pressable holds its presses back. It keeps no
 * state of its own, and onClick is called without the press event.
 */
import {
  Image,
  type ImageSourcePropType,
  Platform,
  Pressable,
  type PressableStateCallbackType,
  StyleSheet,
} from 'react-native';

import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { shadowTextstyle } from '../theme/styles';
import { CommonTypography } from '../theme/typography';

export type TertiaryButtonProps = {
  title: string;
  onClick: () => void;
  disabled?: boolean;
  icon?: ImageSourcePropType;
  /** "white", "yellow", "grey", "transparent" or a colour. */
  bgColor?: string | null;
  borderColor?: string | null;
  numberOfLines?: number;
  testId?: string;
};

/**
 * The lookup is exact and case-sensitive; a name without an entry, such as "transparent" or
 * "#fff", goes to the style as it stands.
 */
const namedColors: Record<string, string> = {
  white: CommonColors.white,
  yellow: CommonColors.yellow,
  grey: CommonColors.lightGrey,
};
const resolveColor = (name: string) => namedColors[name] ?? name;

export const TertiaryButton = ({
  title,
  onClick,
  disabled = false,
  icon,
  bgColor = 'grey',
  borderColor,
  numberOfLines,
  testId,
}: TertiaryButtonProps) => {
  // Leaving bgColor out and passing null differ: undefined takes the default "grey" and so
  // lightGrey, while null ends in lightestGrey.
  const resting = bgColor == null ? CommonColors.lightestGrey : resolveColor(bgColor);
  const style = ({ pressed, hovered }: PressableStateCallbackType) => {
    let fill = resting;
    // Pressed is tested first because a mouse that presses also hovers, and the press has to show.
    if (pressed) fill = CommonColors.starburst;
    else if (hovered) fill = CommonColors.starburstOpacity;
    return [
      styles.button,
      { backgroundColor: fill, opacity: disabled ? 0.5 : 1 },
      borderColor != null && { borderWidth: 2, borderColor: resolveColor(borderColor) },
    ];
  };
  // On the web the caller's numberOfLines is ignored: the title stays on one line and may shrink
  // to 70% of its size.
  const lines =
    Platform.OS === 'web'
      ? { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.7 }
      : { numberOfLines };
  return (
    <Pressable
      role="button"
      {...generateTestID(Platform.OS, testId || 'tertiary-button')}
      disabled={disabled}
      onPress={() => onClick()}
      style={style}
    >
      {icon && <Image source={icon} style={styles.icon} />}
      <AppText {...lines} style={styles.title}>
        {title}
      </AppText>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: Spacing.Thin,
    borderRadius: BorderRadius.Medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: IconSize.Regular, height: IconSize.Regular, marginRight: Spacing.ExtraThin },
  title: {
    ...centredOnLine(CommonTypography.titleThree),
    ...shadowTextstyle(1).shadow,
    flexShrink: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
