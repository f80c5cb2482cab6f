export { transferCachedOrdersFromGuest } from './cache/orderCache';
export { OrderStatusReceiptTable } from './receipt/OrderStatusReceiptTable';
