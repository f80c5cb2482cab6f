/*
 * Shows the costs of the order as a list of lines with the total beneath. The container reads the
 * server order from the store and hands its figures to OrderReceipt, which leaves it to
 * receiptLines and extraLines to choose the lines. OrderReceipt depends on its props alone, so it
 * can be drawn without a store.
 */
import { useAppSelector } from '@zor/common/data/store/hooks';
import { formatOrderResponse } from '@zor/common/domain/cart/prices';
import { getFormattedPrice } from '@zor/common/domain/format/prices';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { extraLines, type ReceiptFigures, type ReceiptLine, receiptLines } from './receiptLines';

/**
 * The index serves as key because labels can repeat, for instance with two surcharges of one name.
 * The rows hold no state that could end up in the wrong place.
 */
const Lines = ({ lines }: { lines: ReceiptLine[] }) =>
  lines.map(({ label, amount, testId: id }, index) => (
    <View key={index} style={styles.line}>
      <AppText style={styles.label} {...(id && testId(id))}>
        {label}
      </AppText>
      <AppText style={Typography.bodyBold}>{amount}</AppText>
    </View>
  ));

/** What the order costs and why. */
export function OrderReceipt(order: ReceiptFigures) {
  // Worked out beforehand because an empty list must also drop the box around it, whose borders
  // and padding would show without any lines.
  const extras = extraLines(order);
  return (
    <View>
      <View style={styles.lines}>
        <Lines lines={receiptLines(order)} />
        {extras.length > 0 && (
          <View style={styles.extras}>
            <Lines lines={extras} />
          </View>
        )}
      </View>
      <View style={styles.total}>
        <AppText style={Typography.titleOne} {...testId('TotalPrice')}>
          {t('CheckoutPayment:totalLabel')}
        </AppText>
        <AppText style={Typography.titleOne}>{getFormattedPrice(order.total)}</AppText>
      </View>
    </View>
  );
}

/**
 * Without the const assertion 'row' would widen to string, which the style types refuse.
 */
const spread = { flexDirection: 'row', justifyContent: 'space-between' } as const;

const styles = StyleSheet.create({
  lines: { padding: Spacing.Light, gap: Spacing.Thin },
  line: spread,
  label: { ...Typography.body, maxWidth: '70%' },
  extras: {
    gap: Spacing.Thin,
    paddingVertical: Spacing.Thin,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.lightGrey,
  },
  total: {
    ...spread,
    alignItems: 'center',
    padding: Spacing.Light,
    backgroundColor: Colors.lightestGrey,
  },
});

export function OrderReceiptContainer() {
  // There may be no order yet. The bonuses then fall back to 0, which hides their lines, and the
  // delivery fee stays undefined. That differs from a fee of 0, which is shown as $0.00.
  const order = useAppSelector((state) => state.order.getOrderResponse);
  // These two are taken out because they go on under other names; activeReward is an amount of
  // money here, not the reward itself.
  const { redeemDollars, discountAmount, ...totals } = formatOrderResponse(order);
  return (
    <OrderReceipt
      {...totals}
      activeReward={discountAmount}
      zorDollars={redeemDollars}
      deliveryFee={order?.delivery?.fee}
      driverTip={order?.delivery?.tip}
      loyaltyBonusPoints={order?.loyalty?.totalBonusPoints ?? 0}
      loyaltyBonusDollars={order?.loyalty?.totalBonusDollars ?? 0}
    />
  );
}
