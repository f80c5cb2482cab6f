import { displayTax } from '@zor/common/domain/cart/prices';
import { getRegion } from '@zor/common/domain/region';
import type { OrderResponse } from '@zor/common/domain/types/order';
import type { SummaryLine } from '@zor/common/platform/payment';
import { t } from '@zor/common/texts';

const line = (title: string, amount = 0): SummaryLine => ({ title, value: amount.toFixed(2) });
const reduction = (title: string, amount: number): SummaryLine => ({
  title,
  value: `-${amount.toFixed(2)}`,
});

/** What the payment sheet lists above the total. */
export function paymentSummary(
  { basket, delivery }: OrderResponse,
  dollars?: number | null,
): SummaryLine[] {
  const { basketItems, surcharges = [], discountAmount = 0, subtotal, salesTax, taxRate } = basket;
  const fee = delivery?.fee ?? 0;
  return [
    ...basketItems.map(({ quantity, name, price }) => line(`${quantity} x ${name}`, price)),
    ...(fee > 0 ? [line(t('CheckoutPayment:checkoutDeliveryFeeTitle'), fee)] : []),
    ...(dollars ? [reduction(t('CheckoutPayment:ZORdollarsLabel'), dollars)] : []),
    ...surcharges.map(({ name, amount }) => line(name, amount)),
    ...(discountAmount > 0 ? [reduction(t('CheckoutPayment:rewardsLabel'), discountAmount)] : []),
    ...(displayTax(getRegion(), salesTax)
      ? [
          line(t('CheckoutPayment:subTotalLabel'), subtotal),
          line(`${t('CheckoutPayment:taxLabel')} ${taxRate}%`, salesTax),
        ]
      : []),
  ];
}
