/*
 * Shows the restaurant that the order is for, with its address, opening status and services, or a
 * single button to choose one when there is none. It only displays what it is given: both ways of
 * finding a restaurant, choosing and changing, end in the same callback, and the caller does the
 * navigation.
 */
import type { StoreOpenStatus, StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { TertiaryButton } from '@zor/common/ui/buttons/TertiaryButton';
import { ServicesList, StoreAddress, StoreHead, StoreStatus } from '@zor/common/ui/restaurant';
import { testId } from '@zor/common/ui/testId';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { StyleSheet, View } from 'react-native';

interface OrderSetupStoreDetailsProps {
  /**
   * Null and undefined mean the same here: no restaurant has been chosen.
   */
  selectedStore?: StoreRecord | null;
  /**
   * Required even without a restaurant, although it is read only when one is selected.
   */
  storeOpenTime: StoreOpenStatus;
  onChangeRestaurantClick: () => void;
  onNavigateToStoreDetails: (store: StoreRecord) => void;
}

export function OrderSetupStoreDetails({
  selectedStore,
  storeOpenTime,
  onChangeRestaurantClick,
  onNavigateToStoreDetails,
}: OrderSetupStoreDetailsProps) {
  // Returning early also narrows the type, so everything below, including the callback for more
  // information, can use selectedStore without a further check.
  if (!selectedStore) {
    return (
      <View {...testId('OrderSetupChooseRestaurantButtonWrapper')}>
        <SecondaryButton
          buttonName={t('OrderManagement:chooseRestaurant')}
          onClick={onChangeRestaurantClick}
        />
      </View>
    );
  }
  return (
    <View style={styles.block}>
      <AppText style={Typography.bodyBold}>{t('OrderManagement:orderingFromLabel')}</AppText>
      <StoreHead store={selectedStore} />
      <StoreAddress {...selectedStore} />
      <StoreStatus {...storeOpenTime} />
      <View style={styles.services}>
        <ServicesList tags={selectedStore.tags} />
      </View>
      <View style={styles.buttons}>
        <View style={styles.change} {...testId('OrderSetupChangeRestaurantsButtonWrapper')}>
          <SecondaryButton
            testId="OrderSetupChangeRestaurantButton"
            buttonName={t('OrderManagement:changeRestaurantButton')}
            onClick={onChangeRestaurantClick}
          />
        </View>
        <View style={styles.more} {...testId('OrderSetupMoreInfoButtonWrapper')}>
          <TertiaryButton
            title={t('OrderManagement:moreInfoButton')}
            onClick={() => onNavigateToStoreDetails(selectedStore)}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The two buttons share a row at 2 to 1: with 300 points left after the gap, the change button
 * gets 200 and the other 100. Services wrap onto further lines when they do not fit.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.Thin },
  services: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.Light },
  buttons: { flexDirection: 'row', gap: Spacing.Thin },
  change: { flex: 2 },
  more: { flex: 1, flexDirection: 'row' },
});
