import { lazyScreen } from '../../navigation/lazyScreen';
import type { WizardStoreDetailsProps } from './details/WizardStoreDetails';
import type { WizardRestaurantsProps } from './finder/WizardRestaurants';

export { GetDirections } from './details/GetDirections';
export { FindRestaurantSheet } from './sheet/FindRestaurant';
export { useLastOrderedStore } from './sheet/useLastOrderedStore';

/** The restaurant finder as a step of the order set-up. */
export const WizardRestaurants = lazyScreen<WizardRestaurantsProps>(
  async () => (await import('./finder/WizardRestaurants')).WizardRestaurants,
);

/** The chosen restaurant as a step of the order set-up. */
export const WizardStoreDetails = lazyScreen<WizardStoreDetailsProps>(
  async () => (await import('./details/WizardStoreDetails')).WizardStoreDetails,
);
