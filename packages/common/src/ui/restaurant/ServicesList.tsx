/*
 * Lists a store's tags as rows of icon and label, with two chosen tags moved to the top. The order
 * is worked out anew on each render, and the given array is left unchanged. A tag without an icon
 * gets an empty box of the same size, which keeps the labels aligned.
 */
import { Image, StyleSheet, View } from 'react-native';

import { StoreTagLabel } from '../../domain/restaurant/constants';
import type { StoreTag } from '../../domain/types/restaurant';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { getServiceIconUrl } from './serviceIcons';

export type ServicesListProps = { tags: readonly StoreTag[] };

/**
 * The order here is the order shown. Tags are compared exactly, so one in other letter case isn't
 * moved up, though it still finds its icon.
 */
const leading: string[] = [StoreTagLabel.DRIVE_THRU, StoreTagLabel.PICKUP];

/** Drive thru and pickup lead; a second entry of either stays in its place. */
const inShownOrder = (tags: readonly StoreTag[]) => {
  // A label no tag carries yields an empty array, which `flatMap` drops, so `first` holds no gaps.
  const first = leading.flatMap((label) => tags.find(({ tag }) => tag === label) ?? []);
  return [...first, ...tags.filter((tag) => !first.includes(tag))];
};

export const ServicesList = ({ tags }: ServicesListProps) =>
  inShownOrder(tags).map(({ tag }, index) => {
    const icon = getServiceIconUrl(tag);
    return (
      <View key={index} style={styles.row} {...testId('servicesList')}>
        {icon ? (
          <Image source={icon} resizeMode="contain" style={styles.icon} />
        ) : (
          <View style={styles.icon} />
        )}
        <AppText style={styles.label}>{tag}</AppText>
      </View>
    );
  });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.Thin },
  icon: { width: IconSize.Regular, height: IconSize.Regular, marginRight: Spacing.Thin },
  label: { ...CommonTypography.bodyBold, textTransform: 'capitalize' },
});
