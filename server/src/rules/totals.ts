import { sum, toCents } from './money';

export type Region = 'AU' | 'US';

const TAX_PERCENT = { AU: 10, US: 8.875 };

interface Amounts {
  basketValue: number;
  deliveryFee: number;
  surcharges: number;
  discount: number;
  dollars: number;
  tip: number;
}

/** Australian prices include the tax; in the US it comes on top, and so does the driver's tip. */
export function totals(region: Region, amounts: Amounts) {
  const { basketValue, deliveryFee, surcharges, discount, dollars, tip } = amounts;
  const gross = sum([basketValue, deliveryFee, surcharges]);
  const net = toCents(gross - discount - dollars);
  const taxRate = TAX_PERCENT[region];
  const figures = { basketValue, totalBeforeDiscount: gross, discountAmount: discount, taxRate };
  if (region === 'AU') {
    const salesTax = Math.max(0, toCents(net / 11));
    return {
      ...figures,
      totalIncl: gross,
      totalExcl: toCents(gross / 1.1),
      salesTax,
      subtotal: toCents(net - salesTax),
      total: net,
    };
  }
  const salesTax = Math.max(0, toCents((net * taxRate) / 100));
  return {
    ...figures,
    totalIncl: toCents(gross * (1 + taxRate / 100)),
    totalExcl: gross,
    salesTax,
    subtotal: net,
    total: sum([net, salesTax, tip]),
  };
}
