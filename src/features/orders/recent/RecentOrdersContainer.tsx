import { orderActions } from '@zor/common/data/order/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { userActions } from '@zor/common/data/user/slice';
import { useEffect, useState } from 'react';

import { goBack } from '../../../navigation/navigate';
import { useOrderCache } from '../cache/useOrderCache';
import { NoOrders } from './NoOrders';
import { RecentOrdersList } from './RecentOrdersList';

/** All orders of the customer that the app knows. */
export function RecentOrdersContainer() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const { currentOrders, recentOrders } = useAppSelector((state) =>
    isSignedIn ? state.order : state.guest,
  );
  const { showMoreAvailable, getAuthenticatedOrdersLoading, placedOrdersError } = useAppSelector(
    (state) => state.order,
  );
  const isOffline = useAppSelector((state) => state.user.isOffline);
  const hasProfile = useAppSelector((state) => !!state.user.profile?.phoneNumber);
  const orders = [...currentOrders, ...recentOrders];

  const [isCacheRead, setCacheRead] = useState(false);
  const { fetchOrderCache } = useOrderCache();
  useEffect(() => {
    void fetchOrderCache().then(() => setCacheRead(true));
  }, [fetchOrderCache, isSignedIn, isOffline, hasProfile]);

  return (
    <RecentOrdersList
      recentOrders={orders}
      showMoreAvailable={isSignedIn && showMoreAvailable}
      isLoading={getAuthenticatedOrdersLoading}
      emptyView={
        isCacheRead && !getAuthenticatedOrdersLoading ? (
          <NoOrders
            hasFailed={isSignedIn && !!placedOrdersError}
            onTryAgain={() => dispatch(orderActions.getAuthenticatedOrders())}
          />
        ) : null
      }
      onShowMore={() => dispatch(orderActions.getAuthenticatedOrders({ offset: orders.length }))}
      onGoBack={() => {
        dispatch(userActions.resetUserAccount());
        goBack();
      }}
    />
  );
}
