import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';

/** Longer than the pause between the taps of a double tap. */
const SETTLING_MS = 400;

/** Whether a press is meant for this screen, not the second half of a double tap on the one before. */
export function useIsSettled() {
  const isFocused = useIsFocused();
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setSettled(true), SETTLING_MS);
    return () => {
      clearTimeout(timer);
      setSettled(false);
    };
  }, [isFocused]);
  return isSettled;
}

/** For buttons that stand where the screen or step before has one too. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const isSettled = useIsSettled();
  return <View style={{ pointerEvents: isSettled ? 'auto' : 'none' }}>{children}</View>;
}
