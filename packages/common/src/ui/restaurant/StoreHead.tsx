import { StyleSheet, View } from 'react-native';

import type { StoreRecord } from '../../domain/types/restaurant';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { StoreInfoButton } from './StoreInfoButton';

export type StoreHeadProps = {
  store: StoreRecord;
  showInfoBtn?: boolean;
  showDistanceText?: boolean;
};

export const StoreHead = ({ store, showInfoBtn, showDistanceText }: StoreHeadProps) => {
  const { name, distanceText } = store;
  return (
    <View style={styles.row}>
      <AppText style={styles.name} {...testId('StoreDetailHeaderTitle')}>
        {name}
      </AppText>
      {(showInfoBtn || (showDistanceText && !!distanceText)) && (
        <View style={styles.side}>
          {showInfoBtn && <StoreInfoButton store={store} />}
          {!!distanceText && <AppText style={styles.distance}>{distanceText}</AppText>}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.Thin },
  name: { ...centredOnLine(CommonTypography.titleTwo), flexShrink: 1, textTransform: 'uppercase' },
  side: { alignItems: 'flex-end' },
  distance: { ...CommonTypography.bodyTwoBold, color: CommonColors.midGrey, letterSpacing: 0.27 },
});
