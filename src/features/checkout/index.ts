export { createOrderSync } from './orderSync';
