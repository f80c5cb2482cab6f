/*
 * Lets the customer schedule an order by turning one wheel for the day and one for the time. The
 * offer is turned into days with their times once, when the picker opens. The single state is the
 * picked time; the day is derived from it, so the two wheels can't contradict each other. Turning
 * a wheel changes only this local state, and the caller hears of the time when it is saved.
 */
import { formatTime, toZone, type ZoneName } from '@zor/common/domain/time/zonedTime';
import { t } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { WheelColumn } from '@zor/common/ui/choice/WheelColumn';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { FormOffer } from './formOffer';
import { type LaterDay, laterTimes, nearestClock } from './laterTimes';

interface OrderSetupNativeDatePickerProps {
  days: readonly LaterDay[];
  zone: ZoneName;
  /** Epoch milliseconds. */
  picked: number;
  onDateChange: (time: number) => void;
}

/** Five rows need more than a phone held sideways has. */
const LOW_WINDOW = 480;

/** One wheel for the day, one for the time. */
export function OrderSetupNativeDatePicker({
  days,
  zone,
  picked,
  onDateChange,
}: OrderSetupNativeDatePickerProps) {
  // The number of rows on either side of the selected one: 1 makes three rows, 2 makes five.
  const around = useWindowDimensions().height < LOW_WINDOW ? 1 : 2;
  // The day is the one whose times contain the picked time. If none does, findIndex gives -1,
  // which is raised to 0 for the first day.
  const day = Math.max(
    days.findIndex(({ times }) => times.includes(picked)),
    0,
  );
  const times = days[day]?.times ?? [];
  // Labels are written in the zone of the offer and not in that of the device, while the values
  // stay epoch milliseconds.
  const labelOf = (possible: number) => formatTime(toZone(possible, zone), 'h:mma');

  // Changing the day must produce a time as well, since the day is not stored. The old pick is
  // handed over with the new day's times, from which the next pick is to come.
  const pickDay = (position: number) =>
    onDateChange(nearestClock(picked, days[position].times, zone));
  // The day serves as the key of the time wheel, so another day mounts a new wheel with its own
  // options and start, instead of one still turned to a position in the old list.
  return (
    <View style={styles.wheels}>
      <WheelColumn
        around={around}
        label="Day"
        options={days.map(({ label }) => label)}
        selected={day}
        onSelect={pickDay}
      />
      <WheelColumn
        key={day}
        around={around}
        label="Time"
        options={times.map(labelOf)}
        selected={times.indexOf(picked)}
        onSelect={(position) => onDateChange(times[position])}
      />
    </View>
  );
}

interface OrderSetupDatePickerProps {
  offer: FormOffer;
  /** Where the wheels start; the first possible time unless given. */
  time: number | null;
  /**
   * Receives epoch milliseconds, in the same form as the times of the offer.
   */
  onConfirmDatePicker: (time: number) => void;
  onCancelDatePicker: () => void;
}

/** Picks one of the restaurant's order times. */
export function OrderSetupDatePicker({
  offer,
  time,
  onConfirmDatePicker,
  onCancelDatePicker,
}: OrderSetupDatePickerProps) {
  // As offered when the picker opens: the wheels must not change under the customer's finger.
  const [days] = useState(() => laterTimes(offer));
  // Takes the first offered time that is not before the wanted one: of 5:00, 5:15 and 5:30, a wish
  // for 5:10 gives 5:15. A null time counts as 0 and gives the first. A wish after the last time
  // also falls back to the first, and without any times the pick is undefined, which disables the
  // save button.
  const [picked, setPicked] = useState(() => {
    const times = days.flatMap((day) => day.times);
    return times.find((possible) => possible >= (time ?? 0)) ?? times[0];
  });
  // The translated labels are also part of the test ids, so those ids change with the language.
  const [save, cancel] = [t('OrderManagement:saveButton'), t('OrderManagement:cancelButton')];
  return (
    <View style={styles.sheet} {...testId('OrderSetupSheetScheduleOrderForm')}>
      <ScrollView style={styles.choice} contentContainerStyle={styles.column}>
        <AppText role="heading" style={styles.title}>
          {t('OrderManagement:scheduleLabel')}
        </AppText>
        <OrderSetupNativeDatePicker
          days={days}
          zone={offer.zone}
          picked={picked}
          onDateChange={setPicked}
        />
      </ScrollView>
      <PrimaryBlackButton
        buttonName={save}
        testId={`${save}DatePicker`}
        disable={!picked}
        onClick={() => onConfirmDatePicker(picked)}
      />
      <View style={styles.cancel}>
        <TertiaryButton
          title={cancel}
          bgColor="white"
          testId={`${cancel}DatePicker`}
          onClick={onCancelDatePicker}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, padding: Spacing.Light, gap: Spacing.Light },
  // However low the window is, the buttons stay in sight.
  choice: { flexGrow: 0, flexShrink: 1 },
  column: { gap: Spacing.Light },
  title: { ...Typography.titleTwo, textAlign: 'center' },
  wheels: { flexDirection: 'row', gap: Spacing.Thin },
  cancel: { flexDirection: 'row' },
});
