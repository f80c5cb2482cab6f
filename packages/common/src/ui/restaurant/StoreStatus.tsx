/*
 * Puts the open or closed badge beside the text on trading times; on a narrow row the text wraps
 * below it.
 */
import { StyleSheet, View } from 'react-native';

import type { StoreOpenStatus } from '../../domain/types/restaurant';
import { AppText } from '../text/AppText';
import { Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { OpenClosed } from './OpenClosed';

export type StoreStatusProps = StoreOpenStatus;

/**
 * `soon` gathers the remaining fields, which carry the badge's `closingSoon` and `openingSoon`.
 * They are spread after `open`, so a field of that name would override it.
 */
export const StoreStatus = ({ isOpen, tradingTimeInfo, ...soon }: StoreStatusProps) => (
  <View style={styles.row}>
    <OpenClosed open={isOpen} {...soon} />
    <AppText style={styles.time}>{tradingTimeInfo}</AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: Spacing.ExtraThin },
  time: { ...CommonTypography.bodyTwo, lineHeight: 19 },
});
