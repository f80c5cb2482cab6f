/*
 * Draws a pill with a short label, or a plain dot when there is none. `size` sets the height, the
 * least width and the radius, and the font size is derived from it. Numbers with too many digits
 * are shortened before they are shown.
 */
import { memo } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

/**
 * `size` accepts other numbers too. The font is 6 smaller than the badge, so `smallest` leaves 0
 * for it and suits only a badge without a label.
 */
export enum BadgeSizes {
  smallest = 6,
  extraSmall = 10,
  small = 14,
  medium = 16,
  default = 20,
  large = 24,
}

export type BadgeProps = ViewProps & {
  label?: string | number | null;
  size?: number;
  labelColor?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Digits that a count may have, 1 to 4: a larger one shows as "9+", "99+" … */
  labelFormatterLimit?: number;
  labelProps?: Omit<TextProps, 'style'>;
};

const formatLabel = (label: string | number, digits: number) => {
  // Any other limit, such as 0 or 5, turns the shortening off.
  if (![1, 2, 3, 4].includes(digits)) return label;
  // For 2 digits this is 10 ** 2 - 1 = 99: 99 stays, 100 becomes "99+".
  const largest = 10 ** digits - 1;
  // Text that does not begin with a number parses to NaN, which is never larger, and so stays as
  // it is.
  return parseInt(String(label), 10) > largest ? `${largest}+` : label;
};

/**
 * `memo` compares props by identity, so a style object made anew on each render draws the badge
 * again.
 */
export const Badge = memo(function Badge({
  label,
  size = BadgeSizes.default,
  labelColor = CommonColors.black,
  backgroundColor = CommonColors.yellow,
  containerStyle,
  labelStyle,
  labelFormatterLimit = 1,
  labelProps,
  ...containerProps
}: BadgeProps) {
  // Lets 0 through as a label; only null and undefined give the dot.
  const hasLabel = label != null;
  // The default size of 20 gives a font of 14 on a line of 18.
  const fontSize = size - 6;
  return (
    <View
      {...containerProps}
      style={[
        styles.badge,
        { height: size, minWidth: size, borderRadius: size / 2, backgroundColor },
        hasLabel && styles.withLabel,
        containerStyle,
      ]}
    >
      {hasLabel && (
        <AppText
          numberOfLines={1}
          {...labelProps}
          style={[
            styles.label,
            { fontSize, lineHeight: fontSize + 4, color: labelColor },
            labelStyle,
          ]}
        >
          {formatLabel(label, labelFormatterLimit)}
        </AppText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  badge: {
    marginHorizontal: Spacing.ExtraThin,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  withLabel: { paddingHorizontal: Spacing.ExtraThin },
  label: {
    ...CommonTypography.bodyBold,
    textAlign: 'center',
    textAlignVertical: 'center',
    ...(Platform.OS !== 'web' && { left: 0.5 }),
  },
});
