import { t } from '@zor/common/texts';
import { images } from '@zor/common/ui/artwork/images';
import { BackButton } from '@zor/common/ui/header/BackButton';
import { CloseButton } from '@zor/common/ui/header/CloseButton';
import { Header } from '@zor/common/ui/header/Header';
import { MainBgStyle } from '@zor/common/ui/theme/app/styles';
import { ImageBackground } from 'react-native';

import { OrderSetupContent } from './OrderSetupContent';
import { useSetupWizard } from './useSetupWizard';
import type { OrderSetupWizardState } from './wizardState';

export interface OrderSetupWizardProps {
  onSubmit: (state: OrderSetupWizardState) => void;
  onCloseModal: () => void;
}

/** Sets up a pickup or a delivery step by step. */
export function OrderSetupWizard({ onSubmit, onCloseModal }: OrderSetupWizardProps) {
  const { step, props } = useSetupWizard(onSubmit, onCloseModal);
  // The choice of the order type lies over the screen from which it was opened.
  if (!step) return <OrderSetupContent {...props} />;
  return (
    <ImageBackground source={images.main_bg} style={MainBgStyle.image}>
      <Header
        title={t(step.title)}
        leftComponent={<BackButton testID="BackMenuButton" onPress={props.onBack} />}
        rightComponent={<CloseButton testID="CloseMenuButton" onPress={onCloseModal} />}
      />
      <OrderSetupContent step={step.key} {...props} />
    </ImageBackground>
  );
}
