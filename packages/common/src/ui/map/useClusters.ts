import { useMemo } from 'react';

import { type Cluster, clusterPlaces } from '../../domain/map/clusters';
import type { MapPin } from './pinMapProps';

const alone = (pin: MapPin): Cluster<MapPin> => ({ ...pin, places: [pin] });

/** The pins as groups, most of them of one. The selected pin joins no other. */
export const useClusters = (pins: readonly MapPin[], worldSize: number, isClustered: boolean) =>
  useMemo(() => {
    if (!isClustered) return pins.map(alone);
    const others = pins.filter(({ isSelected }) => !isSelected);
    const selected = pins.filter(({ isSelected }) => isSelected);
    return [...clusterPlaces(others, worldSize), ...selected.map(alone)];
  }, [pins, worldSize, isClustered]);
