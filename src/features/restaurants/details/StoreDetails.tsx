/*
 * Lays out the details of one restaurant: a header with a close button above a frame that holds
 * the head, the facts and the address with a map. It is given the restaurant and two callbacks and
 * keeps no state. Closing calls navigateBack directly, while ordering is passed on to
 * StoreDetailsFrame, which draws that button below the children.
 */
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { icons } from '@zor/common/ui/artwork/icons';
import { IconButton } from '@zor/common/ui/buttons/IconButton';
import { Header } from '@zor/common/ui/header/Header';
import { StaticMap } from '@zor/common/ui/map/StaticMap';
import { StoreAddress } from '@zor/common/ui/restaurant/StoreAddress';
import { StoreHead } from '@zor/common/ui/restaurant/StoreHead';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { View } from 'react-native';

import { detailsStyles } from './detailsStyles';
import { StoreDetailsFrame } from './StoreDetailsFrame';
import { StoreFacts } from './StoreFacts';

export interface StoreDetailsProps {
  store: StoreRecord;
  navigateBack: () => void;
  handleOrderFromRestaurant: () => void;
}

export function StoreDetails({
  store,
  navigateBack,
  handleOrderFromRestaurant,
}: StoreDetailsProps) {
  // Coordinates come as texts, so '0' still counts as present and a place on the equator keeps its
  // map; a missing one leaves the map out.
  const { latitude, longitude } = store;
  return (
    <View style={{ flex: 1 }}>
      <Header
        title={t('StoreSearch:storePageTitle')}
        rightComponent={
          <IconButton iconImage={icons.icon_close} withShadow={false} onPress={navigateBack} />
        }
      />
      <StoreDetailsFrame store={store} handleOrderFromRestaurant={handleOrderFromRestaurant}>
        <StoreHead store={store} />
        <StoreFacts store={store} />
        <View style={detailsStyles.section}>
          <AppText role="heading" style={Typography.headline}>
            {t('StoreSearch:location')}
          </AppText>
          <StoreAddress {...store} />
          {latitude && longitude && <StaticMap lat={Number(latitude)} lng={Number(longitude)} />}
        </View>
      </StoreDetailsFrame>
    </View>
  );
}
