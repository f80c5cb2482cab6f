import { openLink } from '@zor/common/platform/links';
import { t } from '@zor/common/texts';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { ConsentBox } from './ConsentBox';

export interface ConsentsProps {
  acceptTerms: boolean;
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

const styles = StyleSheet.create({
  column: { gap: Spacing.Regular, marginTop: Spacing.Thin },
  line: { flexDirection: 'row', flexWrap: 'wrap', minHeight: 32, alignItems: 'center' },
});
