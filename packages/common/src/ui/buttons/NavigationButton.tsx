/*
 * Shows a pressable row with a title, a subtitle and a count between two icons, of which only the
 * title is required. The press and hover state goes to `rowStyle` alone, which picks the
 * background; everything else follows from the props.
 */
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  Platform,
  Pressable,
  type PressableStateCallbackType,
  StyleSheet,
  View,
} from 'react-native';

import { Badge } from '../content/Badge';
import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export enum NavigationButtonIconSize {
  BIG = 'big',
  SMALL = 'small',
}

export type NavigationButtonProps = {
  title: string;
  subtitle?: string;
  onClick?: (event: GestureResponderEvent) => void;
  leftIcon?: ImageSourcePropType;
  rightIcon?: ImageSourcePropType;
  iconSize?: NavigationButtonIconSize;
  /**
   * Zero shows no badge, just like undefined.
   */
  countOfNotifications?: number;
  disabled?: boolean;
  testId?: string;
};

export const NavigationButton = ({
  title,
  subtitle,
  onClick,
  leftIcon,
  rightIcon,
  iconSize,
  countOfNotifications,
  disabled = false,
  testId,
}: NavigationButtonProps) => {
  // Both icons share this size. Anything but BIG, undefined included, gives the regular one.
  const side = iconSize === NavigationButtonIconSize.BIG ? IconSize.Medium : IconSize.Regular;
  const icon = { width: side, height: side };
  const rowStyle = ({ pressed, hovered }: PressableStateCallbackType) => {
    let fill: string = CommonColors.white;
    // A mouse that presses the row also hovers over it, so the press has to be tested first to
    // show.
    if (pressed) fill = CommonColors.lightestGrey;
    else if (hovered) fill = CommonColors.starburstOpacity;
    // The opacity applies to the whole row, which dims icons, texts and badge together without
    // disabled colours for each.
    return [styles.row, { backgroundColor: fill, opacity: disabled ? 0.5 : 1 }];
  };
  return (
    <Pressable
      role="button"
      {...generateTestID(Platform.OS, testId || 'navigation-button')}
      disabled={disabled}
      onPress={disabled ? undefined : onClick}
      style={rowStyle}
    >
      {leftIcon && <Image source={leftIcon} style={[icon, styles.leftIcon]} />}
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <AppText style={styles.title}>{title}</AppText>
          {!!countOfNotifications && <Badge label={countOfNotifications} />}
        </View>
        {!!subtitle && <AppText style={CommonTypography.body}>{subtitle}</AppText>}
      </View>
      {rightIcon && <Image source={rightIcon} style={[icon, styles.rightIcon]} />}
    </Pressable>
  );
};

/**
 * `texts` takes all the free width and so pushes the right icon to the edge. Within it the title
 * may shrink, which leaves room for the badge beside a long one.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    padding: Spacing.ExtraLight,
    borderRadius: BorderRadius.Medium,
    flexDirection: 'row',
    alignItems: 'center',
  },
  leftIcon: { marginRight: Spacing.ExtraThin },
  rightIcon: { marginLeft: Spacing.ExtraThin },
  texts: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: {
    ...centredOnLine(CommonTypography.titleThree),
    flexShrink: 1,
    textTransform: 'uppercase',
  },
});
