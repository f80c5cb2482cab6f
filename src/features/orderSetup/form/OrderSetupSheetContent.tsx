/*
 * Decides which part of the order set-up is shown: a closed message, or the type picker with
 * either the table entry or the pickup times below it. It keeps no state of its own; values come
 * from the form and the children's callbacks go back to it.
 */
import { CollectionType } from '@zor/common/domain/order/constants';
import { t } from '@zor/common/texts';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { navigate } from '../../../navigation/navigate';
import { OrderSetupPickup } from './OrderSetupPickup';
import { OrderSetupTableService } from './OrderSetupTableService';
import { OrderTypePicker } from './OrderTypePicker';
import type { OrderSetupForm } from './useOrderSetupForm';

interface OrderSetupSheetContentProps {
  form: OrderSetupForm;
  /** As a step of the wizard. */
  withDelivery?: boolean;
}

/** Order type, and with it the time of a pickup or the number of a table. */
export function OrderSetupSheetContent({ form, withDelivery }: OrderSetupSheetContentProps) {
  const { types } = form;
  // Checked before anything else, so a restaurant without order times shows neither types nor
  // times. A missing earliest time alone does not lead here, since slots for later also count as
  // order times.
  if (!form.offer.hasOrderTimes) {
    return (
      <AppText style={styles.closed} {...testId('RestaurantClosedMessage')}>
        {t('OrderManagement:restaurantClosedMessage')}
      </AppText>
    );
  }
  // The picker appears only when there is a choice to make. If the form's type is not among the
  // listed ones, the first is shown as selected; the length check guarantees that it exists.
  return (
    <View style={styles.column} {...(!withDelivery && testId('RestaurantOpen'))}>
      {types.length > 1 && (
        <OrderTypePicker
          items={types}
          selectedItem={types.find(({ value }) => value === form.orderCollectionType) ?? types[0]}
          onItemSelected={form.selectOrderType}
        />
      )}
      {form.orderCollectionType === CollectionType.TABLE_SERVICE ? (
        <OrderSetupTableService
          selectedTableNumber={form.typedTable ?? form.tableNumber}
          onTableNumberChange={form.typeTable}
          onTableNumberConfirm={form.confirmTable}
          goToQRScan={() => navigate('QRscanner')}
        />
      ) : (
        <OrderSetupPickup form={form} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.Regular },
  closed: { ...Typography.bodyBold, color: Colors.red },
});
