import type { ComponentType } from 'react';

import { DeliveryAddress } from '../delivery/DeliveryAddress';
import { DeliveryInfo } from '../delivery/DeliveryInfo';
import { DeliveryOrderSetup } from '../delivery/DeliveryOrderSetup';
import { DeliveryRestaurant } from '../delivery/DeliveryRestaurant';
import { PickupOrderSetup } from '../pickup/PickupOrderSetup';
import { PickupRestaurant } from '../pickup/PickupRestaurant';
import { PickupRestaurantConfirm } from '../pickup/PickupRestaurantConfirm';
import { OrderCollectionCategory } from './OrderCollectionCategory';
import type { StepProps } from './stepProps';
import type { StepKey } from './wizardEngine';

const steps: Record<StepKey, ComponentType<StepProps>> = {
  DeliveryAddress,
  DeliveryInfo,
  DeliveryRestaurant,
  DeliveryOrderSetup,
  PickupRestaurantSelect: PickupRestaurant,
  PickupRestaurantConfirm,
  PickupOrderSetup,
};

/** The step at which the wizard stands; without one the choice of the order type. */
export function OrderSetupContent({ step, ...props }: StepProps & { step?: StepKey }) {
  const Step = step ? steps[step] : OrderCollectionCategory;
  return <Step {...props} />;
}
