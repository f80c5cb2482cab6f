import { useAppSelector } from '@zor/common/data/store/hooks';
import type { NativePaymentMethod } from '@zor/common/domain/types/payment';
import { RNBrainTreeModule } from '@zor/common/platform/payment';
import { useEffect, useState } from 'react';

interface Found {
  clientToken: string;
  method?: NativePaymentMethod;
}

/** Looks a member's saved payment method up, anew with each client token. */
export function useLastPayment() {
  const clientToken = useAppSelector(({ checkout, login, order }) =>
    login.isAuthSuccess && !order.getOrderResponse?.errors?.length
      ? checkout.clientTokenResponse.clientToken
      : '',
  );
  const [found, setFound] = useState<Found>();

  useEffect(() => {
    if (!clientToken) return;
    let isCurrent = true;
    const report = (method?: NativePaymentMethod | null) => {
      if (isCurrent) setFound({ clientToken, method: method ?? undefined });
    };
    // A failure means that there is none.
    RNBrainTreeModule.checkLastPayment({ clientToken }).then(report, () => report());
    return () => {
      isCurrent = false;
    };
  }, [clientToken]);

  return {
    lastMethod: clientToken ? found?.method : undefined,
    isCheckingLastPayment: !!clientToken && found?.clientToken !== clientToken,
  };
}
