/*
 * The Australian checkout texts, with the American currency and wording laid over them.
 */
import { checkoutPayment as au } from '../AU/checkoutPayment';

export const checkoutPayment: typeof au = {
  ...au,
  currencyCode: 'USD',
  checkoutMobileNum: 'Cell Number',
  checkoutMobileErr: 'Invalid cell number, please update.',
  emptyCartBodyText: 'Explore the menu and add your favorite ZOR items.',
};
