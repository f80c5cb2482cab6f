import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { useEffect } from 'react';

import { navigate } from '../../navigation/navigate';

/**
 * Leaves a screen that shows what is a member's own: a link may open it, and a session may end.
 * Answers whether a member is looking at it.
 */
export function useMembersOnly() {
  const isFocused = useIsFocused();
  const isAuthSuccess = useAppSelector((state) => state.login.isAuthSuccess);
  useEffect(() => {
    if (isFocused && !isAuthSuccess) navigate('MyZOR');
  }, [isFocused, isAuthSuccess]);
  return isFocused && isAuthSuccess;
}
