/*
 * Shows a labelled switch for keeping the payment method. The row holds no state: the value comes
 * from the caller, and a change goes back through the callback. The same text is both shown and
 * given to the switch as its label, so the two stay alike.
 */
import { t } from '@zor/common/texts';
import { OnOffSwitch } from '@zor/common/ui/choice/OnOffSwitch';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import type { SavePaymentProps } from '../../payFlow';

export const SavePaymentFooter = ({ isSavePayment, onSavePaymentMethod }: SavePaymentProps) => (
  <View style={styles.row}>
    <AppText style={styles.label}>{t('CheckoutPayment:savePaymentLabel')}</AppText>
    <OnOffSwitch
      label={t('CheckoutPayment:savePaymentLabel')}
      value={isSavePayment}
      onValueChange={onSavePaymentMethod}
      testId="save-payment-switch"
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    paddingHorizontal: Spacing.Light,
  },
  label: { ...Typography.bodyBold, flex: 1 },
});
