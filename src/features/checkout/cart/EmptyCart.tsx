import { useAppSelector } from '@zor/common/data/store/hooks';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { IconWithYellowBackground } from '@zor/common/ui/content/IconWithYellowBackground';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import {
  VorlaHeader,
  VorlaWithoutFutureSection,
  type VorlaWithoutFutureSectionProps,
} from '../../loyalty';

export function EmptyCartViewMenu() {
  return (
    <CardSticker>
      <View style={styles.card}>
        <View style={styles.top}>
          <IconWithYellowBackground
            source={icons.icon_cart}
            width={44}
            height={44}
            iconWidth={30}
            iconHeight={30}
          />
          <AppText style={styles.title}>{t('CheckoutPayment:emptyCartTitle')}</AppText>
        </View>
        <AppText style={styles.body}>{t('CheckoutPayment:emptyCartBodyText')}</AppText>
        <PrimaryBlackButton
          buttonName={t('CheckoutPayment:viewMenu')}
          testId="ViewMenuButton"
          onClick={() => navigate('Menu')}
        />
      </View>
    </CardSticker>
  );
}

/** Invites to sign in or join. */
export function VorlaGuest() {
  return (
    <CardSticker>
      <View style={styles.card}>
        <VorlaHeader headerAltColors />
        <AppText style={Typography.titleThree}>{t('Dashboard:ctaTitle')}</AppText>
        <AppText style={styles.invitation}>{t('Dashboard:ctaCopy')}</AppText>
        <SecondaryButton
          buttonName={t('CheckoutPayment:loginOrRegister')}
          testId="VorlaLoginOrRegisterButton"
          onClick={() => navigate('Login')}
        />
      </View>
    </CardSticker>
  );
}

type EmptyCartProps = {
  [Name in keyof VorlaWithoutFutureSectionProps]: VorlaWithoutFutureSectionProps[Name] | null;
};

/** Stands where the cart's lines would be. */
export function EmptyCart({ loyalty, coffeeLoyalty }: EmptyCartProps) {
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  return (
    <View style={styles.frame}>
      <EmptyCartViewMenu />
      {isSignedIn && loyalty ? (
        <VorlaWithoutFutureSection loyalty={loyalty} coffeeLoyalty={coffeeLoyalty} />
      ) : (
        <VorlaGuest />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: Spacing.Light },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    marginBottom: Spacing.Thin,
  },
  title: { ...Typography.titleThree, flex: 1 },
  body: { ...Typography.body, marginBottom: Spacing.Light },
  invitation: { ...Typography.bodyTwo, marginTop: Spacing.Thin, marginBottom: Spacing.Light },
  frame: {
    gap: Spacing.Light,
    paddingHorizontal: Spacing.Light,
    paddingBottom: Spacing.ExtraThin,
  },
});
