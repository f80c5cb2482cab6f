/*
 * Sums up a delivery order for a last check before it is submitted. The page keeps no state of its
 * own: it turns the wizard state into two cards, one for the address and instructions and one for
 * the restaurant. Each card leads back to the step where its content is chosen, confirming submits
 * the state as it stands, and the row on top changes the order to pick-up.
 */
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { storePayload } from '@zor/common/analytics/payloads/cart';
import { useAppStore } from '@zor/common/data/store/hooks';
import { CollectionType } from '@zor/common/domain/order/constants';
import { driverInstructions } from '@zor/common/domain/order/dropOff';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';

import { deliveryDetailsOf } from '../commitOrderSetup';
import { OrderTypeRow } from '../wizard/OrderTypeRow';
import { StepPage } from '../wizard/StepPage';
import type { StepProps } from '../wizard/stepProps';
import { SummaryCard } from '../wizard/SummaryCard';
import type { OrderSetupWizardState } from '../wizard/wizardState';

/** "Harbour House, Level 2/12 Station St": what the address has already is not said twice. */
const deliveryAddressLine = ({ Business, Apartment, DropoffAddress }: OrderSetupWizardState) => {
  const address = DropoffAddress?.fullAddress ?? '';
  // Gives undefined for a blank text as well as for one the address contains. The comparison is
  // case-sensitive.
  const missing = (text?: string) => (text && !address.includes(text) ? text : undefined);
  // Dropping the empty parts before joining avoids a stray separator: without an apartment the
  // result is "12 Station St", not "/12 Station St".
  const street = [missing(Apartment), address].filter(Boolean).join('/');
  return [missing(Business), street].filter(Boolean).join(', ');
};

/** The delivery before it is confirmed. */
export function DeliveryOrderSetup({ state, ...props }: StepProps) {
  const store = useAppStore();
  const { ChosenStore } = state;
  const instructions = driverInstructions(
    deliveryDetailsOf(state),
    t('OrderManagement:dropoffPinCodeRequired').toLowerCase(),
  );

  // The analytics state is read from the store at the moment of the tap, so the page need not
  // subscribe to it and render again when it changes. The chosen restaurant goes along to the
  // pick-up flow.
  const onSwitchToPickUp = () => {
    const { analytics } = store.getState();
    AnalyticsInstance?.trackEvent(Events.ChangeToPickup, storePayload(true, analytics));
    props.onChangeCollectionType(CollectionType.PICK_UP, undefined, ChosenStore);
  };

  // The delivery card jumps to the address step by name, while the restaurant card goes back a
  // single step. A restaurant with a blank address1 shows address2.
  return (
    <StepPage onConfirm={() => props.onSubmit(state)}>
      <OrderTypeRow
        icon={icons.icon_delivery}
        name={t('OrderManagement:delivery')}
        changeTitle={t('OrderManagement:changeToPickup')}
        onChange={onSwitchToPickUp}
      />
      <SummaryCard
        title={t('OrderManagement:deliveryDetails')}
        lines={[deliveryAddressLine(state), instructions]}
        onEdit={() => props.onBackToScreen('DeliveryAddress')}
      />
      <SummaryCard
        title={t('OrderManagement:zorRestaurant')}
        name={ChosenStore?.name}
        lines={[ChosenStore?.address1 || ChosenStore?.address2 || '']}
        onEdit={props.onBack}
      />
    </StepPage>
  );
}
