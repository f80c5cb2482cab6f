/*
 * Shows the yellow button with a title, an icon before it and another at the right edge, each of
 * them optional. The props settle the frame and the title style, while the press state changes
 * nothing but the fill. During loading a spinner replaces the whole content, and presses are
 * refused as they are when the button is disabled.
 */
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableStateCallbackType,
  StyleSheet,
  View,
} from 'react-native';

import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { shadowTextstyle } from '../theme/styles';
import { CommonTypography } from '../theme/typography';
import { ButtonFrame } from './ButtonFrame';
import { ButtonIcon, type ButtonIconSource } from './ButtonIcon';
import { Spinner } from './Spinner';

export type PrimaryYellowButtonProps = {
  buttonName?: string;
  onClick?: (event: GestureResponderEvent) => void;
  disable?: boolean;
  loading?: boolean;
  icon?: ButtonIconSource;
  rightIcon?: ButtonIconSource;
  /** The icons are pictures on phones too; without it they are SVG markup there. */
  defaultImageType?: boolean;
  /**
   * Passed to the left icon only.
   */
  iconColor?: string;
  /**
   * For markup on phones this is the width of the right icon as well, unless `defaultImageType` is
   * set; `rightIconWidth` has no effect there.
   */
  iconWidth?: number;
  /**
   * For the left icon only, as the right one is given a height of 60. Markup on phones ignores
   * both and is 30 high, unless `defaultImageType` is set.
   */
  iconHeight?: number;
  rightIconWidth?: number;
  border?: boolean;
  shadow?: boolean;
  /** The fill at rest and while pressed. */
  backgroundColor?: string;
  fontSize?: number;
  testId?: string;
  /** For screen readers, when only a picture says what the button does. */
  accessibilityLabel?: string;
};

export const PrimaryYellowButton = ({
  buttonName,
  onClick,
  disable = false,
  loading = false,
  icon,
  rightIcon,
  defaultImageType = false,
  iconColor,
  iconWidth = 80,
  iconHeight = 30,
  rightIconWidth = 80,
  border = false,
  shadow = false,
  backgroundColor,
  fontSize = CommonTypography.titleThree.fontSize,
  testId = 'primary-yellow-button',
  accessibilityLabel,
}: PrimaryYellowButtonProps) => {
  const bodyStyle = ({ pressed, hovered }: PressableStateCallbackType) => {
    // The first match wins, so a button that is both loading and disabled has the loading colour,
    // and a press shows over the hover that comes with a mouse. A custom `backgroundColor` does
    // not affect the loading, disabled and hover fills.
    let fill: string = backgroundColor ?? CommonColors.yellow;
    if (loading) fill = CommonColors.starburst;
    else if (disable) fill = CommonColors.lightGrey;
    else if (pressed) fill = backgroundColor ?? CommonColors.starburst;
    else if (hovered) fill = CommonColors.yellowOpacity;
    return [styles.body, { backgroundColor: fill }];
  };
  // The line height grows with a large font but does not fall below that of `titleThree`. If that
  // were 20, a font size of 16 would keep 20 and one of 28 would get 28. `centredOnLine` is given
  // the final sizes, so they have to be set before the call.
  const titleStyle = centredOnLine({
    ...styles.title,
    fontSize,
    lineHeight: Math.max(fontSize, CommonTypography.titleThree.lineHeight),
    color: disable ? CommonColors.uiGrey : CommonColors.darkGrey,
  });

  // A disabled button keeps the width of its border and only loses the colour, so its size stays
  // the same when `disable` changes.
  return (
    <ButtonFrame
      color={border && !disable ? CommonColors.white : CommonColors.transparent}
      border={border}
      shadow={shadow}
    >
      <Pressable
        role="button"
        aria-busy={loading}
        accessibilityLabel={accessibilityLabel ?? (loading ? buttonName : undefined)}
        {...generateTestID(Platform.OS, testId)}
        disabled={disable || loading}
        onPress={onClick}
        style={bodyStyle}
      >
        {loading ? (
          <Spinner />
        ) : (
          <>
            {icon && (
              <ButtonIcon
                source={icon}
                isImage={defaultImageType}
                width={iconWidth}
                imageHeight={iconHeight}
                color={iconColor}
              />
            )}
            {!!buttonName && (
              <AppText numberOfLines={1} style={titleStyle}>
                {buttonName}
              </AppText>
            )}
            {rightIcon && (
              <View style={styles.rightIcon}>
                <ButtonIcon
                  source={rightIcon}
                  isImage={defaultImageType}
                  width={rightIconWidth}
                  imageHeight={60}
                  markupWidth={iconWidth}
                />
              </View>
            )}
          </>
        )}
      </Pressable>
    </ButtonFrame>
  );
};

/**
 * The right icon is taken out of the row, so the title stays centred as if it were not there, and
 * a long title can run beneath it. With `top` and `bottom` at 0 its box is as high as the button,
 * which lets `justifyContent` centre it.
 */
const styles = StyleSheet.create({
  body: {
    minHeight: 48,
    borderRadius: BorderRadius.Medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    ...CommonTypography.titleThree,
    ...shadowTextstyle(1).shadow,
    flexGrow: 0,
    flexShrink: 0,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  rightIcon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: Platform.OS === 'web' ? Spacing.Light : Spacing.Thin,
    justifyContent: 'center',
  },
});
