/*
 * Shows an outlined button with a title, a price and an icon on either side. The fill is kept as
 * state, which the start and end of a press switch, while border and text colours are worked out
 * from `disable` on each render. The price and the icons compete for the same places, and an icon
 * wins.
 */
import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';

import { getFormattedPrice } from '../../domain/format/prices';
import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { shadowTextstyle } from '../theme/styles';
import { CommonTypography } from '../theme/typography';
import { Spinner } from './Spinner';

export type SecondaryButtonProps = {
  buttonName: string;
  /** Called while `loading` too: guard against sending twice. */
  onClick?: (event: GestureResponderEvent) => void;
  disable?: boolean;
  /**
   * Swaps the whole content for a spinner; the title is then given to screen readers as the label.
   */
  loading?: boolean;
  /** Dollars. */
  price?: number;
  /**
   * Also removes the empty box that balances the price on the left.
   */
  icon?: ReactNode;
  /**
   * Takes the place of the price, which is then not shown.
   */
  rightIcon?: ReactNode;
  /**
   * The fill at rest; a press shows `starburst` whatever is set here.
   */
  buttonColor?: string;
  testId?: string;
};

export const SecondaryButton = ({
  buttonName,
  onClick,
  disable = false,
  loading = false,
  price,
  icon,
  rightIcon,
  buttonColor = CommonColors.white,
  testId = 'SecondaryButton',
}: SecondaryButtonProps) => {
  const [fill, setFill] = useState<string>(buttonColor);
  const color: TextStyle = { color: disable ? CommonColors.uiGrey : CommonColors.black };
  return (
    <Pressable
      role="button"
      aria-busy={loading}
      accessibilityLabel={loading ? buttonName : undefined}
      {...generateTestID(Platform.OS, testId)}
      disabled={disable}
      onPress={onClick}
      onPressIn={() => setFill(CommonColors.starburst)}
      onPressOut={() => setFill(buttonColor)}
      style={[
        styles.button,
        {
          backgroundColor: fill,
          borderColor: disable ? CommonColors.lightGrey : CommonColors.yellow,
        },
      ]}
    >
      {loading ? (
        <Spinner color={CommonColors.switchGrey} />
      ) : (
        <>
          {!!price && !icon && <View style={styles.side} />}
          {icon}
          <AppText style={[styles.title, !icon && !rightIcon && styles.wideTitle, color]}>
            {buttonName}
          </AppText>
          {!!price && !rightIcon && (
            <AppText style={[styles.side, styles.price, color]}>{getFormattedPrice(price)}</AppText>
          )}
          {rightIcon}
        </>
      )}
    </Pressable>
  );
};

/**
 * Without icons the title takes two shares of the width, and the empty box and the price one each:
 * of 200 points the title gets 100 and each side 50, which keeps it centred. With an icon the
 * title is only as wide as its text.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: 44,
    paddingVertical: Spacing.Thin,
    paddingHorizontal: Spacing.Light,
    borderWidth: 2,
    borderRadius: BorderRadius.Medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    ...centredOnLine(CommonTypography.titleThree),
    ...shadowTextstyle(1).shadow,
    textAlign: 'center',
  },
  wideTitle: { flex: 2 },
  side: { flex: 1 },
  price: { ...CommonTypography.btnPrice, textAlign: 'right' },
});
