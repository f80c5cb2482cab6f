import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** The system's ways back do what the screen's own does, and nothing while it is busy. */
export function useBackProtection(isBusy: boolean, isDeliveryCheckout: boolean, back: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const handleBack = useEffectEvent(() => {
    if (isBusy) return true;
    if (!isDeliveryCheckout) return false;
    back();
    return true;
  });
  useEffect(() => {
    if (!isFocused) return;
    const handler = BackHandler.addEventListener('hardwareBackPress', () => handleBack());
    return () => handler.remove();
  }, [isFocused]);

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isBusy && !isDeliveryCheckout });
  }, [navigation, isBusy, isDeliveryCheckout]);
}
