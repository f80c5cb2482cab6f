import { useNavigation } from '@react-navigation/native';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { useEffect } from 'react';

import { useSystemBack } from '../../../navigation/useSystemBack';

/** The system's ways back do what the screen's own does, and nothing while it is busy. */
export function useBackProtection(isBusy: boolean, isDeliveryCheckout: boolean, back: () => void) {
  const navigation = useNavigation();
  // Nobody understands a browser that refuses to leave a page.
  const isHeld = isBusy && operatingSystem.name !== 'web';
  useSystemBack(isHeld || isDeliveryCheckout, () => {
    if (!isBusy) back();
  });

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isBusy && !isDeliveryCheckout });
  }, [navigation, isBusy, isDeliveryCheckout]);
}
