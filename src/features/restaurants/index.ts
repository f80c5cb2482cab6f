export { FindRestaurantSheet } from './FindRestaurantSheet';
export { ShareLocationButton } from './ShareLocationButton';
export { useLastOrderedStore } from './useLastOrderedStore';
