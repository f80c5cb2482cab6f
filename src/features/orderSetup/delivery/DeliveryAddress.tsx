/*
 * Lets the customer find a delivery address by typing, by using the device's location or by
 * picking a recent one. The searching and choosing happen in useDeliveryAddress, which gets the
 * step's props and so can lead the wizard on; this component decides what is visible. Loading
 * hides the suggestions, the location row and the recent addresses, so that old results can't be
 * pressed in the meantime.
 */
import { Events } from '@zor/common/analytics/events';
import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { LocationOffDialog } from '@zor/common/ui/dialog/LocationOffDialog';
import { SearchTextInput } from '@zor/common/ui/form/SearchTextInput';
import { FlyingBurrito } from '@zor/common/ui/loading/FlyingBurrito';
import { useKeyboardHeight } from '@zor/common/ui/modal/useKeyboardHeight';
import { Spacing } from '@zor/common/ui/theme/scales';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { Divider } from '../Divider';
import { OrderSetupWizardStyles } from '../wizard/orderSetupWizardStyles';
import type { StepProps } from '../wizard/stepProps';
import { useStepView } from '../wizard/useStepView';
import { AddressRow } from './AddressRow';
import { RecentAddresses, useRecentAddresses } from './RecentAddresses';
import { useDeliveryAddress } from './useDeliveryAddress';

/** Focused at once, the field would open the keyboard into the opening screen. */
const FOCUS_MS = 100;

export function DeliveryAddress(props: StepProps) {
  const address = useDeliveryAddress(props);
  const { searchText, suggestions, chosen } = address;
  const recent = useRecentAddresses();
  const keyboardHeight = useKeyboardHeight();
  const [isFocused, setFocused] = useState(false);
  useStepView(Events.Address);
  useEffect(() => {
    // The third argument is passed to the callback, so this calls setFocused(true) after the
    // delay. The cleanup stops it if the step closes sooner.
    const timer = setTimeout(setFocused, FOCUS_MS, true);
    return () => clearTimeout(timer);
  }, []);

  const isLoading = address.isLoading || recent.isLoading;
  // The typed text plays no part here, so the location row is also offered when a search has found
  // nothing. Recent addresses, in contrast, need an empty field.
  const hasNoSuggestions = !isLoading && suggestions.length === 0;
  // Persisting handled taps lets a row react to the first press while the keyboard is open;
  // otherwise that press would only close the keyboard. The bottom padding grows with the keyboard
  // so that the last rows can be scrolled clear of it. The field's search key passes a delay of 0
  // and skips the usual pause. Suggestions are compared with the chosen one by identity, so it has
  // to be the very object from the list; the others are then dimmed, and with none chosen all stay
  // at full strength.
  return (
    <ScrollView
      style={OrderSetupWizardStyles.page}
      contentContainerStyle={[
        OrderSetupWizardStyles.column,
        { paddingBottom: keyboardHeight + Spacing.Light },
      ]}
      keyboardShouldPersistTaps="handled"
    >
      <SearchTextInput
        value={searchText}
        onChangeText={(text) => address.handleAddressSearch(text)}
        placeHolder={t('OrderManagement:searchDeliveryAddressPlaceholder')}
        isFocused={isFocused}
        setFocused={setFocused}
        onSearch={() => address.handleAddressSearch(searchText, 0)}
        onClear={address.clearSearch}
      />
      {hasNoSuggestions && (
        <View style={OrderSetupWizardStyles.card}>
          <AddressRow
            icon={appIcons.navigate_icon}
            text={t('OrderManagement:useMyLocation')}
            onPress={address.askForLocationPermission}
          />
        </View>
      )}
      {!searchText && !isLoading && recent.recentAddresses.length > 0 && (
        <RecentAddresses
          addresses={recent.recentAddresses}
          onPress={address.onRecentAddressPress}
        />
      )}
      {hasNoSuggestions && (
        <Image
          source={images.delivery_with_uber_icon}
          resizeMode="contain"
          style={styles.partner}
        />
      )}
      {isLoading && <FlyingBurrito />}
      {!isLoading && suggestions.length > 0 && (
        <View style={[OrderSetupWizardStyles.card, styles.suggestions]}>
          {suggestions.map((suggestion, position) => (
            <View
              key={suggestion.googlePlaceId}
              style={chosen && chosen !== suggestion && styles.passedOver}
            >
              {position > 0 && <Divider />}
              <AddressRow
                text={suggestion.fullAddress}
                onPress={() => address.updateDropoffAddress(suggestion)}
              />
            </View>
          ))}
        </View>
      )}
      <LocationOffDialog isVisible={address.isLocationOff} onClose={address.hideLocationOff} />
    </ScrollView>
  );
}

/**
 * The suggestions style comes after the shared card style in its array, so its zero padding and
 * gap win and the dividers sit directly between the rows.
 */
const styles = StyleSheet.create({
  partner: { width: 120, height: 60, alignSelf: 'center' },
  suggestions: { paddingVertical: 0, gap: 0 },
  passedOver: { opacity: 0.4 },
});
