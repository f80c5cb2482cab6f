/*
 * Draws an icon and, unless hidden, the translated edit label as a single button. It has no state,
 * and a press goes straight to `onPress`.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';

import { t } from '../../texts';
import { icons } from '../artwork/icons';
import { touchReach } from '../buttons/touchReach';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type EditButtonProps = {
  /** Name of the field, for screen readers. */
  fieldName?: string;
  icon?: ImageSourcePropType;
  /**
   * Affects only the visible text; the label for screen readers keeps the word.
   */
  hideText?: boolean;
  onPress?: () => void;
};

/**
 * The empty default for `fieldName` keeps the word "undefined" out of the spoken label.
 */
export const EditButton = ({
  fieldName = '',
  icon = icons.icon_edit,
  hideText,
  onPress,
}: EditButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel={`${t('UserManagement:editLabel')} ${fieldName}`}
    onPress={onPress}
    style={styles.button}
  >
    <Image source={icon} tintColor={CommonColors.darkGrey} style={styles.icon} />
    {!hideText && <AppText style={styles.text}>{t('UserManagement:editLabel')}</AppText>}
  </Pressable>
);

/**
 * The changed font size goes into `centredOnLine`, not after it, so that the helper works with the
 * size that is really drawn.
 */
const styles = StyleSheet.create({
  button: { ...touchReach(IconSize.Regular), flexDirection: 'row', alignItems: 'center' },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  text: {
    ...centredOnLine({ ...CommonTypography.titleFour, fontSize: 16, letterSpacing: 0.5 }),
    marginLeft: Spacing.ExtraThin,
    textTransform: 'uppercase',
  },
});
