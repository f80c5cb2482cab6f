/*
 * Draws the yellow order button, in a seasonal event's colours and icon whenever
 * EventAssetsManager has assets to give. The look is asked for on each render, and its properties
 * are spread last so that they win over the everyday icon.
 */
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { t } from '@zor/common/texts';
import { drawings } from '@zor/common/ui/artwork/drawings';
import { PrimaryYellowButton } from '@zor/common/ui/buttons/PrimaryYellowButton';
import { CardSticker } from '@zor/common/ui/content/CardSticker';
import {
  EventAssetsManager,
  ORDER_BUTTON_ICON_HEIGHT,
  ORDER_BUTTON_ICON_WIDTH,
} from '@zor/common/ui/seasonal/EventAssetsManager';

import { appIcons } from '../../assets/icons';

/**
 * Without an event the falsy value itself comes back, and spreading that into the button adds
 * nothing.
 */
const seasonalLook = () => {
  const event = EventAssetsManager.getEventAssets();
  return (
    event && {
      backgroundColor: event.orderButtonColor,
      icon: appIcons.order,
      defaultImageType: true,
      iconColor: event.orderButtonTextColor,
      iconWidth: ORDER_BUTTON_ICON_WIDTH,
      iconHeight: ORDER_BUTTON_ICON_HEIGHT,
    }
  );
};

export function OrderButton({ onPress }: { onPress: () => void }) {
  const castsOwnShadow = operatingSystem.name !== 'ios';
  const button = (
    <PrimaryYellowButton
      testId="order-button"
      accessibilityLabel={t('StoreSearch:orderBtn')}
      icon={drawings.order}
      shadow={castsOwnShadow}
      onClick={onPress}
      {...seasonalLook()}
    />
  );
  // On iOS the button's own shadow is off and CardSticker goes round it instead.
  return castsOwnShadow ? button : <CardSticker>{button}</CardSticker>;
}
