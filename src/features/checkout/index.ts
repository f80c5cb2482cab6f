export { recoverGuestOrder } from './recoverGuestOrder';
