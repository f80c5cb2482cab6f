/*
 * Shows the black button with its title and price inside a `ButtonFrame`, followed by a `SafeArea`
 * if asked for. The props are first turned into shared attributes, a fill and the content, which
 * then go either to a `TouchStartButton` or to an ordinary `Pressable`. Looks and press handling
 * are decided apart, so that `disguisedDisable` can let presses through without changing the fill.
 */
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableStateCallbackType,
  StyleSheet,
  View,
} from 'react-native';

import { getFormattedPrice } from '../../domain/format/prices';
import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { ButtonFrame } from './ButtonFrame';
import { SafeArea } from './SafeArea';
import { Spinner } from './Spinner';
import { TouchStartButton } from './TouchStartButton';

export enum PrimaryBlackButtonBackgroundColor {
  WHITE = 'white',
}

export type PrimaryBlackButtonProps = {
  buttonName?: string;
  onClick?: (event: GestureResponderEvent) => void;
  disable?: boolean;
  loading?: boolean;
  /** Dollars. */
  price?: number;
  /** Takes presses while it looks disabled or loading. */
  disguisedDisable?: boolean;
  /** Acts when the touch begins instead of when it ends. */
  useOnResponderGrant?: boolean;
  /**
   * Adds a white strip below the frame, as high as the device's bottom inset.
   */
  applySafeArea?: boolean;
  /**
   * Without it the frame is transparent and has no width, but `shadow` still applies.
   */
  border?: boolean;
  /** Rounds the frame of a button that does not stand at the edge of the screen. */
  roundedBorder?: boolean;
  /** Colour of the frame that `border` draws. */
  backgroundColor?: PrimaryBlackButtonBackgroundColor;
  shadow?: boolean;
  testId?: string;
};

export const PrimaryBlackButton = ({
  buttonName,
  onClick,
  disable = false,
  loading = false,
  price,
  disguisedDisable = false,
  useOnResponderGrant = false,
  applySafeArea = false,
  border = false,
  roundedBorder = false,
  backgroundColor,
  shadow = false,
  testId = 'primary-black-button',
}: PrimaryBlackButtonProps) => {
  // Being disabled turns the frame white whatever `backgroundColor` says.
  const whiteFrame = disable || backgroundColor === PrimaryBlackButtonBackgroundColor.WHITE;
  const frameColor = whiteFrame ? CommonColors.white : CommonColors.yellow;

  const bodyStyle = ({ pressed, hovered }: PressableStateCallbackType) => {
    let fill: string = CommonColors.black;
    // The first match wins: a disabled button stays grey even if it is loading or takes presses,
    // and a press or hover shows over the loading shade.
    if (disable) fill = CommonColors.lightGrey;
    else if (pressed || hovered) fill = 'rgba(51, 51, 51, 1)';
    else if (loading) fill = CommonColors.semiDarkGrey;
    return [styles.body, { backgroundColor: fill }];
  };
  // The label names the button while the spinner stands in place of its title.
  const shared = {
    disabled: (disable || loading) && !disguisedDisable,
    accessibilityLabel: loading ? buttonName : undefined,
    'aria-busy': loading,
    ...generateTestID(Platform.OS, testId),
  };
  const textColor = (color: string) => ({ color: disable ? CommonColors.uiGrey : color });
  // A price of 0 counts as none. The `!!` matters: a bare 0 would itself be rendered, and React
  // Native does not accept a number outside a text.
  const content = loading ? (
    <Spinner />
  ) : (
    <>
      {!!price && <View style={styles.side} />}
      <AppText
        adjustsFontSizeToFit
        numberOfLines={1}
        style={[styles.title, textColor(CommonColors.yellow)]}
      >
        {buttonName}
      </AppText>
      {!!price && (
        <AppText style={[styles.side, styles.price, textColor(CommonColors.white)]}>
          {getFormattedPrice(price)}
        </AppText>
      )}
    </>
  );

  // `TouchStartButton` gets a finished style, worked out with `pressed` as false, and so does not
  // take on the pressed shade. `Pressable` gets the function and calls it with its own state.
  return (
    <>
      <ButtonFrame
        color={border ? frameColor : CommonColors.transparent}
        border={border}
        rounded={roundedBorder}
        shadow={shadow}
      >
        {useOnResponderGrant ? (
          <TouchStartButton {...shared} onTouch={onClick} style={bodyStyle({ pressed: false })}>
            {content}
          </TouchStartButton>
        ) : (
          <Pressable role="button" {...shared} onPress={onClick} style={bodyStyle}>
            {content}
          </Pressable>
        )}
      </ButtonFrame>
      {applySafeArea && <SafeArea />}
    </>
  );
};

const styles = StyleSheet.create({
  body: {
    minHeight: 44,
    borderRadius: BorderRadius.Medium,
    paddingHorizontal: Spacing.Light,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    ...centredOnLine(CommonTypography.titleThree),
    flexShrink: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  // Equal sides keep the title centred; they give way to a long one, but never the price.
  side: { flex: 1 },
  price: { ...CommonTypography.btnPrice, minWidth: 60, textAlign: 'right' },
});
