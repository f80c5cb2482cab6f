/*
 * Draws the frame that the provider's form and the test cards share: a heading with a close icon,
 * the ways to pay, the merchant with the total, and the pay button. It keeps no state. The sheet
 * around it decides when the button works and what a press does, while the amount and the closing
 * come straight from the open payment sheet.
 */
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import type { OpenPaymentSheet } from '@zor/common/platform/payment';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { CloseIcon } from '@zor/common/ui/dialog/CloseIcon';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface PaymentSheetPanelProps {
  sheet: OpenPaymentSheet;
  /**
   * Opens the pay button. The provider's form changes it as the customer types; the test sheet
   * sets it for good.
   */
  isReady: boolean;
  isLoading?: boolean;
  onPay: () => void;
  /** The ways to pay. */
  children: ReactNode;
}

/**
 * The total arrives as text with two decimals and becomes a number for the price format: "12.50"
 * is passed on as 12.5.
 */
export const PaymentSheetPanel = ({
  sheet: { request, cancel },
  isReady,
  isLoading,
  onPay,
  children,
}: PaymentSheetPanelProps) => (
  <>
    <View style={styles.top}>
      <AppText role="heading" style={styles.title}>
        {t('CheckoutPayment:paymentTitle')}
      </AppText>
      <CloseIcon onClose={cancel} />
    </View>
    <View style={styles.content}>
      {children}
      <GradientLine />
      <View style={styles.total}>
        <AppText style={Typography.bodyBold}>{request.merchantName}</AppText>
        <AppText style={Typography.titleOne}>
          {getFormattedPrice(Number(request.orderTotal))}
        </AppText>
      </View>
    </View>
    <View style={styles.button}>
      <PrimaryBlackButton
        buttonName={t('CheckoutPayment:payNowButton')}
        disable={!isReady}
        loading={isLoading}
        testId="PayNowButton"
        onClick={onPay}
      />
    </View>
  </>
);

/**
 * The title takes the free width of its row, which keeps the close icon at the far end.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: Spacing.Light },
  title: { ...Typography.titleOne, flex: 1 },
  content: { paddingHorizontal: Spacing.Light, gap: Spacing.Thin },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacing.Thin,
  },
  button: { padding: Spacing.Light },
});
