/**
 * Texts for recent and current orders, shared by both regions. `t` fills names in double braces,
 * so callers must pass `orderNo` or `tableNumber` under exactly that name.
 */
export const recentOrders = {
  showMoreButton: 'SHOW MORE',
  recentOrdersTitle: 'Recent Orders',
  viewAllButton: 'VIEW ALL',
  orderNoLabel: 'ORDER NO. {{orderNo}}',
  pickupAtLabel: 'Pickup',
  deliveryLabel: 'Delivery',
  tableServiceLabel: 'Table Service - Table {{tableNumber}}',
  plusOneItemLabel: ' + {{numOfOtherItems}} other item',
  plusMoreThanOneLabel: ' + [>1] other items',
  viewDetailsButton: 'VIEW DETAILS',
  reorderButton: 'REORDER',
  currentOrdersTitle: 'Current Orders',
};
