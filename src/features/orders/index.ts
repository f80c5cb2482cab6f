export { transferCachedOrdersFromGuest } from './cache/orderCache';
export { useOrderCache } from './cache/useOrderCache';
export { CurrentRecentOrdersSection } from './cards/CurrentRecentOrdersSection';
export { clearAndNavigateToOrderStatusScreen } from './openOrderStatus';
export { RateExperienceContainer } from './rating/RateExperienceContainer';
export { OrderStatusReceiptTable } from './receipt/OrderStatusReceiptTable';
