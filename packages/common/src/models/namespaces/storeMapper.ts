export { DEFAULT_STATE_ORDER_AU, STAY_TUNE_THRESHOLD } from '../../domain/restaurant/constants';
export {
  getStoreTags,
  groupByState,
  sortStates,
  storesMapper,
} from '../../domain/restaurant/restaurants';
