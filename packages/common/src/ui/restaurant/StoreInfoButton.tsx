/*
 * Draws a button that leads to a store's details. On a press it dispatches a navigate action with
 * the store record as the route's parameter, so the details screen receives the record as the
 * caller held it.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { Image, StyleSheet } from 'react-native';

import { StoresTestingId } from '../../domain/restaurant/constants';
import type { StoreRecord } from '../../domain/types/restaurant';
import { t } from '../../texts';
import { icons } from '../artwork/icons';
import { PressableOpacity } from '../buttons/PressableOpacity';
import { testId } from '../testId';
import { AppText } from '../text/AppText';
import { centredOnLine } from '../theme/dazo';
import { IconSize, Spacing } from '../theme/scales';
import { CommonTypography } from '../theme/typography';
import { Screens } from './screens';

export type StoreInfoButtonProps = { store: StoreRecord };

export const StoreInfoButton = ({ store }: StoreInfoButtonProps) => {
  // Taken at render because hooks can't be called inside `onPress`; it fails outside a navigation
  // container.
  const navigation = useNavigation();
  // The route name comes from `Screens`, so renaming the route there must go along with the name
  // registered in the navigator.
  return (
    <PressableOpacity
      onPress={() =>
        navigation.dispatch(CommonActions.navigate(Screens.RestaurantDetails, { store }))
      }
      style={styles.button}
      {...testId(StoresTestingId.moreInfoBtn)}
    >
      <Image source={icons.icon_info_filled} style={styles.icon} />
      <AppText style={styles.label}>{t('StoreSearch:moreInfoBtn')}</AppText>
    </PressableOpacity>
  );
};

/**
 * The button is at least 44 high, though icon and label are smaller, which leaves more room for
 * the finger.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  icon: { width: IconSize.Regular, height: IconSize.Regular, marginRight: Spacing.ExtraThin },
  label: centredOnLine({ ...CommonTypography.titleFour, fontSize: 16, lineHeight: 20 }),
});
