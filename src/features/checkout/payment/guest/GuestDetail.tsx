import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { Header } from '@zor/common/ui/header/Header';
import { useKeyboardHeight } from '@zor/common/ui/modal/useKeyboardHeight';
import { AppText } from '@zor/common/ui/text/AppText';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { ImageBackground, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  DeliveryContactDetails,
  type DeliveryContactDetailsProps,
} from '../../contact/DeliveryContactDetails';

interface GuestDetailProps {
  contact: DeliveryContactDetailsProps;
  storeName: string;
  totalPrice: number;
  isLoading: boolean;
  /** Every field has something in it. */
  isComplete: boolean;
  /** What is ordered and what it costs. */
  receipt: ReactNode;
  onBack: () => void;
  onLoginPress: () => void;
  onPay: () => void;
}

const isIOS = operatingSystem.name === 'ios';

const Introduction = ({ onLoginPress }: Pick<GuestDetailProps, 'onLoginPress'>) => (
  <View style={styles.introduction}>
    <AppText role="heading" style={Typography.largeTitle}>
      {t('CheckoutPayment:checkoutNearlyThere')}
    </AppText>
    <AppText style={styles.centred}>{t('CheckoutPayment:checkoutGuestInfo')}</AppText>
    <SecondaryButton buttonName={t('CheckoutPayment:checkoutLoginBtn')} onClick={onLoginPress} />
  </View>
);

/** Who a guest is, and what there is to pay. */
export function GuestDetail({ contact, receipt, ...props }: GuestDetailProps) {
  const { bottom } = useSafeAreaInsets();
  const hasRoomForButton = useKeyboardHeight() === 0 || isIOS;
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.container}>
      <KeyboardAvoidingView behavior="padding" style={MainBgStyle.container}>
        <Header
          title={t('CheckoutPayment:checkoutGuestTitle')}
          leftComponent={
            <BackButton isHidden={props.isLoading} onPress={props.onBack} testID="goBackButton" />
          }
        />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={MainBgStyle.container}
          contentContainerStyle={styles.content}
        >
          <Introduction onLoginPress={props.onLoginPress} />
          <CardSticker>
            <View style={styles.card}>
              <AppText role="heading" style={Typography.titleOne}>
                {t('CheckoutPayment:checkoutGuestHead')}
              </AppText>
              <AppText style={styles.hint}>{t('CheckoutPayment:checkoutGuestSubHead')}</AppText>
              <DeliveryContactDetails {...contact} />
            </View>
          </CardSticker>
          <CardSticker>
            <View style={styles.card}>
              <AppText role="heading" style={Typography.titleOne}>
                {t('CheckoutPayment:checkoutOrderTitle')}
              </AppText>
              <AppText style={Typography.bodyBold}>
                {`${t('CheckoutPayment:checkoutFromLabel')} ${props.storeName}`}
              </AppText>
              {receipt}
            </View>
          </CardSticker>
        </ScrollView>
        {hasRoomForButton && (
          <View style={[styles.panel, { paddingBottom: bottom + Spacing.Thin }]}>
            <PrimaryBlackButton
              border
              roundedBorder
              buttonName={t('CheckoutPayment:payNowButton')}
              price={props.totalPrice}
              loading={props.isLoading}
              disable={!props.isComplete}
              testId="GuestPayButton"
              onClick={props.onPay}
            />
          </View>
        )}
      </KeyboardAvoidingView>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.Light, padding: Spacing.Light },
  introduction: { alignItems: 'center', gap: Spacing.ExtraLight, paddingVertical: Spacing.Thin },
  centred: { ...Typography.body, textAlign: 'center' },
  card: { padding: Spacing.Light, gap: Spacing.ExtraThin },
  hint: { ...Typography.captionOne, marginBottom: Spacing.Thin },
  panel: {
    padding: Spacing.Thin,
    backgroundColor: Colors.white,
    boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.1)',
  },
});
