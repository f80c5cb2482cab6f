/** An entry without a price counts as 0. */
export const sumOfPrices = (items: readonly { price?: number }[]) =>
  items.reduce((sum, { price }) => sum + (price ?? 0), 0);
