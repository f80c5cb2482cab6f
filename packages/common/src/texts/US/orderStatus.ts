/*
 * The Australian order status texts with American tax wording, without `paymentTotalInclGst`.
 */
import { orderStatus as au } from '../AU/orderStatus';

const { paymentTotalInclGst, ...common } = au;

export const orderStatus: typeof common = {
  ...common,
  orderValue: 'ORDER VALUE',
  tax: 'SALES TAX',
};
