export {
  DISTANCETHRESHOLD_AU,
  DISTANCETHRESHOLD_US,
  ORDER_TIME_TIMER_DELAY,
} from '../../domain/restaurant/constants';
export * from '../../domain/restaurant/openingHours';
export * from '../../domain/restaurant/places';
export { checkIfStoreHasTag, getStoreById } from '../../domain/restaurant/restaurants';
