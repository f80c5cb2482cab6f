import type { RootState } from '@zor/common/data/store/rootReducer';
import { useAppSelector } from '@zor/common/data/store/hooks';
import type { PointsAndDollars } from '@zor/common/domain/types/loyalty';
import { shallowEqual } from 'react-redux';

/** A member's balance after this order; what the order would earn a guest. */
export function newPointsAndDollars({ login, order, guest }: RootState): PointsAndDollars {
  const loyalty = order.getOrderResponse?.loyalty;
  const { accruedPoints, convertedDollars } = guest.guestLoyalty;
  const points = login.isAuthSuccess ? loyalty?.afterCheckoutPointsBalance : accruedPoints;
  const dollars = login.isAuthSuccess ? loyalty?.afterCheckoutDollarsBalance : convertedDollars;
  return { points: points || 0, dollars: dollars || 0 };
}

export const useNewPointsAndDollars = () => useAppSelector(newPointsAndDollars, shallowEqual);
