import { useIsFocused } from '@react-navigation/native';
import { subscribeToBackButton } from '@zor/common/platform/backButton';
import { useEffect, useEffectEvent } from 'react';

/** While active, the system's way back calls `onBack` instead of leaving the screen. */
export function useSystemBack(isActive: boolean, onBack: () => void) {
  const isFocused = useIsFocused();
  const handleBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive || !isFocused) return;
    return subscribeToBackButton(() => handleBack());
  }, [isActive, isFocused]);
}
