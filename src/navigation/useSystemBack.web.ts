import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** The screen's own buttons leave it by the same action as the browser's. */
const isBrowserGoingBack = () => window.event?.type === 'popstate';

/** While active, the browser's way back calls `onBack` instead of leaving the screen. */
export function useSystemBack(isActive: boolean, onBack: () => void) {
  const navigation = useNavigation();
  const handleBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (!isBrowserGoingBack()) return;
      event.preventDefault();
      handleBack();
    });
  }, [navigation, isActive]);
}
