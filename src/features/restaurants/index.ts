export { GetDirections } from './details/GetDirections';
export { WizardStoreDetails } from './details/WizardStoreDetails';
export { WizardRestaurants } from './finder/WizardRestaurants';
export { FindRestaurantSheet } from './sheet/FindRestaurant';
export { useLastOrderedStore } from './sheet/useLastOrderedStore';
