import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Events } from '@zor/common/analytics/events';
import { AnalyticsInstance } from '@zor/common/analytics/instance';
import { barcodePayload } from '@zor/common/analytics/payloads/barcode';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { keepScreenBright } from '@zor/common/platform/brightness';
import { checkLocationPermission } from '@zor/common/platform/location';
import { useCallback, useEffect } from 'react';

import { goBack } from '../../../navigation/navigate';
import { removeRoutes } from '../../../navigation/removeRoutes';
import type { StackRoutes } from '../../../navigation/routes';
import { BarcodeModal } from './BarcodeModal';

/** Takes the barcode away, whatever has been opened over it meanwhile. */
function useCloseBarcode() {
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused()) goBack();
    else removeRoutes('Barcode');
  }, [navigation]);
}

export function BarcodeContainer() {
  const { source } = useRoute<RouteProp<StackRoutes, 'Barcode'>>().params;
  const cardNumber = useAppSelector((state) => state.user.profile?.cardNumber);
  const stores = useAppSelector((state) => state.store.stores);
  const { isSessionKnown, isAuthSuccess } = useAppSelector((state) => state.login);
  const close = useCloseBarcode();

  // A bright screen is easier to scan.
  useEffect(keepScreenBright, []);

  const isSignedOut = isSessionKnown && !isAuthSuccess;
  useEffect(() => {
    if (isSignedOut) close();
  }, [isSignedOut, close]);

  useEffect(() => {
    void checkLocationPermission().then((isAllowed) => {
      const nearestStore = isAllowed ? stores[0] : undefined;
      AnalyticsInstance?.trackEvent(Events.BarcodeScan, barcodePayload(source, nearestStore));
    });
  }, [source, stores]);

  return <BarcodeModal cardNumber={cardNumber} goBack={close} />;
}
