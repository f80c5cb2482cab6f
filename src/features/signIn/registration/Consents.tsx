/*
 * Shows the two consents of the sign-up, one for the terms with the privacy policy and one for the
 * subscription. Both are drawn by the local ConsentBox, which shows the state from the props and
 * passes a press straight to the parent, so nothing is stored here. The links to the two documents
 * sit outside the pressable box and open without changing the consent.
 */
import { openLink } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { touchReach } from '@zor/common/ui/buttons/touchReach';
import { Checkbox } from '@zor/common/ui/choice/Checkbox';
import { ChoiceRow } from '@zor/common/ui/choice/ChoiceRow';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ConsentBoxProps {
  isGiven: boolean;
  onPress: () => void;
  /** What a screen reader calls the box. */
  label: string;
  testId: string;
  children: ReactNode;
}

/** Only the box is pressed: the words beside it may hold links. */
const ConsentBox = ({ isGiven, onPress, label, testId, children }: ConsentBoxProps) => (
  <View style={styles.boxRow}>
    <ChoiceRow
      role="checkbox"
      isChosen={isGiven}
      onPress={onPress}
      label={label}
      testId={testId}
      style={touchReach(IconSize.Medium)}
    >
      <Checkbox selected={isGiven} />
    </ChoiceRow>
    <View style={styles.boxWords}>{children}</View>
  </View>
);

export interface ConsentsProps {
  /**
   * One flag covers both documents, the terms and the privacy policy.
   */
  acceptTerms: boolean;
  /**
   * Independent of the terms: nothing here ties the two, so either can be given alone.
   */
  isSubsribed: boolean;
  linkTermsAndConditions: string;
  linkPrivacyPolicy: string;
  onTermsPress: () => void;
  onSubsPress: () => void;
}

export const Consents = ({
  acceptTerms,
  isSubsribed,
  linkTermsAndConditions,
  linkPrivacyPolicy,
  onTermsPress,
  onSubsPress,
}: ConsentsProps) => {
  // This text and the next serve twice, as link and within the label of the box, so what is read
  // out matches what is seen. The label has to be joined by hand because the visible sentence is
  // split over several texts and links.
  const terms = t('LoginRegistration:tcLabel2');
  const privacy = t('LoginRegistration:tcLabel3');
  return (
    <View style={styles.column}>
      <ConsentBox
        testId="TermsCheckbox"
        label={`${t('LoginRegistration:tcLabel1')}${terms} & ${privacy}`}
        isGiven={acceptTerms}
        onPress={onTermsPress}
      >
        <View style={styles.line}>
          <AppText style={Typography.body}>{t('LoginRegistration:tcLabel1')}</AppText>
          <LinkButton
            boldText
            buttonName={terms}
            onPress={() => openLink(linkTermsAndConditions)}
          />
        </View>
        <View style={styles.line}>
          <AppText style={Typography.body}>{'& '}</AppText>
          <LinkButton boldText buttonName={privacy} onPress={() => openLink(linkPrivacyPolicy)} />
        </View>
      </ConsentBox>
      <ConsentBox
        testId="SubscribeCheckbox"
        label={t('LoginRegistration:subsLabel')}
        isGiven={isSubsribed}
        onPress={onSubsPress}
      >
        <AppText style={Typography.body}>{t('LoginRegistration:subsLabel')}</AppText>
      </ConsentBox>
    </View>
  );
};

/**
 * A line may wrap, so a long link moves below the words that lead up to it, while minHeight keeps
 * a short line from getting lower than 32.
 */
const styles = StyleSheet.create({
  boxRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Light },
  boxWords: { flex: 1 },
  column: { gap: Spacing.Regular, marginTop: Spacing.Thin },
  line: { flexDirection: 'row', flexWrap: 'wrap', minHeight: 32, alignItems: 'center' },
});
