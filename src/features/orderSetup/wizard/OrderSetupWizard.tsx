import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import type { ComponentType } from 'react';
import { ImageBackground } from 'react-native';

import { DeliveryAddress } from '../delivery/DeliveryAddress';
import { DeliveryInfo } from '../delivery/DeliveryInfo';
import { DeliveryOrderSetup } from '../delivery/DeliveryOrderSetup';
import { DeliveryRestaurant } from '../delivery/DeliveryRestaurant';
import { PickupOrderSetup } from '../pickup/PickupOrderSetup';
import { PickupRestaurant, PickupRestaurantConfirm } from '../pickup/PickupRestaurant';
import { OrderCollectionCategory } from './OrderCollectionCategory';
import type { StepProps } from './stepProps';
import { type OrderSetupWizardProps, useSetupWizard } from './useSetupWizard';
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

/** Sets up a pickup or a delivery step by step. */
export function OrderSetupWizard(host: OrderSetupWizardProps) {
  const { step, props } = useSetupWizard(host);
  // The choice of the order type lies over the screen from which it was opened.
  if (step.hasBack === false) return <OrderSetupContent {...props} />;
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      <Header
        title={t(step.title)}
        leftComponent={<BackButton testID="BackMenuButton" onPress={props.onBack} />}
        rightComponent={<CloseButton testID="CloseMenuButton" onPress={host.onCloseModal} />}
      />
      <OrderSetupContent step={step.key} {...props} />
    </ImageBackground>
  );
}
