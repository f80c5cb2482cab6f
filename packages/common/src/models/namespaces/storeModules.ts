export * as DistanceCalculator from '../../domain/restaurant/distances';
export * as StoreModels from '../../domain/restaurant/constants';
export * as StoreFilter from './storeFilter';
export * as StoreMapper from './storeMapper';
export * as StoreUtils from './storeUtils';
