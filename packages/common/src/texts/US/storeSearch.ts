/*
 * The Australian store search texts in miles; `t` converts nothing, so {{distanceThreshold}} must
 * be passed in miles.
 */
import { storeSearch as au } from '../AU/storeSearch';

export const storeSearch: typeof au = {
  ...au,
  alertNoResultsNearby:
    'There are no ZOR restaurants near this location. The closest ZOR is more than {{distanceThreshold}} mi away.',
  alertNoRestaurantsNearby:
    'There are no ZOR restaurants near you. The closest ZOR is more than {{distanceThreshold}} mi away.',
};
