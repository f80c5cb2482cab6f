/*
 * Stacks a picture, a heading, up to two texts and a button to try again. It loads nothing itself:
 * the owner draws it in place of the content and does the new attempt in `onTryAgain`. With no
 * props at all it still shows the standard picture and heading.
 */
import { Image, type ImageSourcePropType, Platform, StyleSheet, View } from 'react-native';

import { t } from '../../texts';
import { images } from '../artwork/images';
import { PrimaryBlackButton } from '../buttons/PrimaryBlackButton';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

export type ErrorViewProps = {
  /**
   * Missing or empty, it gives way to the standard heading.
   */
  heading?: string;
  message?: string;
  /**
   * Stands above `message` in the same style; an empty one is left out.
   */
  label?: string;
  img?: ImageSourcePropType;
  /**
   * Matters only together with `onTryAgain`, as there is no button without it.
   */
  btnTitle?: string;
  onTryAgain?: () => void;
};

/** Stands where content could not be loaded. */
export const ErrorView = ({
  heading,
  message,
  label,
  img = images.illustration_error,
  btnTitle,
  onTryAgain,
}: ErrorViewProps) => (
  <View style={styles.column}>
    <Image source={img} resizeMode="contain" style={styles.image} />
    <AppText role="heading" style={styles.heading}>
      {heading || t('OrderManagement:defaultErrorHeading')}
    </AppText>
    <View style={styles.texts}>
      {!!label && <AppText style={styles.text}>{label}</AppText>}
      {!!message && <AppText style={styles.text}>{message}</AppText>}
    </View>
    {onTryAgain && (
      <View style={styles.button}>
        <PrimaryBlackButton
          buttonName={btnTitle || t('UserManagement:tryAgain')}
          onClick={() => onTryAgain()}
        />
      </View>
    )}
  </View>
);

/**
 * On the web the picture is given 264 by 212 points; on phones the spread of false adds nothing
 * and no size is set here. The widths of heading and texts are upper bounds in effect, since
 * `maxWidth` narrows them in a small space.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', padding: Spacing.Light },
  image: { ...(Platform.OS === 'web' && { width: 264, height: 212 }), maxWidth: '100%' },
  heading: {
    ...centredOnLine(CommonTypography.largeTitle),
    width: Platform.OS === 'ios' ? 244 : 300,
    maxWidth: '100%',
    marginVertical: Spacing.Light,
    textAlign: 'center',
  },
  texts: { width: 294, maxWidth: '100%', gap: Spacing.Light },
  text: { ...CommonTypography.bodyBold, textAlign: 'center' },
  button: { width: '100%', marginTop: Spacing.Regular },
});
