import { useIsFocused } from '@react-navigation/native';
import { useHasSettled } from '@zor/common/ui/gesture/useHasSettled';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** For buttons that stand where the screen or step before has one too. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const isSettled = useHasSettled(useIsFocused());
  return <View style={{ pointerEvents: isSettled ? 'auto' : 'none' }}>{children}</View>;
}
