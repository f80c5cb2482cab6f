/*
 * Heads a store's page or card with its name and, to the right, an optional column for the info
 * button and distance. The button opens the details route and hands over the same store record
 * that the head was given.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';

import { StoresTestingId } from '../../domain/restaurant/constants';
import type { StoreRecord } from '../../domain/types/restaurant';
import { t } from '../../texts';
import { icons } from '../artwork/icons';
import { PressableOpacity } from '../buttons/PressableOpacity';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { CommonColors } from '../theme/palette';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';

type StoreInfoButtonProps = { store: StoreRecord };

export const StoreInfoButton = ({ store }: StoreInfoButtonProps) => {
  // The hook needs a navigation container above it, so whatever draws this button, tests included,
  // must provide one.
  const navigation = useNavigation();
  // The whole record travels as the route's parameter, not just an id. The route name is a plain
  // string here and must match the one registered with the navigator.
  return (
    <PressableOpacity
      onPress={() => navigation.dispatch(CommonActions.navigate('RestaurantDetails', { store }))}
      style={infoStyles.button}
      {...testId(StoresTestingId.moreInfoBtn)}
    >
      <Image source={icons.icon_info_filled} style={infoStyles.icon} />
      <AppText style={infoStyles.label}>{t('StoreSearch:moreInfoBtn')}</AppText>
    </PressableOpacity>
  );
};

/**
 * The font overrides go in before `centredOnLine` is called, so it works with the final size and
 * line height of 16 and 20.
 */
const infoStyles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  icon: { width: IconSize.Regular, height: IconSize.Regular, marginRight: Spacing.ExtraThin },
  label: centredOnLine({ ...CommonTypography.titleFour, fontSize: 16, lineHeight: 20 }),
});

export type StoreHeadProps = {
  store: StoreRecord;
  showInfoBtn?: boolean;
  /**
   * Without the info button, this opens the side column, provided the store has a distance text.
   */
  showDistanceText?: boolean;
};

export const StoreHead = ({ store, showInfoBtn, showDistanceText }: StoreHeadProps) => {
  const { name, distanceText } = store;
  // The outer condition keeps an empty column, and the row's gap beside it, from being drawn.
  // `!!distanceText` matters because an empty string would otherwise land in the View as a bare
  // string.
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

/**
 * `flexShrink` lets a long name wrap instead of pushing the side column off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.Thin },
  name: { ...centredOnLine(CommonTypography.titleTwo), flexShrink: 1, textTransform: 'uppercase' },
  side: { alignItems: 'flex-end' },
  distance: { ...CommonTypography.bodyTwoBold, color: CommonColors.midGrey, letterSpacing: 0.27 },
});
