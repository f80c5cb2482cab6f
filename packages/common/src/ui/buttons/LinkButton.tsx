/*
 * Shows a text link that is pressed like a button. `Pressable` hands its press state to the
 * function that renders the text, which swaps the underline for a tinted background, so no state
 * is kept here.
 */
import { type GestureResponderEvent, Platform, Pressable, StyleSheet } from 'react-native';

import { generateTestID } from '../testId';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { BorderRadius } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { touchReach } from './touchReach';

export type LinkButtonProps = {
  buttonName: string;
  onPress?: (event: GestureResponderEvent) => void;
  boldText?: boolean;
  /**
   * Without it no test attributes are set at all, as there is no default.
   */
  testId?: string;
};

export const LinkButton = ({ buttonName, onPress, boldText, testId }: LinkButtonProps) => (
  <Pressable
    role="button"
    {...(testId ? generateTestID(Platform.OS, testId) : undefined)}
    onPress={onPress}
    style={[styles.link, touchReach(44, CommonTypography.body.lineHeight)]}
  >
    {({ pressed }) => (
      <AppText
        style={[
          boldText ? CommonTypography.bodyBold : CommonTypography.body,
          styles.text,
          pressed ? styles.pressed : styles.underlined,
        ]}
      >
        {buttonName}
      </AppText>
    )}
  </Pressable>
);

/**
 * `text` and `pressed` both set a background, and the later style wins, so `pressed` has to follow
 * `text` in the list.
 */
const styles = StyleSheet.create({
  link: { maxWidth: '100%' },
  text: { borderRadius: BorderRadius.Light, backgroundColor: CommonColors.white },
  underlined: { textDecorationLine: 'underline' },
  pressed: { backgroundColor: CommonColors.starburstOpacity, textDecorationLine: 'none' },
});
