/*
 * Lists trading days with their opening periods and marks today with the store's present state.
 * The days come from `tradinghours` in the order given, while the present state comes from the
 * three flags, which are not checked against the hours. A badge appears for today and for days
 * without periods; other days show just their hours.
 */
import { StyleSheet, View } from 'react-native';

import { convert24To12Hour, isStoreOpen24Hours } from '../../domain/restaurant/openingHours';
import { nowInZone, weekdayOf } from '../../domain/time/zonedTime';
import type { TimePeriod, TradingDay } from '../../domain/types/restaurant';
import { t } from '../../texts';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { OpenClosed } from './OpenClosed';

export type StoreTradingHoursProps = {
  /**
   * Day names must be unique, as they serve as row keys, and so must the opening times within one
   * day.
   */
  tradinghours: readonly TradingDay[];
  /**
   * This and the two flags below describe the store now, so they reach today's badge alone.
   */
  isStoreOpen: boolean;
  isStoreClosingSoon: boolean;
  isStoreOpeningSoon: boolean;
};

/**
 * Turns 12:00 and 21:30 into `12:00pm - 9:30pm`.
 */
const periodText = ({ openTime, endTime }: TimePeriod) =>
  `${convert24To12Hour(openTime)} - ${convert24To12Hour(endTime)}`;

export const StoreTradingHours = ({
  tradinghours,
  isStoreOpen,
  isStoreClosingSoon,
  isStoreOpeningSoon,
}: StoreTradingHoursProps) => {
  // Read at render, with no timer behind it: a list left on screen past midnight keeps marking the
  // old day until it renders again.
  const today = weekdayOf(nowInZone());
  return (
    <View>
      <AppText role="heading" style={styles.title}>
        {t('StoreSearch:tradingHours')}
      </AppText>
      {tradinghours.map((day) => {
        const { dayOfWeek, timePeriods } = day;
        // An exact comparison, so `dayOfWeek` must be spelled as `weekdayOf` spells it, such as
        // `Monday`. For other days the flags below turn false, and a day without periods then
        // reads as closed even while the store is open today.
        const isToday = dayOfWeek === today;
        // Today's name and hours stand in bold.
        const textStyle = isToday ? CommonTypography.bodyBold : CommonTypography.body;
        return (
          <View key={dayOfWeek} style={styles.row} {...testId('TradingHour')}>
            <AppText style={[textStyle, styles.day]}>{dayOfWeek.slice(0, 3).toUpperCase()}</AppText>
            {timePeriods.length > 0 && (
              <View style={styles.periods}>
                {timePeriods.map((period) => (
                  <AppText
                    key={period.openTime}
                    style={textStyle}
                    {...testId('TradingHour-TimePeriod')}
                  >
                    {isStoreOpen24Hours(day) ? t('StoreSearch:Open24Hours') : periodText(period)}
                  </AppText>
                ))}
              </View>
            )}
            {(isToday || timePeriods.length === 0) && (
              <View {...testId('TradingHour-OpenClosed')}>
                <OpenClosed
                  open={isToday && isStoreOpen}
                  closingSoon={isToday && isStoreClosingSoon}
                  openingSoon={isToday && isStoreOpeningSoon}
                />
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { ...CommonTypography.headline, marginBottom: Spacing.Thin },
  // On a narrow page the badge stands below. It brings a margin, which takes no room here.
  row: { flexDirection: 'row', flexWrap: 'wrap', minHeight: 28, marginRight: -Spacing.Thin },
  day: { width: 56 },
  periods: { minWidth: 150, marginRight: Spacing.Thin },
});
