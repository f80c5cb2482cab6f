/*
 * Draws a message with an icon and, if asked, a cross, on a card near the bottom of the window and
 * above everything else. It has no timer and no state: the cross only calls `onClose`, and the
 * owner removes the toast. Position and width are worked out from the window and its safe area on
 * every render.
 */
import { Image, Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { icons } from '../artwork/icons';
import { nameOfIcon } from '../buttons/iconNames';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { OverEverything } from './OverEverything';
import type { MessageToastProps, ToastIconType } from './messageToastProps';

/**
 * The Record type demands an icon for each kind. The lookup still falls back to the alert icon,
 * for a value that slips past the types at run time.
 */
const toastIcons: Record<ToastIconType, typeof icons.icon_alert> = {
  alert: icons.icon_alert,
  check: icons.icon_alert_tick,
  heart: icons.icon_love,
};

/**
 * The least distance from the bottom. A larger safe area wins: on iOS an inset of 34 gives 34, and
 * an inset of 0 gives 30.
 */
const RESTING_BOTTOM = Platform.OS === 'ios' ? 30 : 0;

/** Shows as long as its owner draws it. */
export const MessageToast = ({
  title,
  iconType = 'alert',
  isRed,
  isShowClose,
  onClose,
  extraButtonHeight,
}: MessageToastProps) => {
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // With `extraButtonHeight` the card stands at a fixed 94 and the safe area is not looked at. The
  // width leaves out the card's margin on both sides, so that it does not run over the right edge.
  const place = {
    bottom: extraButtonHeight ? 94 : Math.max(RESTING_BOTTOM, insets.bottom),
    width: width - 2 * Spacing.Thin,
    backgroundColor: isRed ? CommonColors.lightRed : CommonColors.starburst,
  };
  return (
    <OverEverything>
      <View role="alert" style={[styles.card, place]}>
        <Image source={toastIcons[iconType] ?? icons.icon_alert} style={styles.icon} />
        <AppText style={[styles.title, { width: width - 120 }]}>{title}</AppText>
        {isShowClose && (
          <Pressable
            role="button"
            accessibilityLabel={nameOfIcon(icons.icon_close)}
            hitSlop={Spacing.ExtraThin}
            onPress={() => onClose?.()}
            {...testId('ToastCloseButton')}
          >
            <Image source={icons.icon_close} style={styles.closeIcon} />
          </Pressable>
        )}
      </View>
    </OverEverything>
  );
};

/**
 * The title starts at the window's width less 120, so 240 in a window of 360, which leaves room
 * for the icon and the cross; it may shrink further if they need more.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    zIndex: 999,
    margin: Spacing.Thin,
    minHeight: 56,
    paddingVertical: Spacing.Thin,
    borderRadius: BorderRadius.Medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)',
  },
  icon: { width: IconSize.Medium, height: IconSize.Medium },
  title: { ...centredOnLine(CommonTypography.titleThree), flexShrink: 1 },
  closeIcon: { width: 40, height: 40 },
});
