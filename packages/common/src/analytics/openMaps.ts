import { openMapsApp } from '../platform/links';
import { Events } from './events';
import { AnalyticsInstance } from './instance';

/** Directions to a restaurant; rejects when no map can be opened. */
export const openMaps = (
  latitude: number,
  longitude: number,
  store_id: string | number,
  store_name: string,
) => {
  AnalyticsInstance?.trackEvent(Events.GetDirections, { store_id, store_name });
  return openMapsApp(latitude, longitude, store_name);
};
