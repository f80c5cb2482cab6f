export { clearAndNavigateToOrderStatusScreen } from './openOrderStatus';
