import { formatTime, toZone, type ZoneName } from '@zor/common/domain/time/zonedTime';
import { t, type TextKey } from '@zor/common/texts';
import { PrimaryBlackButton } from '@zor/common/ui/buttons/PrimaryBlackButton';
import { MiddleModal } from '@zor/common/ui/modal/MiddleModal';
import { WebModalSize } from '@zor/common/ui/modal/sizes';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Colors } from '@zor/common/ui/theme/palette';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

import { TimeShiftedType } from '../time/timeShift';

const moved: [title: TextKey, message: TextKey] = [
  'OrderManagement:pickupTimeWasChangedTitle',
  'OrderManagement:pickupTimeWasChangedDesc',
];
const texts: Record<TimeShiftedType, typeof moved> = {
  [TimeShiftedType.Default]: moved,
  [TimeShiftedType.Menu]: moved,
  [TimeShiftedType.BreakfastMenu]: [
    'OrderManagement:pickupBreakfastMenuTimeWasChangedTitle',
    'OrderManagement:pickupBreakfastMenuTimeWasChangedDesc',
  ],
  [TimeShiftedType.LunchMenu]: [
    'OrderManagement:pickupLunchDinnerMenuTimeWasChangedTitle',
    'OrderManagement:pickupLunchDinnerMenuTimeWasChangedDesc',
  ],
  [TimeShiftedType.KitchenClosed]: [
    'OrderManagement:kitchenClosedTitle',
    'OrderManagement:kitchenClosedDesc',
  ],
};

interface TimeWasChangedModalProps {
  isVisible: boolean;
  /** Epoch milliseconds. */
  newTime?: number | null;
  storeTimeZone: ZoneName;
  timeShiftedType: TimeShiftedType;
  closeOrderTimeChangedModal: () => void;
}

export function TimeWasChangedModal({
  isVisible,
  newTime,
  storeTimeZone,
  timeShiftedType,
  closeOrderTimeChangedModal,
}: TimeWasChangedModalProps) {
  const [title, message] = texts[timeShiftedType];
  const isTimeOffered = timeShiftedType !== TimeShiftedType.KitchenClosed;
  const time = newTime && isTimeOffered ? toZone(newTime, storeTimeZone) : undefined;
  return (
    <MiddleModal
      testId="TimeWasShiftedModal"
      webModalSize={WebModalSize.SMALL}
      isVisible={isVisible}
      onAndroidBackPress={closeOrderTimeChangedModal}
      label={t(title)}
    >
      <View style={styles.content}>
        <AppText role="heading" style={styles.title}>
          {t(title)}
        </AppText>
        {time && (
          <View style={styles.badge}>
            <AppText style={styles.date}>{formatTime(time, 'cccc dd MMM')}</AppText>
            <AppText style={styles.time}>{formatTime(time, 'h:mma')}</AppText>
          </View>
        )}
        <AppText style={styles.message}>{t(message)}</AppText>
        <View style={styles.button}>
          <PrimaryBlackButton
            testId="ModalPrimaryButton"
            buttonName={t('OrderManagement:pickupTimeWasChangedAction')}
            onClick={closeOrderTimeChangedModal}
          />
        </View>
      </View>
    </MiddleModal>
  );
}

const BADGE = 184;

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: Spacing.Regular, gap: Spacing.Regular },
  title: { ...Typography.titleOne, textAlign: 'center' },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.ExtraThin,
    backgroundColor: Colors.yellow,
  },
  date: Typography.titleFour,
  time: Typography.largeProductTitle,
  message: { ...Typography.body, textAlign: 'center' },
  button: { width: '100%' },
});
