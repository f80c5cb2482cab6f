/*
 * Renders the lower part of a restaurant's details: its services under a heading, then its trading
 * hours with the present opening state. Each block has its own condition, so a store with an empty
 * tag list and no hours leaves nothing on the page, not even the heading.
 */
import { openStatusOf } from '@zor/common/domain/restaurant/openingHours';
import type { StoreRecord } from '@zor/common/domain/types/restaurant';
import { t } from '@zor/common/texts';
import { ServicesList } from '@zor/common/ui/restaurant/ServicesList';
import { StoreTradingHours } from '@zor/common/ui/restaurant/StoreTradingHours';
import { AppText } from '@zor/common/ui/text/AppText';
import { Typography } from '@zor/common/ui/theme/app/typography';
import { View } from 'react-native';

import { detailsStyles } from './detailsStyles';

/** Services and trading hours. */
export function StoreFacts({ store }: { store: StoreRecord }) {
  // Worked out from the same record as the hours below, so the flags and the hours handed to
  // StoreTradingHours belong together.
  const { isOpen, closingSoon, openingSoon } = openStatusOf(store);
  return (
    <>
      {store.tags.length > 0 && (
        <View style={detailsStyles.section}>
          <AppText role="heading" style={Typography.headline}>
            {t('StoreSearch:services')}
          </AppText>
          <View>
            <ServicesList tags={store.tags} />
          </View>
        </View>
      )}
      {store.tradingHours && (
        <StoreTradingHours
          tradinghours={store.tradingHours}
          isStoreOpen={isOpen}
          isStoreClosingSoon={closingSoon}
          isStoreOpeningSoon={openingSoon}
        />
      )}
    </>
  );
}
