/*
 * Lists the password rules and marks each as met or missing for the password typed so far. A rule
 * pairs a text key with a check, and the checks run again at each render, so the component keeps
 * no state of its own. In case of an error the unmet rules change their icon, while met ones keep
 * the tick.
 */
import { Image, StyleSheet, View } from 'react-native';

import { hasNumber, hasWhiteSpace, isEightChars } from '../../domain/format/validators';
import { t, type TextKey } from '../../texts';
import { icons } from '../artwork/icons';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

/**
 * Only `value` is checked. From `passwordInput` just `error` is read, so without `value` the rules
 * are judged against an empty password.
 */
export type PasswordValidationProps = {
  /** The password typed so far. */
  value?: string;
  /** The password field: its error turns the rules not met into crosses, as `isError` does. */
  passwordInput?: { text: string; error?: boolean };
  /**
   * When given, it wins over the field's error, even as false.
   */
  isError?: boolean;
};

/** Only the letters from A to Z count. */
const rules: { text: TextKey; isMet: (password: string) => boolean }[] = [
  { text: 'LoginRegistration:passwordDescOne', isMet: isEightChars },
  { text: 'LoginRegistration:passwordDescTwo', isMet: (password) => /[a-z]/.test(password) },
  { text: 'LoginRegistration:passwordDescThree', isMet: hasNumber },
  { text: 'LoginRegistration:passwordDescFour', isMet: (password) => /[A-Z]/.test(password) },
  { text: 'LoginRegistration:passwordDescFive', isMet: (password) => !hasWhiteSpace(password) },
];

/** What a password needs, ticked off while the customer types. */
export const PasswordValidation = ({
  value = '',
  passwordInput,
  isError = !!passwordInput?.error,
}: PasswordValidationProps) => {
  // For 'abc' the rule for small letters is ticked, while the one for capitals gets this icon.
  const missingIcon = isError ? icons.icon_close : icons.icon_bullet;
  return (
    <View role="list" style={styles.rules}>
      {rules.map(({ text, isMet }) => (
        <View key={text} role="listitem" style={styles.rule}>
          <Image
            source={isMet(value) ? icons.icon_tick_small : missingIcon}
            style={styles.icon}
            accessibilityLabel={isMet(value) ? 'Met:' : 'Missing:'}
          />
          <AppText style={styles.text}>{t(text)}</AppText>
        </View>
      ))}
    </View>
  );
};

/**
 * Two rules share a row until the list is narrower than 260; then 130 no longer fits twice and
 * they stand one below the other.
 */
const styles = StyleSheet.create({
  rules: { flexDirection: 'row', flexWrap: 'wrap' },
  rule: { width: '50%', minWidth: 130, flexDirection: 'row', alignItems: 'center' },
  icon: { width: IconSize.Regular, height: IconSize.Regular, marginRight: Spacing.ExtraThin },
  text: { ...CommonTypography.bodyTwo, color: CommonColors.midGrey },
});
