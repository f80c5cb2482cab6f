/*
 * Offers a fixed list of made-up cards and wallets in place of the provider's form, and answers
 * the payment request with a test payment. The chosen id is the sole state; a press on the pay
 * button turns it into a type and a flag for declining, and sends both with the request's client
 * token through choose. The back button of Android and the panel's close icon cancel the sheet.
 */
import { createTestPayment, type OpenPaymentSheet } from '@zor/common/platform/payment';
import { paymentIcons } from '@zor/common/ui/artwork/icons/payment-icons';
import { RadioItem } from '@zor/common/ui/choice/RadioItem';
import { MiddleModal } from '@zor/common/ui/modal/MiddleModal';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { PaymentSheetPanel } from './PaymentSheetPanel';

/**
 * The id is the key of the row, the mark of the choice and, but for 'declined', the payment type
 * that is sent. It has to be unique, while names may repeat, as the two Visa cards do.
 */
const methods = [
  { id: 'VISA', name: 'Visa', hint: 'Ends in 1111' },
  { id: 'MASTERCARD', name: 'Mastercard', hint: 'Ends in 4444' },
  { id: 'GOOGLE_PAY', name: 'Google Pay', hint: 'Wallet' },
  { id: 'declined', name: 'Visa', hint: 'Ends in 0002, will be declined' },
];

/** Orders of the local back end are paid with cards that do not exist. */
export function TestPaymentSheet({ sheet }: { sheet: OpenPaymentSheet }) {
  // The first method is chosen from the start, so the button can be ready without a press on a
  // row.
  const [chosen, setChosen] = useState(methods[0].id);
  // 'declined' is no payment type: it is sent as 'VISA' with the flag set, whereas 'MASTERCARD'
  // goes out unchanged with the flag off.
  const pay = () => {
    const isDeclined = chosen === 'declined';
    const type = isDeclined ? 'VISA' : chosen;
    sheet.choose(createTestPayment(sheet.request.clientToken, type, isDeclined));
  };
  return (
    <MiddleModal isVisible label="Payment" onAndroidBackPress={sheet.cancel}>
      <PaymentSheetPanel sheet={sheet} isReady onPay={pay}>
        <AppText style={Typography.captionOne}>Test payment. No money moves.</AppText>
        <View role="radiogroup">
          {methods.map(({ id, name, hint }) => (
            <RadioItem key={id} id={id} selected={id === chosen} selectedOption={setChosen}>
              <View style={styles.method}>
                <Image source={paymentIcons.icon_payment_3} style={styles.icon} />
                <View style={styles.name}>
                  <AppText adjustsFontSizeToFit numberOfLines={1} style={Typography.bodyBold}>
                    {name}
                  </AppText>
                  <AppText style={Typography.captionOne}>{hint}</AppText>
                </View>
              </View>
            </RadioItem>
          ))}
        </View>
      </PaymentSheetPanel>
    </MiddleModal>
  );
}

/**
 * The text asks for a width of 90 beside the icon of 38. In a narrower row it wraps below the icon
 * rather than being squeezed.
 */
const styles = StyleSheet.create({
  method: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.ExtraLight,
  },
  icon: { width: 38, height: 24 },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
});
