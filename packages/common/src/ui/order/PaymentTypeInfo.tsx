/*
 * Lists the payments of an order as lines with an icon and a text. Each payment's type is looked
 * up in `paymentTypeInfo`, and types that are hidden or not in that table are left out.
 */
import { Image, StyleSheet, View } from 'react-native';

import { PaymentType } from '../../domain/order/constants';
import { t } from '../../texts';
import { paymentIcons } from '../artwork/icons/payment-icons';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

/**
 * Rewards and gift cards have entries here although the component below skips them. A new payment
 * type needs an entry, or its line does not appear.
 */
export const paymentTypeInfo = [
  { id: PaymentType.ZORDOLLAR, url: paymentIcons.icon_payment_zor_dollar, copy: 'ZOR Dollars' },
  { id: PaymentType.COUPON, url: paymentIcons.icon_payment_reward, copy: 'Rewards' },
  { id: PaymentType.GIFTCARD, url: paymentIcons.icon_payment_reward, copy: 'Rewards' },
  { id: PaymentType.CASH, url: paymentIcons.icon_payment_3, copy: 'Cash' },
  { id: PaymentType.BRAINTREE, url: paymentIcons.icon_payment_3, copy: 'Credit/Debit Card' },
];

/**
 * Null, a missing list and an empty list all render nothing.
 */
export type PaymentTypeInfoProps = { paymentTypes?: readonly { type: PaymentType }[] | null };

/**
 * Checked against the payment's own type, not its copy.
 */
const hiddenTypes: PaymentType[] = [PaymentType.COUPON, PaymentType.GIFTCARD];

/** How a placed order was paid. Rewards and gift cards show elsewhere. */
export const PaymentTypeInfo = ({ paymentTypes }: PaymentTypeInfoProps) =>
  paymentTypes?.map(({ type }, index) => {
    // The first entry with the same `id` wins, so an `id` should stand in the table once.
    const info = paymentTypeInfo.find(({ id }) => id === type);
    if (!info || hiddenTypes.includes(type)) return null;
    // The index keeps the keys apart when an order has two payments of the same type.
    return (
      <View key={`${type}-${index}`} style={styles.line} {...testId(`PAYMENT_TYPE_${type}`)}>
        <Image source={info.url} resizeMode="contain" style={styles.icon} />
        <AppText style={styles.text}>{`${info.copy}. ${t('OrderStatus:paymentInfo')}`}</AppText>
      </View>
    );
  });

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Thin,
    marginVertical: Spacing.ExtraThin,
  },
  icon: { width: 38, height: 24 },
  text: { ...CommonTypography.bodyTwo, width: '75%' },
});
