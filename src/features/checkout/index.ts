export { createOrderSync } from './orderSync';
export { recoverGuestOrder } from './recoverGuestOrder';
