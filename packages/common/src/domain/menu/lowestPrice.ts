type Priced = { price?: number | null };

/** An entry without a price counts as 0; an empty list gives positive infinity. */
export const getMinPriceInList = (items: readonly Priced[]): number =>
  items.reduce((lowest, { price }) => Math.min(lowest, price || 0), Infinity);

/** The price from which a list of choices starts; 0 when there is nothing to choose. */
export const lowestPrice = (items: readonly Priced[]): number =>
  items.length > 0 ? getMinPriceInList(items) : 0;
