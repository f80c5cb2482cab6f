/*
 * Lists payment types with the icon and wording to show for them.
 */
import { PaymentType } from '../../domain/order/constants';
import { paymentIcons } from '../artwork/icons/payment-icons';

/**
 * Look entries up by `id`: COUPON and GIFTCARD share both icon and wording, and CASH and BRAINTREE
 * share an icon.
 */
export const paymentTypeInfo = [
  { id: PaymentType.ZORDOLLAR, url: paymentIcons.icon_payment_zor_dollar, copy: 'ZOR Dollars' },
  { id: PaymentType.COUPON, url: paymentIcons.icon_payment_reward, copy: 'Rewards' },
  { id: PaymentType.GIFTCARD, url: paymentIcons.icon_payment_reward, copy: 'Rewards' },
  { id: PaymentType.CASH, url: paymentIcons.icon_payment_3, copy: 'Cash' },
  { id: PaymentType.BRAINTREE, url: paymentIcons.icon_payment_3, copy: 'Credit/Debit Card' },
];
