export * from '../../data/order/addOrdersToAccount';
export * from '../../data/order/createOrUpdateOrder';
export * from '../../data/order/hasOrderTimeShifted';
export * from '../../domain/cart/cartLineSummaries';
export {
  displayTax,
  formatOrderResponse,
  isOrderTotalInvalid,
  validateZORdollarsAmount,
} from '../../domain/cart/prices';
export * from '../../domain/order/basketMapper';
export * from '../../domain/order/openOrder';
export * from '../../domain/order/orderLabels';
export * from '../../domain/order/orderPayload';
export * from '../../domain/order/orderTime';
export * from '../rules/cartLineLength';
export * from '../rules/orderTimePicker';
export * from '../../domain/order/placedOrders';
