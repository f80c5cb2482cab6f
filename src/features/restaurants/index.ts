import { lazyDialog } from '../../navigation/lazyDialog';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { WizardStoreDetailsProps } from './details/WizardStoreDetails';
import type { WizardRestaurantsProps } from './finder/WizardRestaurants';
import type { FindRestaurantSheetProps } from './sheet/FindRestaurantSheet';

export { GetDirections } from './details/GetDirections';
export { useLastOrderedStore } from './sheet/useLastOrderedStore';
export { ZIndexLayers } from './zIndexLayers';

export const FindRestaurantSheet = lazyDialog<FindRestaurantSheetProps>(
  async () => (await import('./sheet/FindRestaurantSheet')).FindRestaurantSheet,
);

/** The restaurant finder as a step of the order set-up. */
export const WizardRestaurants = lazyScreen<WizardRestaurantsProps>(
  async () => (await import('./finder/WizardRestaurants')).WizardRestaurants,
);

/** The chosen restaurant as a step of the order set-up. */
export const WizardStoreDetails = lazyScreen<WizardStoreDetailsProps>(
  async () => (await import('./details/WizardStoreDetails')).WizardStoreDetails,
);
