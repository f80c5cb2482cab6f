/*
 * Draws the basket's items, then one row for each total, then the payment types if they apply. It
 * decides nothing about money itself: which rows exist, their order, texts and lines come from
 * totalsRows, and isPaymentTypeShown rules on the last block.
 */
import { t } from '@zor/common/texts';
import { PaymentTypeInfo } from '@zor/common/ui/order/PaymentTypeInfo';
import { ReceiptTable } from '@zor/common/ui/order/ReceiptTable';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { lineStyle, tableStyle } from '@zor/common/ui/theme/app/styles';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import {
  getUpdatedText,
  isPaymentTypeShown,
  type OrderTotalsProps,
  type TotalsRow,
  totalsRows,
} from './totalsRows';

/**
 * Most identifiers are optional. Without one the result is falsy, and spreading that into an
 * element adds no props.
 */
const idOf = (id?: string) => id && testId(id);

/**
 * The label takes up the free width, which pushes the percentage and the amount to the right. A
 * row without a percentage leaves that column out instead of keeping it empty.
 */
const Row = ({ label, percent, amount, ids, isRuled, isAmountSmall }: TotalsRow) => (
  <View style={[styles.row, isRuled && styles.ruled]}>
    <AppText style={[tableStyle.bodyCol, styles.label]} {...idOf(ids.label)}>
      {label}
    </AppText>
    {percent && (
      <AppText style={tableStyle.bodyCol} {...idOf(ids.percent)}>
        {percent}
      </AppText>
    )}
    <View style={tableStyle.colPrice} {...idOf(ids.cell)}>
      <AppText
        style={isAmountSmall ? tableStyle.bodyColSmall : tableStyle.bodyCol}
        {...testId(ids.amount)}
      >
        {amount}
      </AppText>
    </View>
  </View>
);

/** An order's lines, what makes its total and, once it is placed, how it was paid. */
export function OrderStatusReceiptTable(props: OrderTotalsProps) {
  // Surcharges all share one amount identifier, so the key needs the label too to tell them apart.
  // The payment types are sure to be there in the last block, since its condition requires at
  // least one.
  return (
    <View>
      <ReceiptTable data={props.order.basket.basketItems} />
      {totalsRows(props).map((row) => (
        <Row key={row.ids.amount + row.label} {...row} />
      ))}
      {isPaymentTypeShown(props) && (
        <View style={styles.ruled}>
          <AppText style={[tableStyle.headerCol, styles.payment]}>
            {getUpdatedText(t('OrderStatus:paymentType'))}
          </AppText>
          <PaymentTypeInfo paymentTypes={props.paymentTypes} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: Spacing.ExtraThin },
  ruled: { ...lineStyle.dashed, marginTop: Spacing.Thin, paddingTop: Spacing.ExtraLight },
  label: { flex: 1 },
  payment: { marginBottom: Spacing.ExtraThin },
});
