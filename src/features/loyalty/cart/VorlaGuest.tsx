/*
 * Shows a light card that invites the customer to sign in or register. It takes no props and reads
 * no state, so whoever renders it decides when it fits; its one button opens the login route.
 */
import { t } from '@zor/common/texts';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import { VorlaHeader } from './VorlaHeader';

/** Invites to sign in or join. */
export function VorlaGuest() {
  // headerAltColors turns the header's title black, as its default white is meant for dark cards.
  return (
    <CardSticker>
      <View style={styles.card}>
        <VorlaHeader headerAltColors />
        <AppText style={Typography.titleThree}>{t('Dashboard:ctaTitle')}</AppText>
        <AppText style={styles.body}>{t('Dashboard:ctaCopy')}</AppText>
        <SecondaryButton
          buttonName={t('CheckoutPayment:loginOrRegister')}
          testId="VorlaLoginOrRegisterButton"
          onClick={() => navigate('Login')}
        />
      </View>
    </CardSticker>
  );
}

/**
 * The body carries the space on both sides, towards title and button.
 */
const styles = StyleSheet.create({
  card: { padding: Spacing.Light },
  body: { ...Typography.bodyTwo, marginTop: Spacing.Thin, marginBottom: Spacing.Light },
});
