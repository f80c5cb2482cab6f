import { useMemo } from 'react';

import { type Cluster, clusterPlaces } from '../../domain/map/clusters';
import type { MapPin } from './pinMapProps';

const alone = (pin: MapPin): Cluster<MapPin> => ({ ...pin, places: [pin] });

/** The pins as groups, most of them of one. The selected pin joins no other. */
export const useClusters = (pins: readonly MapPin[], worldSize: number, isClustered: boolean) => {
  // In steps, so that groups do not flicker while the customer zooms.
  const size = 2 ** (Math.round(Math.log2(worldSize) * 2) / 2);
  return useMemo(() => {
    if (!isClustered) return pins.map(alone);
    const others = pins.filter(({ isSelected }) => !isSelected);
    const selected = pins.filter(({ isSelected }) => isSelected);
    return [...clusterPlaces(others, size), ...selected.map(alone)];
  }, [pins, size, isClustered]);
};
