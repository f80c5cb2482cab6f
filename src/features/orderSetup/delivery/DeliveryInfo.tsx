import { Events } from '@zor/common/analytics/events';
import { DropOffOption } from '@zor/common/domain/order/constants';
import { icons } from '@zor/common/ui/artwork/icons';
import { StaticMap } from '@zor/common/ui/map/StaticMap';
import { AppText } from '@zor/common/ui/text/AppText';
import { useState } from 'react';
import { Image, View } from 'react-native';

import { OrderSetupWizardStyles as styles } from '../wizard/orderSetupWizardStyles';
import { StepPage } from '../wizard/StepPage';
import type { StepProps } from '../wizard/stepProps';
import { useStepView } from '../wizard/useStepView';
import { AddressField } from './AddressField';
import { type DropOffDetails, DropOffForm, dropOffTitle } from './DropOffForm';
import { ToFarAwayView } from './ToFarAwayView';
import { useFarAway } from './useFarAway';

export function DeliveryInfo({ state, onNext, onBack }: StepProps) {
  const { DropoffAddress: address } = state;
  const farAway = useFarAway(address);
  useStepView(Events.DeliveryInfo);
  const [details, setDetails] = useState<DropOffDetails>({
    Apartment: state.Apartment ?? '',
    Business: state.Business ?? '',
    DropOffOption: state.DropOffOption ?? DropOffOption.MEET_AT_DOOR,
    DropoffPinCodeRequired: state.DropoffPinCodeRequired ?? false,
    Instructions: state.Instructions ?? '',
  });
  const confirm = () =>
    onNext({ ...details, DropOffOptionTitle: dropOffTitle(details.DropOffOption) });

  return (
    <View style={styles.page}>
      <StepPage onConfirm={confirm}>
        <AddressField address={address?.fullAddress} onPress={onBack} />
        {!!address?.latitude && !!address.longitude && (
          <StaticMap
            useDefaultPinIcon
            lat={Number(address.latitude)}
            lng={Number(address.longitude)}
          />
        )}
        <View style={styles.row}>
          <Image source={icons.icon_location} style={styles.icon} />
          <AppText style={styles.rowText}>{address?.fullAddress}</AppText>
        </View>
        <DropOffForm
          details={details}
          onChange={(changes) => setDetails((current) => ({ ...current, ...changes }))}
        />
      </StepPage>
      {farAway.distance && (
        <ToFarAwayView
          userDistanceFromSelectedLocation={farAway.distance}
          onChangeAddress={onBack}
          onConfirm={farAway.goOn}
        />
      )}
    </View>
  );
}
