/*
 * Lets the customer complete the details for a delivery address that is already chosen, and checks
 * that the device is near it. The form works on a local copy of the wizard's values, which goes
 * back through onNext only on confirmation, so leaving through onBack drops the edits.
 * Independently of the form, a hook measures the distance to the address, and while that is too
 * large a modal offers the way back or lets the customer continue.
 */
import { Events } from '@zor/common/analytics/events';
import { getUserLocation } from '@zor/common/data/user/getUserLocation';
import { DropOffOption } from '@zor/common/domain/order/constants';
import { dropOffTitle } from '@zor/common/domain/order/dropOff';
import { getDistanceBetweenTwoPoints } from '@zor/common/domain/restaurant/distances';
import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { StaticMap } from '@zor/common/ui/map/StaticMap';
import { ModalContent } from '@zor/common/ui/modal/ModalContent';
import { AppText } from '@zor/common/ui/text/AppText';
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';

import { OrderSetupWizardStyles as styles } from '../wizard/orderSetupWizardStyles';
import { StepPage } from '../wizard/StepPage';
import type { StepProps } from '../wizard/stepProps';
import { useStepView } from '../wizard/useStepView';
import { AddressField } from './AddressField';
import { type DropOffDetails, DropOffForm } from './DropOffForm';

/** Kilometres; farther away the customer is asked whether the address is right. */
const FAR_AWAY = 1;

/** The device's distance from the address, while it is far and the customer has not said "go on". */
function useFarAway(address?: DeliveryAddressRecord) {
  // Zero covers three cases: not measured yet, reset with an old address, and dismissed by the
  // customer. All of them keep the warning hidden.
  const [distance, setDistance] = useState(0);
  const { latitude, longitude } = address ?? {};
  useEffect(() => {
    if (!latitude || !longitude) return;
    // The position can arrive after the address has changed or the page has gone. The cleanup
    // lowers this flag, so a late answer is not measured against the old coordinates.
    let isCurrent = true;
    getUserLocation().then((position) => {
      if (!isCurrent || !position) return;
      const place = { latitude: Number(latitude), longitude: Number(longitude) };
      setDistance(getDistanceBetweenTwoPoints(position.coords, place));
    });
    return () => {
      isCurrent = false;
      // The distance belongs to the old coordinates. Left in place, it would keep the warning up
      // for a new address before that one has been measured.
      setDistance(0);
    };
  }, [latitude, longitude]);
  // The limit itself still counts as near: 1 gives undefined, 1.2 gives 1.2. Since the effect
  // depends on the coordinates alone, the question stays away after goOn until they change or the
  // page is mounted again.
  return { distance: distance > FAR_AWAY ? distance : undefined, goOn: () => setDistance(0) };
}

interface ToFarAwayViewProps {
  /** Kilometres. */
  userDistanceFromSelectedLocation: number;
  onChangeAddress: () => void;
  onConfirm: () => void;
}

/**
 * The distance is rounded to whole kilometres for the text, so 1.4 reads as 1 and 2.6 as 3.
 */
export const ToFarAwayView = ({
  userDistanceFromSelectedLocation,
  onChangeAddress,
  onConfirm,
}: ToFarAwayViewProps) => (
  <ModalContent
    title={t('OrderManagement:farAwayTitle')}
    description={t('OrderManagement:farAwayDescription', {
      userDistanceFromSelectedLocation: userDistanceFromSelectedLocation.toFixed(0),
    })}
    actionButtonTitle={t('OrderManagement:changeAddress')}
    onActionTap={onChangeAddress}
    secondButtonTitle={t('OrderManagement:continue')}
    onSecondActionTap={onConfirm}
  />
);

export function DeliveryInfo({ state, onNext, onBack }: StepProps) {
  const { DropoffAddress: address } = state;
  const farAway = useFarAway(address);
  useStepView(Events.DeliveryInfo);
  // The wizard state is read for the first render only; later changes to it do not reach the form.
  // The fallbacks give each field a defined value, as DropOffDetails demands.
  const [details, setDetails] = useState<DropOffDetails>({
    Apartment: state.Apartment ?? '',
    Business: state.Business ?? '',
    DropOffOption: state.DropOffOption ?? DropOffOption.MEET_AT_DOOR,
    DropoffPinCodeRequired: state.DropoffPinCodeRequired ?? false,
    Instructions: state.Instructions ?? '',
  });
  // The title is derived at this moment from the option chosen last, so the two leave the step in
  // agreement.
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
