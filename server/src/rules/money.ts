/** Rounds dollars to cents, half up. */
export const toCents = (dollars: number): number =>
  // 1.005 * 100 is 100.49999…: the inner rounding removes what binary fractions leave over.
  Math.round(Number((dollars * 100).toFixed(6))) / 100 + 0;

export const sum = (values: number[]): number =>
  toCents(values.reduce((total, value) => total + value, 0));
