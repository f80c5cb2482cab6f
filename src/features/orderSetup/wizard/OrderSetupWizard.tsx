import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { images } from '@zor/common/ui/artwork/images';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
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
        leftComponent={
          <IconButton
            iconImage={icons.icon_chevron_left}
            withShadow={false}
            testID="BackMenuButton"
            onPress={props.onBack}
          />
        }
        rightComponent={
          <IconButton
            iconImage={icons.icon_close}
            withShadow={false}
            testID="CloseMenuButton"
            onPress={onCloseModal}
          />
        }
      />
      <OrderSetupContent step={step.key} {...props} />
    </ImageBackground>
  );
}
