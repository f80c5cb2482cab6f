import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

import { navigate } from './navigate';
import type { TabRoutes } from './routes';

/**
 * Leaves a screen that shows what is a member's own: a link may open it, and a session may end.
 * Answers whether a member is looking at it.
 */
export function useMembersOnly(exit: keyof TabRoutes = 'MyZOR') {
  const isFocused = useIsFocused();
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  useEffect(() => {
    if (isFocused && !isAuthSuccess) navigate(exit);
  }, [isFocused, isAuthSuccess, exit]);
  return isFocused && isAuthSuccess;
}
