import { getFormattedPrice } from '@zor/common/domain/format/prices';
import { type OrderFinalisationStatusType, PaymentType } from '@zor/common/domain/order/constants';
import { isPaidBack } from '@zor/common/domain/order/placedOrders';
import { locales, type Region } from '@zor/common/domain/region';
import type { CheckoutResponse, OrderBasket } from '@zor/common/domain/types/order';
import { t } from '@zor/common/texts';

export interface OrderTotalsProps {
  /** A placed order, or the open one before payment. */
  order: { basket: OrderBasket; orderFinalisationStatus?: OrderFinalisationStatusType };
  /** Prices include the tax in one region and not in the other. */
  locale: Region;
  isPreCheckoutMode?: boolean;
  paymentTypes?: CheckoutResponse['payment'];
  deliveryFee?: number;
  /** Loyalty dollars about to be redeemed; a placed order has them among its payments. */
  zorDollars?: number | null;
  driverTip?: number;
  isShowSurchargePercent?: boolean;
}

export interface TotalsRow {
  label: string;
  percent?: string;
  amount: string;
  /** Test identifiers of the label, the percentage, the cell around the amount and the amount. */
  ids: { label?: string; percent?: string; cell?: string; amount: string };
  /** A line above it begins a new block. */
  isRuled?: boolean;
  /** The amount is one size smaller. */
  isAmountSmall?: boolean;
}

const titleCase = (text: string) =>
  text
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** Receipts shout, the checkout does not. */
export const getUpdatedText = (text: string, isUpper = true, isKept = false) => {
  if (!isUpper) return titleCase(text);
  return isKept ? text : text.toUpperCase();
};

const when = <Value>(value: Value | null | undefined, row: (value: Value) => TotalsRow) =>
  value == null ? [] : [row(value)];

/** What the order costs and why, from the basket's value down to the total. */
export function totalsRows({
  order: { basket },
  locale,
  isPreCheckoutMode = false,
  paymentTypes = [],
  deliveryFee,
  zorDollars,
  driverTip,
  isShowSurchargePercent,
}: OrderTotalsProps): TotalsRow[] {
  const isTaxIncluded = locale === locales.AU;
  const text = (label: string, isKept?: boolean) =>
    getUpdatedText(label, !isPreCheckoutMode, isKept);
  const paidBy = (type: PaymentType) => paymentTypes.find((payment) => payment.type === type);

  const { surcharges = [], discountAmount } = basket;
  const dollars = paidBy(PaymentType.ZORDOLLAR)?.amount ?? (zorDollars || undefined);
  const discount = discountAmount || undefined;

  const adjustments: TotalsRow[] = [
    ...when(dollars, (amount) => ({
      label: text(t('OrderStatus:ZORdollars')),
      amount: `-${getFormattedPrice(amount)}`,
      ids: { label: 'ORDER_REDEEMED_ZOR_DOLLARS', amount: 'RedeemedZORDollarsValue' },
      isAmountSmall: true,
    })),
    ...surcharges.map(({ name, surchargePercentage, amount }) => ({
      label: text(name),
      percent: isShowSurchargePercent ? `${surchargePercentage}%` : undefined,
      amount: getFormattedPrice(amount),
      ids: {
        label: 'SurchargesDescription',
        percent: 'SurchargesPercentage',
        amount: 'SurchargesAmount',
      },
    })),
    ...when(discount, (amount) => ({
      label: text(t('OrderStatus:discount')),
      amount: `-${getFormattedPrice(amount)}`,
      ids: { label: 'ORDER_APPLIED_REWARD', amount: 'RewardValue' },
    })),
  ];
  const isAdjusted = adjustments.length > 0;

  const value: TotalsRow = {
    label: text(t('OrderStatus:orderValue'), true),
    amount: getFormattedPrice(basket.basketValue),
    ids: { cell: 'ORDER_VALUE', amount: 'OrderValue' },
    isRuled: true,
  };
  const untaxed: TotalsRow[] = [
    {
      label: text(t('OrderStatus:subTotal')),
      amount: getFormattedPrice(basket.subtotal),
      ids: { label: 'SUB_TOTAL', amount: 'SubTotalValue' },
      isRuled: true,
    },
    {
      label: text(t('OrderStatus:tax')),
      percent: `${basket.taxRate ?? 0}%`,
      amount: getFormattedPrice(basket.salesTax),
      ids: { label: 'ORDER_TAX', amount: 'OrderTaxValue' },
    },
  ];

  const isTotalWithTax = isTaxIncluded && !isAdjusted;
  const cardAmount = isPreCheckoutMode ? undefined : paidBy(PaymentType.BRAINTREE)?.amount;
  const total: TotalsRow = {
    label: isTotalWithTax
      ? text(t('OrderStatus:paymentTotalInclGst'), true)
      : text(t('OrderStatus:paymentTotal')),
    // A reward can be worth more than the basket; nobody gets money back for it.
    amount: getFormattedPrice(cardAmount ?? Math.max(basket.total, 0)),
    ids: { cell: 'TOTAL_VALUE', amount: 'TotalValue' },
    isRuled: true,
  };

  const fee = when(deliveryFee, (amount) => ({
    label: text(t('OrderStatus:deliveryFee')),
    amount: getFormattedPrice(amount),
    ids: { label: 'ORDER_DELIVERY_FEE', amount: 'DeliveryFeeValue' },
    isRuled: isPreCheckoutMode || !isTaxIncluded,
  }));
  const tip = when(driverTip, (amount) => ({
    label: text(t('OrderManagement:driverTip')),
    amount: getFormattedPrice(amount),
    ids: { label: 'ORDER_DRIVER_TIP', amount: 'DriverTipValue' },
    isRuled: true,
  }));
  const changes = adjustments.map((row, index) => ({ ...row, isRuled: index === 0 }));

  return isTaxIncluded
    ? [...(isAdjusted ? [value] : []), ...fee, ...tip, ...changes, total]
    : // The subtotal holds fee and adjustments: they stand above it, so that the lines add up.
      [...fee, ...changes, ...untaxed, ...tip, total];
}

/** A reward that pays alone already shows among the totals. */
export const isPaymentTypeShown = ({
  order,
  isPreCheckoutMode,
  paymentTypes = [],
}: OrderTotalsProps) =>
  !isPreCheckoutMode &&
  !isPaidBack(order) &&
  paymentTypes.length > 0 &&
  !(paymentTypes.length === 1 && order.basket.discountAmount);
