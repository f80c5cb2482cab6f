/*
 * Draws a bar of the points against the limit, with both numbers in the text below it. The track
 * reports its laid-out width into state; that width, the points and the limit then give the styles
 * of the track, the fill and the arrow head.
 */
import { calculateVorlaPercentageBar } from '@zor/common/domain/format/loyaltyCard';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { pointsStyle, progressBarStyle, styles } from './vorlaProgressBarStyles';

interface VorlaProgressBarProps {
  /** The points that turn into a reward. */
  loyaltyMaxPoints: number;
  /** The loyalty dollars that they turn into. */
  loyaltyConversionRate?: number;
  isEstimatedStatus?: boolean;
  points?: number;
}

/** The way to the next reward. */
export function VorlaProgressBar({
  loyaltyMaxPoints,
  loyaltyConversionRate,
  isEstimatedStatus = false,
  points = 0,
}: VorlaProgressBarProps) {
  // Stays 0 until onLayout has measured the track, so the first render has no width to fill. The
  // report sets the state and the bar renders again.
  const [barWidth, setBarWidth] = useState(0);
  const { track, fill, arrowHead } = useMemo(
    () => progressBarStyle(isEstimatedStatus, loyaltyMaxPoints, barWidth, points),
    [isEstimatedStatus, loyaltyMaxPoints, barWidth, points],
  );
  // Uses the same inputs as the fill's width, so the arrow head comes only with a fill wider than
  // 0.
  const isFilled = calculateVorlaPercentageBar(loyaltyMaxPoints, barWidth, points) > 0;
  return (
    <View>
      <View style={styles.bar}>
        <View style={track} onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}>
          <View style={fill} />
          {isFilled && <View style={arrowHead} />}
        </View>
        <AppText style={styles.end}>$$$</AppText>
      </View>
      <View style={styles.texts}>
        <AppText style={pointsStyle(isEstimatedStatus)}>
          {t('Loyalty:pointsIndication', { points, loyaltyMaxPoints })}
        </AppText>
        {!!loyaltyConversionRate && (
          <AppText style={styles.conversion}>
            {t('Loyalty:pointsConversion', { points: loyaltyMaxPoints, loyaltyConversionRate })}
          </AppText>
        )}
      </View>
    </View>
  );
}
