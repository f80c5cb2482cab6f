import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { goBack } from '../../navigation/navigate';
import type { StackRoutes } from '../../navigation/routes';

/** What the screen was opened with; the same for all six product screens. */
export const useProductParams = () =>
  useRoute<RouteProp<StackRoutes, 'CustomizableProduct'>>().params;

/** Leaves the product screen and tells whoever opened it. */
export function useCloseProduct() {
  const { onClose } = useProductParams();
  const navigation = useNavigation();
  return useCallback(() => {
    // A screen that fades away still takes presses: a second one would close the next screen too.
    if (!navigation.isFocused()) return;
    goBack();
    onClose?.();
  }, [navigation, onClose]);
}
