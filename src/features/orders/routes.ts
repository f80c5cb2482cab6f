/*
 * Pairs three route names with loaders; each loader imports its container's module dynamically and
 * hands lazyScreen the named export.
 */
import { lazyScreen } from '../../navigation/lazyScreen';

export const orderScreens = {
  Status: lazyScreen(
    async () => (await import('./status/OrderStatusContainer')).OrderStatusContainer,
  ),
  OrderDetails: lazyScreen(
    async () => (await import('./details/OrderDetailsContainer')).OrderDetailsContainer,
  ),
  RecentOrders: lazyScreen(
    async () => (await import('./recent/RecentOrdersContainer')).RecentOrdersContainer,
  ),
};
