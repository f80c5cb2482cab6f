import { Events, LoginOrJoinSource } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { navigate } from '../../../navigation/navigate';

const loginOrJoin = () => {
  AnalyticsInstance?.trackEvent(Events.LoginOrJoin, { screen_origin: LoginOrJoinSource.Homepage });
  navigate('Login', { loginNavigatesTo: 'Home' });
};

/** Invites a guest into the loyalty programme. */
export const JoinCard = () => (
  <CardSticker>
    <View style={styles.card}>
      <AppText role="heading" style={Typography.titleThree}>
        {t('Dashboard:ctaTitle')}
      </AppText>
      <AppText style={styles.text}>{t('Dashboard:ctaCopy')}</AppText>
      <PrimaryBlackButton buttonName={t('Dashboard:ctaBtn')} onClick={loginOrJoin} />
    </View>
  </CardSticker>
);

const styles = StyleSheet.create({
  card: { padding: Spacing.Light },
  text: { ...Typography.bodyTwo, marginVertical: Spacing.Thin },
});
