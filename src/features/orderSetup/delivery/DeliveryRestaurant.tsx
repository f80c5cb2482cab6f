/*
 * Finds the restaurants that deliver to the chosen address and lets the customer pick one. A hook
 * runs the search and reports it as pending, failed or answered, and the page shows an animation,
 * an error with a retry, a notice for an empty answer, or a card for each restaurant. Picking a
 * card writes the restaurant together with the terms of its delivery into the wizard state and
 * moves on.
 */
import { Events } from '@zor/common/analytics/events';
import { type DeliveringRestaurant, getDeliveringRestaurants } from '@zor/common/data/delivery/api';
import { buildErrorResponse } from '@zor/common/data/error/buildErrorResponse';
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';
import type { ApiErrorResponse } from '@zor/common/domain/types/error';
import { t } from '@zor/common/texts';
import { SecondaryButton } from '@zor/common/ui/buttons/SecondaryButton';
import { ErrorView } from '@zor/common/ui/feedback/ErrorView';
import { FlyingBurrito } from '@zor/common/ui/loading/FlyingBurrito';
import { StoreDeliveryInfo, StoreHead, StoreStatus } from '@zor/common/ui/restaurant';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Divider } from '../Divider';
import { OrderSetupWizardStyles } from '../wizard/orderSetupWizardStyles';
import type { StepProps } from '../wizard/stepProps';
import { useStepView } from '../wizard/useStepView';
import { AddressField } from './AddressField';

/**
 * An empty object means the search is still running. An answer sets one of the two fields and
 * replaces the whole object, so a list and an error are not present together.
 */
interface Search {
  restaurants?: DeliveringRestaurant[];
  error?: ApiErrorResponse;
}

/** The restaurants that deliver there; neither they nor an error while they are being looked for. */
function useDeliveringRestaurants(address?: DeliveryAddressRecord) {
  const [search, setSearch] = useState<Search>({});
  // Only a trigger: a new number makes the effect run again for an unchanged address.
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    // A missing address is sent as an empty record. The failure handler is the second argument of
    // then, and both handlers ignore an answer that came after the cleanup.
    getDeliveringRestaurants(address ?? {}).then(
      (restaurants) => isCurrent && setSearch({ restaurants }),
      (failure) => isCurrent && setSearch({ error: buildErrorResponse(failure) }),
    );
    return () => {
      isCurrent = false;
    };
  }, [address, attempt]);

  const searchAgain = () => {
    // Clearing first takes the error off the page and brings the loading animation back while the
    // new attempt runs.
    setSearch({});
    setAttempt(attempt + 1);
  };
  return { ...search, searchAgain };
}

interface DeliveryStoreDetailsProps {
  searchResult: DeliveringRestaurant;
  onSelectStore: () => void;
  /**
   * The last card has no divider, since nothing follows it.
   */
  isLast: boolean;
}

export function DeliveryStoreDetails({
  searchResult,
  onSelectStore,
  isLast,
}: DeliveryStoreDetailsProps) {
  const { store } = searchResult;
  return (
    <View style={OrderSetupWizardStyles.card}>
      <StoreHead store={store} />
      <StoreStatus {...openStatusOf(store)} />
      <StoreDeliveryInfo searchResult={searchResult} basicInfo={false} />
      <SecondaryButton
        buttonName={t('OrderManagement:selectRestaurant').toUpperCase()}
        onClick={onSelectStore}
      />
      {!isLast && <Divider />}
    </View>
  );
}

export function DeliveryRestaurant({ state, onNext, onBack }: StepProps) {
  const { restaurants, error, searchAgain } = useDeliveringRestaurants(state.DropoffAddress);
  const { bottom } = useSafeAreaInsets();
  useStepView(Events.Restaurant);

  // The fee, quote, duration and distance belong to this one result, so they are stored in the
  // same step as its restaurant. The fee is never below zero: a missing fee or -1 becomes 0, while
  // 4.95 stays as it is.
  const chooseStoreAndContinue = (result: DeliveringRestaurant) =>
    onNext({
      ChosenStore: result.store,
      DeliveryFee: Math.max(result.deliveryFee ?? 0, 0),
      DeliveryDuration: result.deliveryDuration,
      StoreDistance: result.distance,
      DeliveryQuoteId: result.quoteId,
      PickupAddress: result.address,
    });

  // An undefined list means there is no answer, an empty one that nobody delivers there; the
  // notice therefore compares the length with 0. The heading turns the length into a boolean,
  // because React Native would try to render a bare 0 outside a text element. The bottom padding
  // adds the safe area, so the last button can be scrolled clear of the screen's edge.
  return (
    <ScrollView
      style={OrderSetupWizardStyles.page}
      contentContainerStyle={[
        OrderSetupWizardStyles.column,
        { paddingBottom: Spacing.Light + bottom },
      ]}
    >
      <AddressField address={state.DropoffAddress?.fullAddress} onPress={onBack} />
      {!restaurants && !error && <FlyingBurrito />}
      {error && <ErrorView message={error.message} onTryAgain={searchAgain} />}
      {restaurants?.length === 0 && (
        <AppText style={styles.none}>{t('OrderManagement:noOpenRestaurantFound')}</AppText>
      )}
      {!!restaurants?.length && (
        <AppText role="heading" style={Typography.titleFour}>
          {t('OrderManagement:zorsThatDeliver')}
        </AppText>
      )}
      {restaurants?.map((result, position) => (
        <DeliveryStoreDetails
          key={result.id}
          searchResult={result}
          onSelectStore={() => chooseStoreAndContinue(result)}
          isLast={position === restaurants.length - 1}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ none: { ...Typography.bodyBold, textAlign: 'center' } });
