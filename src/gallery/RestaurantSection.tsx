/*
 * Shows the restaurant components with one shared sample store and fixed opening flags. The flags
 * are passed as props and not worked out from the store's trading hours, so the samples look the
 * same at any time of day.
 */
import {
  OpenClosed,
  ServicesList,
  StoreAddress,
  StoreDeliveryInfo,
  StoreHead,
  StoreStatus,
  StoreTradingHours,
} from '@zor/common/ui/restaurant';

import { Row, Sample } from './Sample';
import { sampleStore } from './sampleStore';

/**
 * With all flags false this is the closed state. Samples spread it first and then set their own
 * flags: open with closingSoon gives true, true, false. A flag placed before the spread would be
 * reset to false.
 */
const now = { open: false, closingSoon: false, openingSoon: false };

/**
 * StoreHead takes the store as one record, StoreAddress its fields as separate props. The last
 * delivery sample has only an id, which covers a result without fee, duration or distance.
 */
export const RestaurantSection = () => (
  <>
    <Sample name="OpenClosed: open, closing soon, opening soon, closed">
      <Row>
        <OpenClosed {...now} open />
        <OpenClosed {...now} open closingSoon />
        <OpenClosed {...now} openingSoon />
        <OpenClosed {...now} />
      </Row>
    </Sample>
    <Sample name="StoreHead: plain, distance, distance and information; StoreAddress; StoreStatus">
      <StoreHead store={sampleStore} />
      <StoreHead store={sampleStore} showDistanceText />
      <StoreHead store={sampleStore} showDistanceText showInfoBtn />
      <StoreAddress {...sampleStore} />
      <StoreStatus isOpen tradingTimeInfo="until 9:30pm" closingSoon={false} openingSoon={false} />
    </Sample>
    <Sample name="ServicesList" gap={0}>
      <ServicesList tags={sampleStore.tags} />
    </Sample>
    <Sample name="StoreDeliveryInfo: full, short, unknown time">
      <StoreDeliveryInfo
        basicInfo={false}
        searchResult={{
          id: 1,
          deliveryFee: 4.5,
          deliveryDuration: { min: 20, max: 35 },
          distance: '2.4 km',
        }}
      />
      <StoreDeliveryInfo
        basicInfo
        searchResult={{ id: 1, deliveryFee: 4, deliveryDuration: { min: 20, max: 35 } }}
      />
      <StoreDeliveryInfo basicInfo={false} searchResult={{ id: 1 }} />
    </Sample>
    <Sample name="StoreTradingHours">
      <StoreTradingHours
        tradinghours={sampleStore.tradingHours}
        isStoreOpen
        isStoreClosingSoon={false}
        isStoreOpeningSoon={false}
      />
    </Sample>
  </>
);
