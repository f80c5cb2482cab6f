/*
 * Looks up the restaurants that deliver to an address and looks again when the address changes.
 * The address is compared by reference, so a caller that builds a new object on each render would
 * start a new search each time.
 */
import { type DeliveringRestaurant, getDeliveringRestaurants } from '@zor/common/data/delivery/api';
import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';
import { useEffect, useState } from 'react';

/** Nothing while they are being looked for; none when that failed. */
export function useDeliveringRestaurants(address?: DeliveryAddressRecord) {
  const [restaurants, setRestaurants] = useState<DeliveringRestaurant[]>();
  useEffect(() => {
    // Keeps the answer for an earlier address from overwriting that of a later one.
    let isCurrent = true;
    getDeliveringRestaurants(address ?? {})
      .catch(() => [])
      .then((found) => {
        if (isCurrent) setRestaurants(found);
      });
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return restaurants;
}
