const orderOf = ({ displayOrder }: { displayOrder?: number }) =>
  displayOrder ?? Number.MAX_SAFE_INTEGER;

/** A sorted copy: ascending, ties in their previous order, entries without an order last. */
export const sortByDisplayOrder = <T extends { displayOrder?: number }>(items: readonly T[]): T[] =>
  [...items].sort((a, b) => orderOf(a) - orderOf(b));
