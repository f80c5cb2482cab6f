/*
 * Offers pickup as soon as possible or at a scheduled time, as two radio rows above a modal with
 * the date picker. The choice itself lives in the form object that is passed in, and only the
 * modal's visibility is local. A press calls the form's select functions, and the rows are drawn
 * from the form's fields, so nothing here has to be kept in step with them.
 */
import { formatTime, toZone } from '@zor/common/domain/time/zonedTime';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { GradientLine } from '@zor/common/ui/content/GradientLine';
import { BottomModal } from '@zor/common/ui/modal/BottomModal';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { IconSize } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormRadioItem } from './FormRadioItem';
import { OrderSetupDatePicker } from './OrderSetupDatePicker';
import type { OrderSetupForm } from './useOrderSetupForm';

/** As soon as possible, or a time to choose. */
export function OrderSetupPickup({ form }: { form: OrderSetupForm }) {
  const { offer, orderASAP, pickupTime, data } = form;
  const { asapTime } = offer;
  const [isPickerOpen, setPickerOpen] = useState(false);
  // Clock times are written in the restaurant's zone, not the device's, so a slot at 12:17 in
  // Sydney reads as 12:17 on a phone set to Perth.
  const write = (time: number, pattern: string) => formatTime(toZone(time, offer.zone), pattern);
  // Undefined both for as soon as possible and while the form has no data yet. In either case the
  // row falls back to its general label and hides the edit button.
  const scheduledTime = orderASAP ? undefined : data?.orderTime;

  const close = () => setPickerOpen(false);
  const onCancelDatePicker = () => {
    close();
    // Leaving the picker before any time was picked would keep the schedule row selected with
    // nothing behind it, so the choice goes back to as soon as possible. A time picked earlier
    // survives the cancel.
    if (!pickupTime) form.selectAsap();
  };

  return (
    <View>
      <AppText role="heading" style={Typography.titleFour}>
        {t('OrderManagement:pickUpTime')}
      </AppText>
      <FormRadioItem
        id="PickupASAP"
        disabled={!asapTime}
        selected={orderASAP && !!asapTime}
        selectedOption={form.selectAsap}
      >
        <AppText style={Typography.body}>
          {asapTime
            ? `${t('OrderManagement:asapEstLabelTime')} ${write(asapTime, 'h:mma')}`
            : t('OrderManagement:asapUnavailable')}
        </AppText>
      </FormRadioItem>
      {offer.canSchedule && (
        <View {...testId('SchedulePickupView')}>
          <GradientLine />
          <FormRadioItem
            id="SchedulePickup"
            selected={!orderASAP}
            selectedOption={() => {
              // A second press on the selected row must not reach the null below, which would
              // replace the time already picked. Changing that time goes through the edit button.
              if (!orderASAP && pickupTime) return;
              form.selectTime(null);
              setPickerOpen(true);
            }}
          >
            <View style={styles.schedule}>
              <AppText style={styles.scheduleText}>
                {scheduledTime
                  ? `${write(scheduledTime, 'ccc MMM dd')} at ${write(scheduledTime, 'h:mma')}`
                  : t('OrderManagement:scheduleLabel')}
              </AppText>
              {!!scheduledTime && (
                <IconButton
                  iconImage={icons.icon_edit}
                  size={IconSize.Regular}
                  withShadow={false}
                  onPress={() => setPickerOpen(true)}
                />
              )}
            </View>
          </FormRadioItem>
        </View>
      )}
      <BottomModal
        visible={isPickerOpen}
        onCloseModal={onCancelDatePicker}
        label={t('OrderManagement:scheduleLabel')}
      >
        {isPickerOpen && (
          <OrderSetupDatePicker
            offer={offer}
            time={data?.orderTime ?? pickupTime}
            onConfirmDatePicker={(time) => {
              // Calls close and not onCancelDatePicker: on a first choice pickupTime is still
              // empty in this render, so the cancel path would select as soon as possible.
              close();
              form.selectTime(time);
            }}
            onCancelDatePicker={onCancelDatePicker}
          />
        )}
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  schedule: { flexDirection: 'row', alignItems: 'center' },
  scheduleText: { ...Typography.body, flexShrink: 1 },
});
