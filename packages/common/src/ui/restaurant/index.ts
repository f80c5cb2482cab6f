export { OpenClosed } from './OpenClosed';
export { ServicesList } from './ServicesList';
export { StoreAddress } from './StoreAddress';
export { StoreDeliveryInfo } from './StoreDeliveryInfo';
export { StoreHead } from './StoreHead';
export { StoreStatus } from './StoreStatus';
export { StoreTradingHours } from './StoreTradingHours';
