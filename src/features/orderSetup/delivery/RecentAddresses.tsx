/*
 * Loads the addresses a member has ordered to before and lists them for reuse. The hook keeps the
 * answer in a global object outside React, so a later mount can show the list without another
 * request. Writing to that object renders nothing by itself, which is why a local state is set
 * right after it. The list components only draw the addresses and hand the tapped record back.
 */
import { getRecentAddresses } from '@zor/common/data/order/api';
import { useAppSelector } from '@zor/common/data/store/hooks';
import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { Divider } from '../Divider';
import { OrderSetupGlobalState } from '../wizard/orderSetupGlobalState';
import { OrderSetupWizardStyles as styles } from '../wizard/orderSetupWizardStyles';
import { AddressRow } from './AddressRow';

/** Where the member had orders delivered before; fetched once and kept while the app runs. */
export function useRecentAddresses() {
  const member = useAppSelector((state) => state.login.currentUser?.cardNumber);
  // Names the member whose request has ended, well or badly. It ends the loading state even when
  // nothing could be remembered.
  const [answeredFor, setAnsweredFor] = useState<string>();

  useEffect(() => {
    const remembered = OrderSetupGlobalState.getInstance();
    // An empty list is truthy and counts as remembered, so a member without earlier orders is not
    // asked about again.
    if (!member || remembered.recentAddresses) return;
    let isCurrent = true;
    getRecentAddresses()
      // Without them the customer searches; the next showing asks again.
      .catch(() => undefined)
      .then((addresses) => {
        if (!isCurrent) return;
        // This must come before the state change, because the render that follows reads the list
        // from here. After a failure the value is undefined, which leaves the way open for another
        // request.
        remembered.recentAddresses = addresses;
        setAnsweredFor(member);
      });
    return () => {
      isCurrent = false;
    };
  }, [member]);

  // Without a member the list is empty and nothing is loading. With a member and no answer yet it
  // is undefined, and isLoading stays true until answeredFor matches the member.
  const known = member ? OrderSetupGlobalState.getInstance().recentAddresses : [];
  return { recentAddresses: known ?? [], isLoading: !known && answeredFor !== member };
}

interface RecentAddressViewProps {
  recentAddress: DeliveryAddressRecord;
  onPress: (address: DeliveryAddressRecord) => void;
  hideDivider: boolean;
}

export const RecentAddressView = ({
  recentAddress,
  onPress,
  hideDivider,
}: RecentAddressViewProps) => (
  <View>
    <AddressRow
      text={recentAddress.fullAddress}
      arrow={appIcons.right_icon}
      onPress={() => onPress(recentAddress)}
    />
    {!hideDivider && <Divider />}
  </View>
);

interface RecentAddressesProps {
  addresses: readonly DeliveryAddressRecord[];
  onPress: (address: DeliveryAddressRecord) => void;
}

/**
 * Rows are keyed by position, so two equal addresses do not clash. Of three addresses, the first
 * two get a divider and the last does not.
 */
export const RecentAddresses = ({ addresses, onPress }: RecentAddressesProps) => (
  <View style={styles.card}>
    <AppText role="heading" style={styles.cardTitle}>
      {t('OrderManagement:recentAddresses')}
    </AppText>
    {addresses.map((address, position) => (
      <RecentAddressView
        key={position}
        recentAddress={address}
        onPress={onPress}
        hideDivider={position === addresses.length - 1}
      />
    ))}
  </View>
);
