/*
 * Lays out order lines as a table of product, quantity and price, with discount texts under the
 * product name. Rows keep the order of `data`, and an empty list leaves just the header. Row keys
 * join id and index, so two lines with id 7 become `7-0` and `7-1` and don't clash. Prices get two
 * decimals: 12.5 is written `$12.50`.
 */
import { Platform, StyleSheet, View } from 'react-native';

import type { BasketItem } from '../../domain/types/order';
import { t } from '../../texts';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { CommonColors } from '../theme/palette';
import { appTableStyle, webTableStyle } from '../theme/styles';
import { CommonTypography } from '../theme/typography';

export type ReceiptTableProps = { data: readonly BasketItem[] };

/**
 * Chosen once, when the module loads, as the platform can't change while running. Both style sets
 * must offer the same keys, since the markup reads them without knowing which it got.
 */
const table = Platform.OS === 'web' ? webTableStyle : appTableStyle;

/** An order's lines with their discounts. */
export const ReceiptTable = ({ data }: ReceiptTableProps) => (
  <View>
    <View style={table.header}>
      <View style={table.colProduct}>
        <AppText style={table.headerCol}>{t('OrderStatus:receiptHeaderCol1')}</AppText>
      </View>
      <View style={table.colQty}>
        <AppText style={table.headerCol}>{t('OrderStatus:receiptHeaderCol2')}</AppText>
      </View>
      <View style={table.colPrice}>
        <AppText style={table.headerCol}>{t('OrderStatus:receiptHeaderCol3')}</AppText>
      </View>
    </View>
    {data.map(({ id, name, quantity, price, productDiscountsApplied }, index) => (
      <View key={`${id}-${index}`} style={table.bodyRow}>
        <View style={table.colProduct}>
          <AppText style={table.bodyCol} {...testId('ItemName')}>
            {name}
          </AppText>
          {productDiscountsApplied?.map(({ receiptDisplayText }, position) => (
            <AppText key={position} style={styles.discount} {...testId('ItemDiscount')}>
              {receiptDisplayText}
            </AppText>
          ))}
        </View>
        <View style={table.colQty}>
          <AppText style={table.bodyCol} {...testId('ItemQuantity')}>
            {quantity}
          </AppText>
        </View>
        <View style={table.colPrice}>
          <AppText style={table.bodyCol} {...testId('ItemPrice')}>
            {`$${price?.toFixed(2) ?? ''}`}
          </AppText>
        </View>
      </View>
    ))}
  </View>
);

/**
 * Defined below the component yet ready in time, because it is read only at render. The colour
 * follows the spread so that it wins over one from the typography.
 */
const styles = StyleSheet.create({
  discount: { ...CommonTypography.titleThree, color: CommonColors.midGrey },
});
