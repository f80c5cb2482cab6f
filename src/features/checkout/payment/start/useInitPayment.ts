import { useFocusEffect } from '@react-navigation/native';
import { useAppStore } from '@zor/common/data/store/hooks';
import type { NativePaymentMethod } from '@zor/common/domain/types/payment';
import { FeatureFlags, useFeatureIsOn } from '@zor/common/platform/featureFlags';
import { useCallback, useRef } from 'react';

import { initPayment } from './initPayment';

/** Starts one payment at a time, however often the button is pressed. */
export function useInitPayment(existingPayType?: NativePaymentMethod) {
  const store = useAppStore();
  const isSecured = useFeatureIsOn(FeatureFlags.THREE_D_SECURE);
  const isAsking = useRef(false);
  const visit = useRef<AbortController>(undefined);
  useFocusEffect(
    useCallback(() => {
      const current = new AbortController();
      visit.current = current;
      return () => current.abort();
    }, []),
  );

  return useCallback(
    async (isExistingPayMethod = false) => {
      if (isAsking.current) return;
      isAsking.current = true;
      try {
        const choice = { isExistingPayMethod, existingPayType, isSecured };
        await initPayment(store, choice, visit.current?.signal);
      } finally {
        isAsking.current = false;
      }
    },
    [store, existingPayType, isSecured],
  );
}
