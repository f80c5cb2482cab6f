/*
 * Builds a notice from an icon, a heading, a text and buttons, either bare for a sheet or as a
 * card on its own backdrop. The button titles decide which buttons appear and how they look, and
 * the platform and window width decide how wide the card is. It has no state: presses go to the
 * caller's callbacks, and taking the notice away is up to the caller.
 */
import {
  Image,
  type ImageSourcePropType,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { SecondaryButton } from '../buttons/SecondaryButton';
import { TertiaryButton } from '../buttons/TertiaryButton';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { ModalSize } from './sizes';

/**
 * The limit itself belongs to the desktop: on the web, 1024 is a desktop and 1023 a tablet.
 */
const DESKTOP_WIDTH = 1024;

/** Phones always count as tablets here: only the web knows desktop screens. */
export const useMediaQuery = () => {
  // The hook follows the live window size, so resizing a browser across the limit changes the
  // result without a reload.
  const { width } = useWindowDimensions();
  const isDesktopScreen = Platform.OS === 'web' && width >= DESKTOP_WIDTH;
  return { isDesktopScreen, isTabletScreen: !isDesktopScreen };
};

export type ModalContentProps = {
  title: string;
  description?: string;
  /**
   * Alone it labels a yellow button in capitals; with a second title it labels a tertiary button,
   * in the case it was given.
   */
  actionButtonTitle?: string;
  secondButtonTitle?: string;
  onActionTap?: () => void;
  /**
   * The second button needs this as well as its title; the title alone does not draw it.
   */
  onSecondActionTap?: () => void;
  /** Width of the card on a desktop; elsewhere it is always big. */
  size?: ModalSize;
  /** Without card and backdrop, for use inside a sheet. */
  bottomSheetMode?: boolean;
  icon?: ImageSourcePropType;
};

/** A notice with up to two buttons, for a sheet or over a screen. */
export const ModalContent = ({
  title,
  description,
  actionButtonTitle,
  secondButtonTitle,
  onActionTap,
  onSecondActionTap,
  size = ModalSize.default,
  bottomSheetMode = false,
  icon,
}: ModalContentProps) => {
  const { isDesktopScreen } = useMediaQuery();
  // Matters for the card only, since a sheet does not use this width.
  const width = Platform.OS === 'web' && isDesktopScreen ? size : ModalSize.big;

  // `secondButtonTitle` picks the arrangement, and an empty string counts as none. The `!!` before
  // the first title turns an empty string into false, so that no button is drawn for it.
  const buttons = secondButtonTitle ? (
    <>
      {!!actionButtonTitle && (
        <View style={styles.action}>
          <TertiaryButton title={actionButtonTitle} onClick={() => onActionTap?.()} />
        </View>
      )}
      {onSecondActionTap && (
        <View style={styles.secondAction}>
          <SecondaryButton
            buttonName={secondButtonTitle.toUpperCase()}
            onClick={() => onSecondActionTap()}
          />
        </View>
      )}
    </>
  ) : (
    !!actionButtonTitle && (
      <SecondaryButton
        buttonName={actionButtonTitle.toUpperCase()}
        buttonColor={CommonColors.yellow}
        onClick={() => onActionTap?.()}
      />
    )
  );
  const content = (
    <View style={[styles.content, bottomSheetMode ? styles.inSheet : [styles.card, { width }]]}>
      {icon && <Image source={icon} style={styles.icon} />}
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      {!!description && <AppText style={styles.description}>{description}</AppText>}
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
  // The backdrop fills its parent by absolute position, so it dims no more than the area which
  // that parent covers.
  return bottomSheetMode ? content : <View style={styles.backdrop}>{content}</View>;
};

/**
 * In `buttons` the two shares are 1 and 0.7, so the first gets about 59 % of the width left beside
 * the gap and the second about 41 %.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(52, 52, 52, 0.8)',
  },
  content: { alignItems: 'center', padding: Spacing.Regular, gap: Spacing.Light },
  inSheet: { flex: 1, justifyContent: 'center' },
  card: { backgroundColor: CommonColors.white, borderRadius: BorderRadius.Medium },
  icon: { width: 40, height: 40 },
  title: {
    ...centredOnLine(CommonTypography.titleOne),
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  description: { ...CommonTypography.bodyTwo, textAlign: 'center' },
  buttons: { flexDirection: 'row', width: '100%', gap: Spacing.Regular, marginTop: Spacing.Thin },
  action: { flex: 1 },
  secondAction: { flex: 0.7 },
});
