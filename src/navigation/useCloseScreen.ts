import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { goBack } from './navigate';

/** Answers come late: by then the customer may have left the screen by the back button. */
export function useCloseScreen() {
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused()) goBack();
  }, [navigation]);
}
