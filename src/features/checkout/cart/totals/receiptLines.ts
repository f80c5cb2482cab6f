import { getFormattedPrice } from '@zor/common/domain/format/prices';
import type { OrderSurcharge, OrderTotals } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';

/** The figures of the server order; the app works out no money itself. */
export interface ReceiptFigures extends Pick<
  OrderTotals,
  'basketValue' | 'total' | 'subtotal' | 'tax' | 'displayTax'
> {
  surcharges: OrderSurcharge[];
  deliveryFee?: number;
  /** What the applied reward takes off. */
  activeReward?: number;
  loyaltyBonusPoints: number;
  loyaltyBonusDollars: number;
  /** The loyalty dollars applied to the order. */
  zorDollars?: number | null;
  driverTip?: number;
}

export interface ReceiptLine {
  label: string;
  amount: string;
  testId?: string;
}

const line = (label: string, amount: string, testId?: string): ReceiptLine => ({
  label,
  amount,
  testId,
});
const when = (isShown: unknown, shown: () => ReceiptLine) => (isShown ? [shown()] : []);

/** The lines above the subtotal. */
export const receiptLines = (order: ReceiptFigures): ReceiptLine[] => [
  line(t('CheckoutPayment:orderValueLabel'), getFormattedPrice(order.basketValue)),
  ...when(order.deliveryFee !== undefined, () =>
    line(t('CheckoutPayment:checkoutDeliveryFeeTitle'), getFormattedPrice(order.deliveryFee)),
  ),
  ...when((order.activeReward ?? 0) > 0, () =>
    line(t('CheckoutPayment:rewardsLabel'), `-${getFormattedPrice(order.activeReward)}`),
  ),
  ...when(order.loyaltyBonusPoints > 0, () =>
    line(
      t('Loyalty:bonusPointsLabel'),
      t('Loyalty:addedPointsLabel', { loyaltyBonusPoints: order.loyaltyBonusPoints }),
    ),
  ),
  ...when(order.loyaltyBonusDollars > 0, () =>
    line(t('Loyalty:bonusDollarsLabel'), `+${getFormattedPrice(order.loyaltyBonusDollars)}`),
  ),
  ...order.surcharges.map(({ name, amount }) =>
    line(name, getFormattedPrice(amount), 'SurchargeDescription&Percentage'),
  ),
  ...when(order.zorDollars, () =>
    line(t('CheckoutPayment:ZORdollarsLabel'), `-${getFormattedPrice(order.zorDollars)}`),
  ),
];

/** What comes on top of the subtotal. Only some prices are without tax; a tip never is in them. */
export const extraLines = ({ displayTax, ...order }: ReceiptFigures): ReceiptLine[] => [
  ...when(displayTax, () =>
    line(t('CheckoutPayment:subTotalLabel'), getFormattedPrice(order.subtotal), 'TotalWithoutTax'),
  ),
  ...when(displayTax, () =>
    line(t('CheckoutPayment:taxLabel'), getFormattedPrice(order.tax), 'Tax'),
  ),
  ...when(order.driverTip, () =>
    line(t('OrderManagement:driverTip'), getFormattedPrice(order.driverTip)),
  ),
];
