import { Events } from '@zor/common/analytics/events';
import type { DeliveringRestaurant } from '@zor/common/data/delivery/api';
import { t } from '@zor/common/texts';
import { FlyingBurrito } from '@zor/common/ui/loading/FlyingBurrito';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OrderSetupWizardStyles } from '../wizard/orderSetupWizardStyles';
import type { StepProps } from '../wizard/stepProps';
import { useStepView } from '../wizard/useStepView';
import { AddressField } from './AddressField';
import { DeliveryStoreDetails } from './DeliveryStoreDetails';
import { useDeliveringRestaurants } from './useDeliveringRestaurants';

export function DeliveryRestaurant({ state, onNext, onBack }: StepProps) {
  const restaurants = useDeliveringRestaurants(state.DropoffAddress);
  const { bottom } = useSafeAreaInsets();
  useStepView(Events.Restaurant);

  const chooseStoreAndContinue = (result: DeliveringRestaurant) =>
    onNext({
      ChosenStore: result.store,
      DeliveryFee: Math.max(result.deliveryFee ?? 0, 0),
      DeliveryDuration: result.deliveryDuration,
      StoreDistance: result.distance,
      DeliveryQuoteId: result.quoteId,
      PickupAddress: result.address,
    });

  return (
    <ScrollView
      style={OrderSetupWizardStyles.page}
      contentContainerStyle={[
        OrderSetupWizardStyles.column,
        { paddingBottom: Spacing.Light + bottom },
      ]}
    >
      <AddressField address={state.DropoffAddress?.fullAddress} onPress={onBack} />
      {!restaurants && <FlyingBurrito />}
      {restaurants?.length === 0 && (
        <AppText style={styles.none}>{t('OrderManagement:noOpenRestaurantFound')}</AppText>
      )}
      {!!restaurants?.length && (
        <AppText role="heading" style={Typography.titleFour}>
          {t('OrderManagement:zorsThatDeliver')}
        </AppText>
      )}
      {restaurants?.map((result) => (
        <DeliveryStoreDetails
          key={result.id}
          searchResult={result}
          onSelectStore={() => chooseStoreAndContinue(result)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ none: { ...Typography.bodyBold, textAlign: 'center' } });
