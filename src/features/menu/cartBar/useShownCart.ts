import { useAppSelector } from '@zor/common/data/store/hooks';
import { useDeferredValue } from 'react';

/**
 * The cart as its buttons show it: drawn once the screen that added to it is gone. All of them change
 * together, for the first clears the source that the others cheer about.
 */
export const useShownCart = () => useDeferredValue(useAppSelector((state) => state.cart));
