import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';
import { t } from '@zor/common/texts';
import { AppText } from '@zor/common/ui/text/AppText';
import { View } from 'react-native';

import { appIcons } from '../../../assets/icons';
import { Divider } from '../Divider';
import { OrderSetupWizardStyles as styles } from '../wizard/orderSetupWizardStyles';
import { AddressRow } from './AddressRow';

export interface RecentAddressesProps {
  addresses: readonly DeliveryAddressRecord[];
  onPress: (address: DeliveryAddressRecord) => void;
}

export const RecentAddresses = ({ addresses, onPress }: RecentAddressesProps) => (
  <View style={styles.card}>
    <AppText role="heading" style={styles.cardTitle}>
      {t('OrderManagement:recentAddresses')}
    </AppText>
    {addresses.map((address, position) => (
      <View key={position}>
        {position > 0 && <Divider />}
        <AddressRow
          text={address.fullAddress}
          arrow={appIcons.right_icon}
          onPress={() => onPress(address)}
        />
      </View>
    ))}
  </View>
);
