export { transferCachedOrdersFromGuest } from './cache/orderCache';
export { useOrderCache } from './cache/useOrderCache';
export { RecentOrderAbandonModal } from './cards/RecentOrderAbandonModal';
export { CurrentRecentOrdersSection, RateExperienceContainer } from './lazyParts';
export { clearAndNavigateToOrderStatusScreen } from './openOrderStatus';
export { OrderStatusReceiptTable } from './receipt/OrderStatusReceiptTable';
