import { type RouteProp, useRoute } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { barcodePayload } from '@zor/common/analytics/payloads/barcode';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { raiseBrightness } from '@zor/common/platform/brightness';
import { checkLocationPermission } from '@zor/common/platform/location';
import { useEffect } from 'react';

import { goBack } from '../../../navigation/navigate';
import type { StackRoutes } from '../../../navigation/routes';
import { BarcodeModal } from './BarcodeModal';

/** A bright screen is easier to scan. However the customer leaves, it gets its own level back. */
const useFullBrightness = () =>
  useEffect(() => {
    const raised = raiseBrightness();
    return () => void raised.then((restore) => restore());
  }, []);

export function BarcodeContainer() {
  const { source } = useRoute<RouteProp<StackRoutes, 'Barcode'>>().params;
  const cardNumber = useAppSelector((state) => state.user.profile?.cardNumber);
  const stores = useAppSelector((state) => state.store.stores);
  useFullBrightness();

  useEffect(() => {
    void checkLocationPermission().then((isAllowed) => {
      const nearestStore = isAllowed ? stores[0] : undefined;
      AnalyticsInstance?.trackEvent(Events.BarcodeScan, barcodePayload(source, nearestStore));
    });
  }, [source, stores]);

  return <BarcodeModal cardNumber={cardNumber} goBack={goBack} />;
}
