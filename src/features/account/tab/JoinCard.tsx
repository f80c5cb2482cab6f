/*
 * Shows guests two advantages of joining and two ways on, to registration or to login. Both
 * buttons call the same goToLogin and differ only in the mode they hand over. Each advantage uses
 * its translated text as its React key, so the two texts must differ in every language.
 */
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { LinkButton } from '@zor/common/ui/buttons/LinkButton';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize, Spacing } from '@zor/common/ui/theme/scales';
import { Image, StyleSheet, View } from 'react-native';

import { AuthMode } from '../../../navigation/routes';

interface JoinCardProps {
  /**
   * Gets REGISTER from the large button and LOGIN from the link below it. The card does not
   * navigate by itself.
   */
  goToLogin: (activeTab: AuthMode) => void;
}

/** What a guest gains by joining the loyalty programme. */
export const JoinCard = ({ goToLogin }: JoinCardProps) => (
  <CardSticker>
    <View style={styles.card}>
      <AppText role="heading" style={Typography.titleTwo}>
        {t('Dashboard:joinVorlaTtile')}
      </AppText>
      {[t('Dashboard:joinVorlaLine1'), t('Dashboard:joinVorlaLine2')].map((line) => (
        <View key={line} style={styles.line}>
          <Image source={icons.icon_chevron_right_small} style={styles.icon} />
          <AppText style={styles.text}>{line}</AppText>
        </View>
      ))}
      <PrimaryBlackButton
        buttonName={t('Dashboard:joinVorlaCTA')}
        onClick={() => goToLogin(AuthMode.REGISTER)}
      />
      <View style={styles.login}>
        <AppText style={Typography.body}>{t('Dashboard:joinVorlaLogin')}</AppText>
        <LinkButton
          testId="VorlaLogin"
          buttonName={t('Dashboard:joinVorlaLoginCTA')}
          onPress={() => goToLogin(AuthMode.LOGIN)}
        />
      </View>
    </View>
  </CardSticker>
);

/**
 * In a line, the icon keeps its fixed size and the text takes the remaining width through flex: 1,
 * so that a long translation wraps beside the icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.ExtraLight, padding: Spacing.Light },
  line: { flexDirection: 'row' },
  icon: { width: IconSize.Regular, height: IconSize.Regular },
  text: { ...Typography.body, flex: 1 },
  login: { flexDirection: 'row', justifyContent: 'center', marginTop: Spacing.ExtraThin },
});
