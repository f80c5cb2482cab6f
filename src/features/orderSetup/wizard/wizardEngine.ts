import { CollectionType } from '@zor/common/domain/order/constants';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import type { TextKey } from '@zor/common/texts';

import type { OrderSetupWizardState } from './wizardState';

export interface SetupScreen {
  /** None while the order type is being chosen. */
  key?: string;
  title: TextKey;
  /** Unless false the customer can go back from it. */
  hasBack?: boolean;
  /** Forgets what this step set, when the customer leaves it backwards. */
  cleanupOnBack?: (state: OrderSetupWizardState) => OrderSetupWizardState;
}

const deliveryFlow = [
  {
    key: 'DeliveryAddress',
    title: 'OrderManagement:DeliveryAddress',
    cleanupOnBack: (state) => ({
      ...state,
      DropoffAddress: undefined,
      AutoCompleteResult: undefined,
    }),
  },
  { key: 'DeliveryInfo', title: 'OrderManagement:DeliveryInfo' },
  {
    key: 'DeliveryRestaurant',
    title: 'OrderManagement:Restaurants',
    cleanupOnBack: (state) => ({ ...state, ChosenStore: undefined }),
  },
  { key: 'DeliveryOrderSetup', title: 'OrderManagement:OrderSetup' },
] as const satisfies SetupScreen[];

const pickupFlow = [
  { key: 'PickupRestaurantSelect', title: 'OrderManagement:Restaurants' },
  { key: 'PickupRestaurantConfirm', title: 'OrderManagement:Restaurant' },
  { key: 'PickupOrderSetup', title: 'OrderManagement:OrderSetup' },
] as const satisfies SetupScreen[];

export type StepKey = (typeof deliveryFlow | typeof pickupFlow)[number]['key'];
type Step = SetupScreen & { key?: StepKey };

/** Where the customer stands, and what was entered on the way. */
export interface Wizard {
  flow: readonly Step[];
  /** Position in the flow; -1 while the order type is being chosen. */
  index: number;
  state: OrderSetupWizardState;
}

export const typeChoice: Wizard = { flow: [], index: -1, state: {} };

const isDelivery = (type?: CollectionType) => type === CollectionType.DELIVERY;

const chooseType: Step = { title: 'OrderManagement:ChooseOrderType', hasBack: false };

export const currentStep = ({ flow, index }: Wizard): Step => flow[index] ?? chooseType;

export const keepFields = (wizard: Wizard, fields: OrderSetupWizardState): Wizard => ({
  ...wizard,
  state: { ...wizard.state, ...fields },
});

export const goForward = (wizard: Wizard, fields: OrderSetupWizardState): Wizard => ({
  ...keepFields(wizard, fields),
  index: wizard.index + 1,
});

/** From the first step back to the choice of the order type. */
export const goBackward = (wizard: Wizard): Wizard => ({
  ...wizard,
  index: wizard.index - 1,
  state: currentStep(wizard).cleanupOnBack?.(wizard.state) ?? wizard.state,
});

export const goBackTo = (wizard: Wizard, key: StepKey): Wizard => {
  const target = wizard.flow.findIndex((step) => step.key === key);
  if (target < 0) return wizard;
  let reached = wizard;
  while (reached.index > target) reached = goBackward(reached);
  return { ...reached, index: target };
};

/** Starts the steps of an order type; a restaurant for pickup only needs to be confirmed. */
export const startFlow = (
  type: CollectionType,
  state: OrderSetupWizardState = {},
  chosenStore?: StoreRecord,
): Wizard => ({
  flow: isDelivery(type) ? deliveryFlow : pickupFlow,
  index: chosenStore && !isDelivery(type) ? 1 : 0,
  state: {
    ...state,
    OrderCollectionType: type,
    ...(chosenStore && { ChosenStore: chosenStore }),
  },
});

/** Opens a submitted wizard again, on its last step or where the delivery address is changed. */
export const reopen = (state: OrderSetupWizardState, editAddress: boolean): Wizard => {
  if (!state.ChosenStore || !state.OrderCollectionType) return typeChoice;
  const started = startFlow(state.OrderCollectionType, state);
  const hasAddressToEdit = editAddress && isDelivery(state.OrderCollectionType);
  return { ...started, index: hasAddressToEdit ? 0 : started.flow.length - 1 };
};
