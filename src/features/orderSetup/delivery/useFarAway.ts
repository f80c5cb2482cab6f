import { getUserLocation } from '@zor/common/data/user/getUserLocation';
import { getDistanceBetweenTwoPoints } from '@zor/common/domain/restaurant/distances';
import type { DeliveryAddressRecord } from '@zor/common/domain/types/delivery';
import { useEffect, useState } from 'react';

/** Kilometres; farther away the customer is asked whether the address is right. */
const FAR_AWAY = 1;

/** The device's distance from the address, while it is far and the customer has not said "go on". */
export function useFarAway(address?: DeliveryAddressRecord) {
  const [distance, setDistance] = useState(0);
  const { latitude, longitude } = address ?? {};
  useEffect(() => {
    if (!latitude || !longitude) return;
    let isCurrent = true;
    getUserLocation().then((position) => {
      if (!isCurrent || !position) return;
      const place = { latitude: Number(latitude), longitude: Number(longitude) };
      setDistance(getDistanceBetweenTwoPoints(position.coords, place));
    });
    return () => {
      isCurrent = false;
      setDistance(0);
    };
  }, [latitude, longitude]);
  return { distance: distance > FAR_AWAY ? distance : undefined, goOn: () => setDistance(0) };
}
