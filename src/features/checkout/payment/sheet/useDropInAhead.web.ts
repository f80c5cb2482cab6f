import { useAppSelector } from '@zor/common/data/store/hooks';
import { isLocalToken } from '@zor/common/platform/payment';
import { loadDropIn } from '@zor/common/platform/payment/dropIn';
import { useEffect } from 'react';

import { loadAtLast } from '../../../../navigation/lazyPart';

/** Has the provider's form there before the customer pays: a new release takes its script away. */
export function useDropInAhead() {
  const isDue = useAppSelector(({ checkout }) => {
    const { clientToken } = checkout.clientTokenResponse;
    return !!clientToken && !isLocalToken(clientToken);
  });
  useEffect(() => {
    if (isDue) void loadAtLast(loadDropIn);
  }, [isDue]);
}
