import { getRecentAddresses } from '@zor/common/data/order/api';
import { useAppSelector } from '@zor/common/data/store/hooks';
import { useEffect, useState } from 'react';

import { OrderSetupGlobalState } from '../wizard/orderSetupGlobalState';

/** Where the member had orders delivered before; fetched once and kept while the app runs. */
export function useRecentAddresses() {
  const member = useAppSelector((state) => state.login.currentUser?.cardNumber);
  const [answeredFor, setAnsweredFor] = useState<string>();

  useEffect(() => {
    const remembered = OrderSetupGlobalState.getInstance();
    remembered.keepOnlyFor(member);
    if (!member || remembered.recentAddresses) return;
    let isCurrent = true;
    getRecentAddresses()
      // Without them the customer searches; the next showing asks again.
      .catch(() => undefined)
      .then((addresses) => {
        if (!isCurrent) return;
        remembered.recentAddresses = addresses;
        setAnsweredFor(member);
      });
    return () => {
      isCurrent = false;
    };
  }, [member]);

  const known = member ? OrderSetupGlobalState.getInstance().recentAddresses : [];
  return { recentAddresses: known ?? [], isLoading: !known && answeredFor !== member };
}
