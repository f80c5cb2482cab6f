/*
 * Draws a toast for web pages as one row: an icon, the title and, if asked for, a close button. It
 * keeps no state and starts no timer; a press on the button only calls `onClose`, and the owner
 * decides what follows. The heart is an image, while the other icons are put together from the
 * path strings below.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { nameOfIcon } from '../buttons/iconNames';
import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import type { MessageToastProps } from './messageToastProps';

/**
 * Two circles around 16,16 with radii 13 and 10. Under the `evenodd` rule the area inside both
 * stays empty, and a mark drawn there is filled again. Each mark starts with an absolute `M`, so
 * it can simply be appended to this string.
 */
const RING = 'M16 3a13 13 0 1 0 0 26 13 13 0 0 0 0-26zm0 3a10 10 0 1 1 0 20 10 10 0 0 1 0-20z';
const TICK = 'M20.4 11l2.1 2.1-8.9 8.9L9 17.4l2.1-2.1 2.5 2.5z';
const EXCLAMATION_MARK = 'M14 9h4v8h-4zM16 19a2 2 0 1 0 0 4 2 2 0 0 0 0-4z';
const CROSS =
  'M11.1 9 16 13.9 20.9 9l2.1 2.1-4.9 4.9 4.9 4.9-2.1 2.1-4.9-4.9-4.9 4.9L9 20.9l4.9-4.9L9 11.1z';

/**
 * Paths use a 32 by 32 grid, which the `viewBox` scales to the icon size. Hidden from screen
 * readers, since the title or the button's label already speaks.
 */
const Drawing = ({ path }: { path: string }) => (
  <svg width={IconSize.Medium} height={IconSize.Medium} viewBox="0 0 32 32" aria-hidden>
    <path d={path} fillRule="evenodd" />
  </svg>
);

/** Shows as long as its owner draws it; the page's styles place it. */
export const MessageToast = ({
  title,
  iconType = 'alert',
  isRed,
  isShowClose,
  onClose,
}: MessageToastProps) => (
  <div className="message-toast__container main-wrapper" role="alert">
    <View
      style={[
        styles.card,
        { backgroundColor: isRed ? CommonColors.lightRed : CommonColors.starburst },
      ]}
    >
      {iconType === 'heart' ? (
        <Image source={icons.icon_love} style={styles.icon} />
      ) : (
        <Drawing path={`${RING}${iconType === 'check' ? TICK : EXCLAMATION_MARK}`} />
      )}
      <AppText style={styles.title}>{title}</AppText>
      {isShowClose && (
        <Pressable
          role="button"
          accessibilityLabel={nameOfIcon(icons.icon_close)}
          onPress={() => onClose?.()}
          style={styles.close}
          {...generateTestID('web', 'ToastCloseButton')}
        >
          <Drawing path={CROSS} />
        </Pressable>
      )}
    </View>
  </div>
);

/**
 * The title takes the width left over, which pushes the close button to the right end. The card
 * has no padding there, so the button reaches its edge.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 56,
    paddingLeft: Spacing.Thin,
    borderRadius: BorderRadius.Medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)',
  },
  icon: { width: IconSize.Medium, height: IconSize.Medium },
  title: { ...centredOnLine(CommonTypography.titleThree), flex: 1, paddingVertical: Spacing.Thin },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
