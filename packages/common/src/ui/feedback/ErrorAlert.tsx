/*
 * Draws a red card with an icon and a title and, where given, a message below and a cross at the
 * right. It keeps no state: the cross only tells the owner, who then lowers `isVisible`. On the
 * web an empty element with a class name follows the card.
 */
import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';

import { icons } from '../artwork/icons';
import { nameOfIcon } from '../buttons/iconNames';
import { touchReach } from '../buttons/touchReach';
import { CardSticker } from '../content/CardSticker';
import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { BorderRadius, IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type ErrorAlertProps = {
  /**
   * Left out, it counts as false, so an alert has to be shown on purpose.
   */
  isVisible?: boolean;
  title?: string;
  /**
   * An empty message is dropped along with its line, so the gap of the card does not open for
   * nothing.
   */
  message?: string;
  /**
   * Missing or empty, it becomes "ErrorAlert"; two alerts on one page need ids of their own to be
   * told apart. The ids of the cross and the message are fixed.
   */
  testId?: string;
  /**
   * Decides as well whether there is a cross: without it the customer cannot put the card away.
   */
  onDismiss?: () => void;
};

/** What went wrong, on a red card inside a form. */
export const ErrorAlert = ({ isVisible, title, message, testId, onDismiss }: ErrorAlertProps) => {
  // Hidden means gone, not transparent: the card takes no room in the form, and the alert enters
  // the page anew each time it is shown.
  if (!isVisible) return null;
  return (
    <View>
      <CardSticker>
        <View
          role="alert"
          style={styles.body}
          {...generateTestID(Platform.OS, testId || 'ErrorAlert')}
        >
          <View style={styles.header}>
            <Image source={icons.icon_info} tintColor={CommonColors.white} style={styles.info} />
            <AppText style={styles.title}>{title}</AppText>
            {onDismiss && (
              <Pressable
                role="button"
                accessibilityLabel={nameOfIcon(icons.icon_close)}
                onPress={() => onDismiss()}
                style={touchReach(IconSize.Regular)}
                {...generateTestID(Platform.OS, 'ErrorAlertCloseButton')}
              >
                <Image
                  source={icons.icon_close}
                  tintColor={CommonColors.white}
                  style={styles.close}
                />
              </Pressable>
            )}
          </View>
          {!!message && (
            <AppText style={styles.message} {...generateTestID(Platform.OS, 'ErrorAlertMessage')}>
              {message}
            </AppText>
          )}
        </View>
      </CardSticker>
      {Platform.OS === 'web' && <div className="main-login__error" />}
    </View>
  );
};

/**
 * Title, message and both icons are white to stand out from the red, so these colours change
 * together. The title takes the free width, which keeps the cross at the right edge.
 */
const styles = StyleSheet.create({
  body: {
    padding: Spacing.Light,
    gap: Spacing.Thin,
    backgroundColor: CommonColors.red,
    borderRadius: BorderRadius.Medium,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Thin },
  info: { width: 26, height: 26 },
  title: { ...centredOnLine(CommonTypography.titleThree), flex: 1, color: CommonColors.white },
  close: { width: IconSize.Regular, height: IconSize.Regular },
  message: { ...CommonTypography.bodyTwoBold, color: CommonColors.white },
});
