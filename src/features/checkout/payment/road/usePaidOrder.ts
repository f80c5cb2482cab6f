import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import type { RootState } from '@zor/common/data/store/rootReducer';
import { useAppSelector, useAppStore } from '@zor/common/data/store/hooks';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Only the screen in sight follows a paid order, with the state from before it was closed. */
export function usePaidOrder(follow: (beforePayment: RootState) => void) {
  const { getState } = useAppStore();
  const beforePayment = useRef<RootState>(undefined);
  const isFocused = useIsFocused();
  const isPaying = useAppSelector((state) => state.checkout.loading);
  // With something in the cart the next order has begun.
  const isPaid = useAppSelector(
    ({ checkout, cart }) =>
      checkout.paymentSuccess && !!checkout.paymentResponse && !cart.items.length,
  );
  const followOrder = useEffectEvent(() => follow(beforePayment.current ?? getState()));

  // Browsers have a way back that no overlay covers.
  usePreventRemove(isPaying, () => undefined);
  useEffect(() => {
    if (isPaying) beforePayment.current = getState();
  }, [getState, isPaying]);
  useEffect(() => {
    if (isFocused && isPaid) followOrder();
  }, [isFocused, isPaid]);
}
