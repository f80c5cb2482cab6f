import { BarcodeSource } from '@zor/common/analytics/events';
import { t } from '@zor/common/texts';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { Header } from '@zor/common/ui/header/Header';
import { memo } from 'react';

import { appIcons } from '../../assets/icons';
import { lazyPart } from '../../navigation/lazyPart';
import { navigate } from '../../navigation/navigate';

const HomeCart = lazyPart(async () => (await import('./HomeCart')).HomeCart);

export interface DashboardHeaderProps {
  isUserAuthenticated: boolean;
  hasRestaurant: boolean;
}

/** A member's barcode at the left; at the right the cart, once there is a restaurant to order from. */
export const DashboardHeader = memo(function DashboardHeader({
  isUserAuthenticated,
  hasRestaurant,
}: DashboardHeaderProps) {
  return (
    <Header
      title={t('Dashboard:dashboardTitle')}
      leftComponent={
        isUserAuthenticated && (
          <IconButton
            iconImage={appIcons.icon_barcode}
            accessibilityLabel={t('Dashboard:barCodeBtn')}
            onPress={() => navigate('Barcode', { source: BarcodeSource.Home })}
          />
        )
      }
      rightComponent={hasRestaurant && <HomeCart />}
    />
  );
});
