export const getFormattedPrice = (amount?: number | null) => `$${(amount || 0).toFixed(2)}`;

/** Without the "$", and without cents when there are none. */
export const formatLoyaltyDollars = (amount?: number | null) =>
  amount && amount > 0 ? amount.toFixed(2).replace(/\.00$/, '') : '0';
