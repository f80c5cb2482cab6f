import { useAppSelector } from '@zor/common/data/store/hooks';
import type { PointsAndDollars } from '@zor/common/domain/types/loyalty';
import { useMemo } from 'react';

/** A member's balance after this order; what the order would earn a guest. */
export function useNewPointsAndDollars(): PointsAndDollars {
  const isSignedIn = useAppSelector((state) => state.login.isAuthSuccess);
  const loyalty = useAppSelector((state) => state.order.getOrderResponse?.loyalty);
  const { accruedPoints, convertedDollars } = useAppSelector((state) => state.guest.guestLoyalty);
  const points = isSignedIn ? loyalty?.afterCheckoutPointsBalance : accruedPoints;
  const dollars = isSignedIn ? loyalty?.afterCheckoutDollarsBalance : convertedDollars;
  return useMemo(() => ({ points: points || 0, dollars: dollars || 0 }), [points, dollars]);
}
